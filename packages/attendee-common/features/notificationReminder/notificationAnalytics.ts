/*
 * Holds the names under which the notification reminder reports to analytics, and sends its events
 * with the category and screen they share.
 */
import { trackEvent } from '../../analytics/trackEvent';

export const PROFILE_CATEGORY = 'profile';

export const HEAP_EVENTS = {
  MODAL_CANCEL: 'ModalCancel',
  REQUEST_NOTIFICATIONS: 'RequestNotifications',
  REQUEST_NOTIFICATIONS_SUBMIT: 'RequestNotificationsSubmit',
} as const;

export const HEAP_SCREEN_VIEWS = { NOTIFICATION_REMINDER: 'OnboardingNotificationsReminder' } as const;

export const HEAP_SCREENS = { NOTIFICATION_REMINDER: 'NotificationsReminder' } as const;

/**
 * The given params are spread last, so a Screen among them would replace the default.
 */
export function trackReminderEvent(
  action: (typeof HEAP_EVENTS)[keyof typeof HEAP_EVENTS],
  params?: Record<string, string>,
) {
  trackEvent({
    action,
    category: PROFILE_CATEGORY,
    params: { Screen: HEAP_SCREENS.NOTIFICATION_REMINDER, ...params },
  });
}
