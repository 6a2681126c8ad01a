/*
 * Lists the notifications of one category, with pull to refresh. Both tabs use the same query hook
 * and filter its result by category. What shows without rows depends on data: a loaded but empty
 * category gets NoNotificationsView, while missing data leaves the list to show a spinner or a
 * failure with a retry.
 */
import { FlashList, LoadFailure, LoadingSpinner } from 'attendee-common';
import { RefreshControl } from 'pellucine';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ChannelCategory } from '../../data/notifications/channels';
import { useGetUserNotifications } from '../../data/notifications/useGetUserNotifications';
import { NotificationCenterItem } from '../item/NotificationCenterItem';
import { NoNotificationsView } from './NoNotificationsView';

/**
 * Components without props, as the tab view's render expects. Defined at module level, they keep
 * their identity, so a render of the screen doesn't remount the lists.
 */
export const ActivityList = () => <NotificationsList category={ChannelCategory.ACTIVITY} />;
export const RequestsList = () => <NotificationsList category={ChannelCategory.REQUEST} />;

function NotificationsList({ category }: { category: ChannelCategory }) {
  const { bottom } = useSafeAreaInsets();
  const { data, isLoading, refetch } = useGetUserNotifications();
  // Kept apart from the query's own state, so that the pull indicator turns only for a refresh the
  // user has asked for here.
  const [isRefreshing, setIsRefreshing] = useState(false);
  const notifications = (data ?? []).filter(({ channel }) => channel.category === category);

  async function refresh() {
    setIsRefreshing(true);
    // Resolves for a failed request too.
    await refetch();
    setIsRefreshing(false);
  }

  // Data is checked too, because before the first response, or after a failed one, the filtered
  // list is empty as well.
  if (data && notifications.length === 0) return <NoNotificationsView channel={category} />;
  return (
    <FlashList
      data={notifications}
      keyExtractor={({ messageId }) => String(messageId)}
      // The list recycles its cells, and an open menu must not pass to the next notification.
      renderItem={({ item }) => <NotificationCenterItem key={item.messageId} data={item} />}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListEmptyComponent={
        isLoading ? <LoadingSpinner size="large" my="$10" /> : <LoadFailure onRetry={refetch} />
      }
    />
  );
}
