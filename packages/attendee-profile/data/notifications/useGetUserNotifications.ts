import { useQuery } from '@tanstack/react-query';
import { Logger, platformApi } from 'attendee-common';
import { IO_REQUEST_TRACES } from '../../notifications/telemetry/traces';
import { failureAttributes } from '../../telemetry/failureAttributes';
import { telemetry } from '../../telemetry/telemetry';
import { NOTIFICATIONS_QUERY_KEY } from './notificationKeys';
import { readUserNotifications } from './readUserNotifications';
import { toShownNotifications } from './toShownNotifications';
import type { UserNotification } from './UserNotification';

export function useGetUserNotifications() {
  return useQuery({
    queryKey: NOTIFICATIONS_QUERY_KEY,
    queryFn: () =>
      telemetry.traceRequest(IO_REQUEST_TRACES.GET_NOTIFICATIONS, fetchUserNotifications, {
        error: failureAttributes,
      }),
    select: toShownNotifications,
    // An unchanged response is new data too, so that the age of each notification is up to date.
    structuralSharing: false,
    // However recent the list is: the user may come back for a push notification.
    refetchOnWindowFocus: true,
  });
}

async function fetchUserNotifications(): Promise<UserNotification[]> {
  try {
    return readUserNotifications(await platformApi.get('users/me/notifications/', { expand: 'image' }));
  } catch (error) {
    Logger.log('Error fetching notifications: ', error);
    throw error;
  }
}
