/*
 * Runs the three reminder hooks in one place and shares their merged results, so all readers below
 * see the same sheets. The follow-organizer hook comes after the location hook, whose open state
 * it takes as input.
 */
import { createContext, type ReactNode, use } from 'react';
import { useFollowOrganizerReminder } from './useFollowOrganizerReminder';
import { useLocationReminder } from './useLocationReminder';
import { useNotificationReminder } from './useNotificationReminder';

type Reminders = ReturnType<typeof useNotificationReminder> &
  ReturnType<typeof useLocationReminder> &
  ReturnType<typeof useFollowOrganizerReminder>;

export const ReminderContext = createContext<Reminders | undefined>(undefined);

/** Decides when the three reminder sheets open and carries out what the user does in them. */
export function ReminderProvider({ children }: { children: ReactNode }) {
  const notification = useNotificationReminder();
  const location = useLocationReminder();
  const followOrganizer = useFollowOrganizerReminder(location.showLocationReminderSheet);
  // The results are spread into one object, so a name returned by two hooks would come from the
  // later one.
  return (
    <ReminderContext value={{ ...notification, ...location, ...followOrganizer }}>{children}</ReminderContext>
  );
}

export function useReminders(): Reminders {
  const reminders = use(ReminderContext);
  // Without this check, a missing provider would only show up later, when a field is read from
  // undefined.
  if (!reminders) throw new Error('useReminders must be used within a ReminderProvider');
  return reminders;
}
