import { useNavigationAfterNotificationScreen } from '../nextSteps';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { requestNotificationPermission } from './requestNotificationPermission';

export function useNotificationPermissions() {
  const navigateAfterNotificationScreen = useNavigationAfterNotificationScreen();

  /** Leads on whatever the user answers. */
  async function allowNotificationsHandler() {
    trackEvent({ action: EVENTS.REQUEST_NOTIFICATIONS });
    const isAllowed = await requestNotificationPermission();
    trackEvent({
      action: EVENTS.REQUEST_NOTIFICATIONS_SUBMIT,
      params: { submission: String(isAllowed) },
    });
    await navigateAfterNotificationScreen();
  }

  return { allowNotificationsHandler };
}
