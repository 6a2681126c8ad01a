/*
 * Builds the traces and views of the profile's screens once, from the shared `telemetry` object. A
 * screen hands its pair to `DevViewTracingProvider`, as `SetPassword` does, and `useStopTti` ends
 * the trace.
 */
import { telemetry } from './telemetry';

const { ttiTrace, networkTrace, view } = telemetry;

export const DEV_TRACES = {
  checkAuthStatus: networkTrace('CheckAuthStatus'),
  ttiGuestProfile: ttiTrace('ReactGuestUser'),
  ttiAccountSettings: ttiTrace('AccountSettings'),
  ttiInterests: ttiTrace('Interests'),
  ttiOrganizersYouFollow: ttiTrace('OrganizersYouFollow'),
  ttiSetPassword: ttiTrace('SetPassword'),
  ttiSetPasswordEmailTrigger: ttiTrace('SetPasswordEmailTrigger'),
  ttiPrivateProfile: ttiTrace('PrivateProfile'),
  ttiChangePassword: ttiTrace('ChangePassword'),
} as const;

/**
 * The guest and private profiles have a trace above but no view here.
 */
export const DEV_VIEWS = {
  accountSettings: view('ReactNative.AccountSettings'),
  changePassword: view('ReactNative.ChangePassword'),
  followedOrganizers: view('ReactNative.FollowedOrganizers'),
  interests: view('ReactNative.Interests'),
  setPassword: view('ReactNative.SetPassword'),
  setPasswordEmailTrigger: view('ReactNative.SetPasswordEmailTrigger'),
} as const;
