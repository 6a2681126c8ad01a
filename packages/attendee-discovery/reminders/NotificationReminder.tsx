import { NotificationReminderBottomSheet } from 'attendee-common';
import { useReminders } from './ReminderProvider';

/** Beside the stack: a heart in any of its screens can open it, and a screen's own sheets show only over that screen. */
export function NotificationReminder() {
  const { showNotificationReminderSheet, handleCloseNotificationReminder } = useReminders();
  return (
    <NotificationReminderBottomSheet
      showReminderSheet={showNotificationReminderSheet}
      handleCloseReminderSheet={handleCloseNotificationReminder}
    />
  );
}
