import type { RequestTrace } from 'attendee-common';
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
  ttiNotificationCenter: ttiTrace('notification_center_tti'),
  ttiManageNotifications: ttiTrace('manage_notifications_tti'),
} as const;

export const DEV_VIEWS = {
  accountSettings: view('ReactNative.AccountSettings'),
  changePassword: view('ReactNative.ChangePassword'),
  followedOrganizers: view('ReactNative.FollowedOrganizers'),
  interests: view('ReactNative.Interests'),
  setPassword: view('ReactNative.SetPassword'),
  setPasswordEmailTrigger: view('ReactNative.SetPasswordEmailTrigger'),
  notificationCenter: view('NotificationCenter'),
  manageNotifications: view('ManageNotifications'),
} as const;

export const IO_REQUEST_TRACES = {
  GET_NOTIFICATIONS: requestTrace('get_notifications'),
  GET_NOTIFICATION_CHANNELS: requestTrace('get_notification_channels'),
  UPDATE_NOTIFICATIONS_STATUS: requestTrace('update_notifications_status'),
  UPDATE_NOTIFICATION_CHANNEL_STATUS: requestTrace('update_notification_channel_status'),
} as const;

export const OPEN_NOTIFICATION_SUCCESS = 'open_notification_success';
export const OPEN_NOTIFICATION_FAILURE_CANNOT_OPEN_URL = 'open_notification_failure.cannot_open_url';
export const OPEN_NOTIFICATION_FAILURE_NO_URL = 'open_notification_failure.no_url';

function requestTrace(name: string): RequestTrace {
  return {
    label: `time_to_${name}`,
    successAction: `${name}_success`,
    errorAction: `${name}_error`,
    onlyIfStarted: true,
  };
}
