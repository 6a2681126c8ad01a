/*
 * Storage keys for the reminders' flags, kept as the text "true", and counts, kept as decimal
 * text. Under a changed key, values stored earlier are no longer found.
 */
import { LOCAL_STORAGE_FLAGS } from 'attendee-common';

export const LOCATION_REMINDER_FLAGS = {
  HAS_SKIPPED_LOCATION_SCREEN: LOCAL_STORAGE_FLAGS.HAS_SKIPPED_LOCATION_SCREEN,
  LOCATION_REMINDER_SHOWN: 'locationReminderShown',
  TIMES_APP_HAS_BEEN_OPENED: 'timesAppHasBeenOpened',
} as const;

export const FOLLOW_ORGANIZER_REMINDER_FLAGS = {
  LOGIN_SESSION_NUMBER: 'loginSessionNumber',
  IS_USER_LOGGED_IN: 'isUserLoggedIn',
} as const;
