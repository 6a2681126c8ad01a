import { Logger, permissions, useUserReturn } from 'attendee-common';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { Platform } from 'react-native';

interface Reminders {
  showNotificationReminderSheet: boolean;
  /** False while iOS has not asked the user about notifications yet. */
  userHasNotificationPermissions: boolean;
  handleShowNotificationReminder: () => void;
  handleCloseNotificationReminder: () => void;
}

/** The notification centre's own reminder. The account has another one, for the location. */
export function ReminderProvider({ children }: { children: ReactNode }) {
  const [showNotificationReminderSheet, setShowNotificationReminderSheet] = useState(false);
  const [userHasNotificationPermissions, setUserHasNotificationPermissions] = useState(true);

  function checkPermission() {
    if (Platform.OS === 'ios') checkIosNotificationPermission().then(setUserHasNotificationPermissions);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the user may have answered in the sheet
  useEffect(checkPermission, [showNotificationReminderSheet]);
  // Or in the system's settings.
  useUserReturn(checkPermission);

  return (
    <ReminderContext
      value={{
        showNotificationReminderSheet,
        userHasNotificationPermissions,
        handleShowNotificationReminder: () => setShowNotificationReminderSheet(true),
        handleCloseNotificationReminder: () => setShowNotificationReminderSheet(false),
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

const ReminderContext = createContext<Reminders | null>(null);

/** Whether the user has decided, either way. Quiet notifications, which iOS allows by itself, are no decision. */
async function checkIosNotificationPermission(): Promise<boolean> {
  try {
    const status = await permissions.check('notifications');
    return status === 'granted' || status === 'blocked';
  } catch (error) {
    Logger.log('Notifications', 'Could not check whether notifications are allowed', error);
    return true;
  }
}
