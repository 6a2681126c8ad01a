import { useContainerFocus, useStableCallback } from 'attendee-common';
import { useIsCovered } from 'pellucine';
import { useEffect } from 'react';
import { useReminders } from './ReminderProvider';

/** Offers the follow-organizer reminder. Its own sheet closing is no occasion: a failed follow would reopen it. */
export function FollowOrganizerReminderTracker({ isSearching }: { isSearching: boolean }) {
  const hasFocus = useContainerFocus(false);
  const { showLocationReminderSheet, handleShowFollowOrganizerReminder } = useReminders();
  const isCovered = useIsCovered();
  // Not a condition of the effect: the end of a search is no occasion, either.
  const isBusy = useStableCallback(() => isSearching || isCovered());

  useEffect(() => {
    if (hasFocus && !showLocationReminderSheet) handleShowFollowOrganizerReminder(isBusy);
  }, [hasFocus, showLocationReminderSheet, handleShowFollowOrganizerReminder, isBusy]);

  return null;
}
