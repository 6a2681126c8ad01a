import { useSession } from 'attendee-common';
import { createContext, type ReactNode, use, useState } from 'react';

interface Reminders {
  showLocationReminderSheet: boolean;
  handleShowLocationReminder(): void;
  handleCloseLocationReminder(): void;
}

const ReminderContext = createContext<Reminders | undefined>(undefined);

/** Lets any part of the account ask for the sheet that sets the user's location. */
export function ReminderProvider({ children }: { children: ReactNode }) {
  const session = useSession();
  // Signing in must not open what a former user had left open.
  const [openedIn, setOpenedIn] = useState<number>();
  return (
    <ReminderContext
      value={{
        showLocationReminderSheet: openedIn === session,
        handleShowLocationReminder: () => setOpenedIn(session),
        handleCloseLocationReminder: () => setOpenedIn(undefined),
      }}
    >
      {children}
    </ReminderContext>
  );
}

export function useReminders(): Reminders {
  const reminders = use(ReminderContext);
  if (!reminders) throw new Error('useReminders must be used within a ReminderProvider');
  return reminders;
}
