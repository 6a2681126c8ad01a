/*
 * Changes the status of notifications on the platform and keeps the cached list and the account
 * badge in step. After a successful save the caches are changed directly, and after success or
 * failure both are fetched again. Until that ends the update stays pending in the mutation cache,
 * which `isUpdating` and `useIsRead` consult, so components share this state without passing it
 * around.
 */
import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { Logger, platformApi } from 'attendee-common';
import { IO_REQUEST_TRACES } from '../../notifications/telemetry/traces';
import { failureAttributes } from '../../telemetry/failureAttributes';
import { telemetry } from '../../telemetry/telemetry';
import { NOTIFICATIONS_QUERY_KEY, NOTIFICATIONS_STATUS_QUERY_KEY } from './notificationKeys';
import { NotificationStatus, type UserNotification } from './UserNotification';

interface StatusUpdate {
  notificationIds: UserNotification['messageId'][];
  status: NotificationStatus;
}

const MUTATION_KEY = ['updateNotificationStatus'];
/**
 * Both calls that use these keys match by prefix, so the second key covers the badge query of any
 * user id.
 */
const LISTS = [NOTIFICATIONS_QUERY_KEY, NOTIFICATIONS_STATUS_QUERY_KEY];
const PENDING_UPDATES = { mutationKey: MUTATION_KEY, status: 'pending' } as const;

/** `updateStatus` returns at once. It stays pending until the notifications have been fetched again. */
export function useUpdateNotificationStatus() {
  const queryClient = useQueryClient();
  const { mutate: updateStatus } = useMutation({
    mutationKey: MUTATION_KEY,
    mutationFn: (update: StatusUpdate) =>
      telemetry.traceRequest(
        IO_REQUEST_TRACES.UPDATE_NOTIFICATIONS_STATUS,
        () => updateNotificationsStatus(update),
        { error: failureAttributes },
      ),
    // The fetch that follows may fail.
    onSuccess: (_response, { notificationIds, status }) => {
      for (const queryKey of LISTS) {
        // Both caches hold plain `UserNotification` lists, before `select`, so one change fits
        // both. Ids are compared strictly: '7' would not match 7. A query without data is left
        // alone.
        queryClient.setQueriesData<UserNotification[]>({ queryKey }, notifications =>
          notifications?.map(notification =>
            notificationIds.includes(notification.messageId)
              ? { ...notification, messageStatus: status }
              : notification,
          ),
        );
      }
    },
    onError: error => Logger.log('Error updating notification status: ', error),
    // Returning the promise is what keeps the mutation pending until the refetches end.
    onSettled: () => Promise.all(LISTS.map(queryKey => queryClient.invalidateQueries({ queryKey }))),
  });

  // Looks at the cache at the moment of the call and does not subscribe to it, unlike `useIsRead`.
  const isUpdating = (messageId: UserNotification['messageId']) =>
    queryClient
      .getMutationCache()
      .findAll(PENDING_UPDATES)
      .some(({ state }) => (state.variables as StatusUpdate).notificationIds.includes(messageId));

  return { updateStatus, isUpdating };
}

/** What the user has just marked counts until the platform's own status is there. */
export function useIsRead({ messageId, messageStatus }: UserNotification): boolean {
  const updates = useMutationState({
    filters: PENDING_UPDATES,
    select: ({ state }) => state.variables as StatusUpdate,
  });
  // The latest mark wins: with 'read' and then 'unviewed' both pending, the notification shows as
  // unread.
  const latest = updates
    .filter(({ notificationIds, status }) => MARKS.includes(status) && notificationIds.includes(messageId))
    .at(-1);
  return (latest?.status ?? messageStatus) === NotificationStatus.read;
}

/**
 * Other statuses are ignored here. Otherwise a pending 'viewed' would make a notification that is
 * already read look unread.
 */
const MARKS: NotificationStatus[] = [NotificationStatus.read, NotificationStatus.unviewed];

const updateNotificationsStatus = ({ notificationIds, status }: StatusUpdate) =>
  platformApi.post('/users/me/notifications/status/update/', { status, notification_ids: notificationIds });
