/*
 * Opens the notification reminder sheet for a user who skipped notifications and still has not
 * granted them. It stores nothing itself, so a later call can open the sheet again while both
 * conditions hold.
 */
import { hasUserSkippedNotifications, Logger, permissions } from 'attendee-common';
import { useState } from 'react';

export function useNotificationReminder() {
  const [showNotificationReminderSheet, setIsOpen] = useState(false);

  async function handleShowNotificationReminder() {
    try {
      // If either check fails with an error, the sheet's state stays as it was.
      if (!(await hasUserSkippedNotifications())) return;
      // Since then the user may have allowed them elsewhere.
      if ((await permissions.check('notifications')) !== 'granted') setIsOpen(true);
    } catch (error) {
      Logger.log('Error checking notification skip status:', error);
    }
  }

  return {
    showNotificationReminderSheet,
    handleShowNotificationReminder,
    handleCloseNotificationReminder: () => setIsOpen(false),
  };
}
