import { useContainerFocus } from 'attendee-common';
import { useEffect } from 'react';
import { useReminders } from '../reminders/ReminderProvider';

/** Offers the follow-organizer reminder. Its own sheet closing is no occasion: a failed follow would reopen it. */
export function FollowOrganizerReminderTracker() {
  const hasFocus = useContainerFocus();
  const { showLocationReminderSheet, handleShowFollowOrganizerReminder } = useReminders();

  useEffect(() => {
    if (hasFocus && !showLocationReminderSheet) handleShowFollowOrganizerReminder();
  }, [hasFocus, showLocationReminderSheet, handleShowFollowOrganizerReminder]);

  return null;
}
