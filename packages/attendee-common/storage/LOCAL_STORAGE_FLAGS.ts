/** Keys under which onboarding stores "true" for a step that the user has skipped. The reminders read them. */
export const LOCAL_STORAGE_FLAGS = {
  HAS_SKIPPED_LOCATION_SCREEN: 'hasSkippedLocationScreen',
  HAS_SKIPPED_NOTIFICATIONS_SCREEN: 'hasSkippedNotificationsScreen',
} as const;
