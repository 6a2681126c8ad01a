/*
 * Opens the location reminder sheet when its condition holds, and stores that it was shown. The
 * mark is written on opening, not on closing, so it exists even if the user never dismisses the
 * sheet.
 */
import { Logger, storage } from 'attendee-common';
import { useState } from 'react';
import { shouldShowLocationReminderSheet } from './reminderConditions';
import { LOCATION_REMINDER_FLAGS } from './reminderFlags';

export function useLocationReminder() {
  const [showLocationReminderSheet, setIsOpen] = useState(false);

  async function handleShowLocationReminder() {
    try {
      if (!(await shouldShowLocationReminderSheet())) return;
      // Opening comes before the write, so a storage failure is only logged and the sheet still
      // appears.
      setIsOpen(true);
      await storage.set(LOCATION_REMINDER_FLAGS.LOCATION_REMINDER_SHOWN, 'true');
    } catch (error) {
      Logger.log('Error checking the location reminder:', error);
    }
  }

  return {
    showLocationReminderSheet,
    handleShowLocationReminder,
    handleCloseLocationReminder: () => setIsOpen(false),
  };
}
