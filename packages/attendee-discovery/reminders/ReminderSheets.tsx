/*
 * Connects the shared reminder state to the location and follow-organizer sheets, and a place
 * chosen in the former to the search. The tracker shows nothing itself; it only triggers the
 * follow-organizer offer, whose result comes back through the same context. Both ways of
 * dismissing that offer end in one handler and differ only in the analytics label.
 */
import { FollowOrganizerReminderSheet, LocationReminder, type QVLocation } from 'attendee-common';
import { beginLocationChoice } from '../location/beginLocationChoice';
import { useLocation } from '../location/LocationProvider';
import { useSearchStatus } from '../search/state/SearchProvider';
import { FollowOrganizerCloseReason } from './FollowOrganizerCloseReason';
import { FollowOrganizerReminderTracker } from './FollowOrganizerReminderTracker';
import { useReminders } from './ReminderProvider';

/** What the home screen asks by itself. It waits until the announcement or the filters are closed. */
export function ReminderSheets({ isSearching }: { isSearching: boolean }) {
  const reminders = useReminders();
  const { initialLocationChecked, setLocation } = useLocation();
  const { stopWaitingForPlace } = useSearchStatus();
  const { eventName, organizerId, organizerName, organizerLogoUrl, showBadge } =
    reminders.organizerFollowMetadata;

  /** The home screen ignores what the host announces after a link with a place. */
  function searchAt(chosen: QVLocation) {
    beginLocationChoice();
    // After a link, setting the location isn't enough: the search may still be waiting for the
    // link's place or have failed to find it. That wait ends before the chosen place is set.
    stopWaitingForPlace();
    setLocation(chosen);
  }

  // The location sheet is mounted only once the initial location has been checked. The follow
  // sheet needs the event's name and the organizer's id and name, and an empty string counts as
  // missing. The conditional then yields null, where `&&` would pass the empty string on as a
  // child.
  return (
    <>
      <FollowOrganizerReminderTracker isSearching={isSearching} />
      {initialLocationChecked && (
        <LocationReminder
          showLocationReminderSheet={reminders.showLocationReminderSheet}
          handleOpenLocationReminderSheet={reminders.handleShowLocationReminder}
          handleCloseLocationReminderSheet={reminders.handleCloseLocationReminder}
          onChoose={searchAt}
        />
      )}
      {eventName && organizerId && organizerName ? (
        <FollowOrganizerReminderSheet
          showSheet={reminders.showFollowOrganizerReminderSheet}
          eventName={eventName}
          organizerName={organizerName}
          organizerLogoUrl={organizerLogoUrl}
          showBadge={showBadge}
          isLoading={reminders.isFollowOrganizerReminderLoading}
          onFollow={reminders.handleFollowOrganizerReminder}
          onDismiss={() =>
            reminders.handleCloseFollowOrganizerReminder(FollowOrganizerCloseReason.MAYBE_LATER)
          }
          onClose={() =>
            reminders.handleCloseFollowOrganizerReminder(FollowOrganizerCloseReason.CLOSE_BUTTON)
          }
        />
      ) : null}
    </>
  );
}
