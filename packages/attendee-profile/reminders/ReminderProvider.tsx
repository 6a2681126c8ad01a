/*
 * Shares through a context whether the location sheet is open, along with the functions that open
 * and close it. The provider draws no sheet: a component that reads the flag has to do that.
 */
import { createContext, type ReactNode, use, useState } from 'react';

interface Reminders {
  showLocationReminderSheet: boolean;
  handleShowLocationReminder(): void;
  handleCloseLocationReminder(): void;
}

/**
 * Having no default value lets `useReminders` tell a missing provider from a closed sheet.
 */
const ReminderContext = createContext<Reminders | undefined>(undefined);

/** Lets any part of the account ask for the sheet that sets the user's location. */
export function ReminderProvider({ children }: { children: ReactNode }) {
  const [showLocationReminderSheet, setShowLocationReminderSheet] = useState(false);
  return (
    <ReminderContext
      value={{
        showLocationReminderSheet,
        handleShowLocationReminder: () => setShowLocationReminderSheet(true),
        handleCloseLocationReminder: () => setShowLocationReminderSheet(false),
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
