/** The `action` of the notifications' analytics events. */
export const HEAP_EVENTS = {
  NOTIFICATION_CLICKED: 'NotificationClicked',
  NOTIFICATION_MENU_CLICKED: 'NotificationsActivityMenu',
  FIND_SOMETHING_TO_DO_CLICKED: 'FindSomethingToDo',
  ALLOW_NOTIFICATIONS_BANNER_SHOWN: 'TurnOnNotificationsBannerShown',
  ALLOW_NOTIFICATIONS_BANNER_CLICKED: 'TurnOnNotificationsBannerClick',
  UNREAD_NOTIFICATION_CLICKED: 'NotificationsActivityMenuUnread',
  READ_NOTIFICATION_CLICKED: 'NotificationsActivityMenuRead',
  DELETE_NOTIFICATION_CLICKED: 'NotificationsActivityMenuDelete',
  FIND_FRIENDS_CLICKED: 'InviteFriends',
  NOTIFICATION_TYPE_ACTIVATED: 'ActivateNotificationPreferenceStatus',
  NOTIFICATION_TYPE_DEACTIVATED: 'DeactivateNotificationPreferenceStatus',
  CLOSE_NOTIFICATION_PREFERENCES: 'CloseNotificationOptions',
} as const;

/**
 * Screen names, kept apart from the actions above. Values do not mirror their keys: the activity
 * page is 'MyProfileNotifications', without a word for activity. A key can be renamed along with
 * its uses, whereas a changed value is a new name to whatever reads the events. `as const` keeps
 * each value a literal type.
 */
export const HEAP_SCREENS = {
  NOTIFICATION_CENTER_ACTIVITY_PAGE: 'MyProfileNotifications',
  NOTIFICATION_CENTER_REQUESTS_PAGE: 'MyProfileNotificationsRequests',
  NOTIFICATION_PREFERENCES: 'NotificationsPreferences',
} as const;
