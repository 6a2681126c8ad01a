import { useFeatureFlag } from 'attendee-common';

/** Whether the web site signs people in the new way. Despite its key the switch counts on every platform. */
export const useAuth0MobileLogin = (): boolean =>
  useFeatureFlag({ flagKey: 'enable_auth0_mobile_login_ios', defaultValue: false });
