export const NOTIFICATIONS_QUERY_KEY = ['getUserNotifications'];

/** Every query of the account badge begins with this key, and goes on with the user's id. */
export const NOTIFICATIONS_STATUS_QUERY_KEY = ['getUserNotificationsStatus'];
