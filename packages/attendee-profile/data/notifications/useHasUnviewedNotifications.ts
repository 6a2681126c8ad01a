/*
 * Tells whether the user has recent notifications that are still unviewed. The query caches the
 * notifications themselves under a key with the user's id, and `select` reduces them to a boolean.
 * Because the cache holds the whole list, a status update can change it in place.
 */
import { useQuery } from '@tanstack/react-query';
import { Logger, pathSegment, platformApi } from 'attendee-common';
import { useUserId } from '../userProfile/useUserId';
import { isRecentNotification } from './isRecentNotification';
import { NOTIFICATIONS_STATUS_QUERY_KEY } from './notificationKeys';
import { readUserNotifications } from './readUserNotifications';
import { NotificationStatus, type UserNotification } from './UserNotification';

/** False until the notifications are known, and when they can't be loaded. */
export function useHasUnviewedNotifications() {
  const { userId } = useUserId();
  const { data: hasUnviewedNotifications = false, refetch } = useQuery({
    queryKey: [...NOTIFICATIONS_STATUS_QUERY_KEY, userId],
    // `refetch` runs the query even while it is disabled, so without a user this gives an empty
    // list instead of requesting a path without an id.
    queryFn: () => (userId ? fetchUserNotificationsStatus(userId) : []),
    enabled: userId !== null,
    select: hasUnviewed,
  });
  return { hasUnviewedNotifications, refetch };
}

async function fetchUserNotificationsStatus(userId: string) {
  try {
    const path = `users/${pathSegment(userId)}/notifications/`;
    return readUserNotifications(await platformApi.get(path, { expand: 'image' }));
  } catch (error) {
    Logger.log('Error fetching notifications: ', error);
    throw error;
  }
}

function hasUnviewed(notifications: UserNotification[]) {
  // Age is judged when `select` runs, not continuously as time passes.
  const now = new Date();
  return notifications.some(
    notification =>
      notification.messageStatus === NotificationStatus.unviewed && isRecentNotification(notification, now),
  );
}
