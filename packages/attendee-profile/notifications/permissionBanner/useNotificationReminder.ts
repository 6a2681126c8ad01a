import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { checkIosNotificationPermission } from './checkIosNotificationPermission';

/** Whether iOS has asked the user about notifications yet, and the sheet that leads to its question. */
export function useNotificationReminder() {
  const [showNotificationReminderSheet, setShowNotificationReminderSheet] = useState(false);
  const [userHasNotificationPermissions, setUserHasNotificationPermissions] = useState(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the user may have answered in the sheet
  useEffect(() => {
    if (Platform.OS === 'ios') checkIosNotificationPermission().then(setUserHasNotificationPermissions);
  }, [showNotificationReminderSheet]);

  return {
    showNotificationReminderSheet,
    /** Also true on Android. */
    userHasNotificationPermissions,
    handleShowNotificationReminder: () => setShowNotificationReminderSheet(true),
    handleCloseNotificationReminder: () => setShowNotificationReminderSheet(false),
  };
}
