/**
 * Gives a user the notification preferences to start with, from a table of channels. Each call of
 * initialCommSettings builds new objects, so switching a setting for one user changes neither the
 * table nor the settings of another.
 */
export interface CommSetting {
  channel_id: number;
  channel_name: string;
  title?: string;
  /** 1 is on, 2 off; 0 was never set, and counts as on. */
  global_preference: number;
}

/**
 * The tuples are taken apart by position in initialCommSettings, so a new column has to be added
 * in both places. The row of 16004 becomes a record with global_preference 2, off from the start.
 */
const ROWS: [id: number, name: string, title: string | undefined, preference: number][] = [
  [15000, 'CONTACTS_UPLOADED_NOTIFICATIONS', 'Contacts are ready', 1],
  [16000, 'NEW_FOLLOW_REQUESTS_NOTIFICATIONS', 'New follow requests', 1],
  [16004, 'FRIEND_LIKE_EVENT_NOTIFICATIONS', 'Friends like an event', 2],
  [12000, 'EVENT_REMINDER_NOTIFICATIONS', 'Reminders of your events', 0],
  [12001, 'ORGANIZER_ANNOUNCES_EVENT_NOTIFICATIONS', 'Organizers you follow announce an event', 1],
  [12002, 'FOLLOWED_COLLECTION_CONTENT_CHANGED_NOTIFICATIONS', 'Collections you follow change', 1],
  [11000, 'WEEKLY_PICKS_NEWSLETTER', 'Weekly picks near you', 2],
  [11001, 'ORDER_UPDATES_EMAIL_NOTIFICATIONS', 'Updates about your orders', 1],
  [18000, 'SMS_ALERTS', 'Text messages', 1],
];

export const initialCommSettings = (): CommSetting[] =>
  ROWS.map(([channel_id, channel_name, title, global_preference]) => ({
    channel_id,
    channel_name,
    title,
    global_preference,
  }));
