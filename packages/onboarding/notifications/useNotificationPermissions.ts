/*
 * Carries out the press on the notification step: it reports the press, asks for the permission,
 * reports the answer and only then leads on.
 */
import { Logger, permissions, requestPushNotifications } from 'attendee-common';
import { Platform } from 'react-native';
import { useNavigationAfterNotificationScreen } from '../nextSteps';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';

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
    // Awaited so that a caller that disables its button during the handler does so until the next
    // step is known.
    await navigateAfterNotificationScreen();
  }

  return { allowNotificationsHandler };
}

/** Whether the app may send notifications. Asks through the host, unless Android has the permission already. */
const requestNotificationPermission = async () =>
  (await checkAndroidNotificationPermission()) || requestPushNotifications();

async function checkAndroidNotificationPermission() {
  // False doesn't mean refused here, only that there is no shortcut, so the host gets to ask.
  if (Platform.OS !== 'android') return false;
  try {
    return (await permissions.check('notifications')) === 'granted';
  } catch (error) {
    Logger.log('Could not check whether notifications are allowed', error);
    // A failed check counts as not granted, which leads to the host's request instead of ending
    // the press with an error.
    return false;
  }
}
