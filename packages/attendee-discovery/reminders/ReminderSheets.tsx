import {
  FollowOrganizerReminderSheet,
  LocationReminder,
  NotificationReminderBottomSheet,
} from 'attendee-common';
import { useLocation } from '../location/LocationProvider';
import { FollowOrganizerCloseReason } from './FollowOrganizerCloseReason';
import { useReminders } from './ReminderProvider';

export function ReminderSheets() {
  const reminders = useReminders();
  const { initialLocationChecked } = useLocation();
  const { eventName, organizerId, organizerName, organizerLogoUrl, showBadge } =
    reminders.organizerFollowMetadata;
  return (
    <>
      <NotificationReminderBottomSheet
        showReminderSheet={reminders.showNotificationReminderSheet}
        handleCloseReminderSheet={reminders.handleCloseNotificationReminder}
      />
      {initialLocationChecked && (
        <LocationReminder
          showLocationReminderSheet={reminders.showLocationReminderSheet}
          handleOpenLocationReminderSheet={reminders.handleShowLocationReminder}
          handleCloseLocationReminderSheet={reminders.handleCloseLocationReminder}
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
