import { useContainerFocus } from 'attendee-common';
import { useEffect } from 'react';
import { markRequestsSeen } from './followRequests';
import { FOLLOWERS_KEY, type FriendListOptions, useFriendList } from './friendLists';

/** The people who follow the user or have asked to. Their requests count as seen once the root is in front. */
export function useFollowersData(options?: FriendListOptions) {
  const { people, dataUpdatedAt, isLoading, isSuccess, refetch, loadError } = useFriendList(
    FOLLOWERS_KEY,
    options,
  );
  const confirmedFollowersCount = people.filter(
    ({ relationship }) => relationship.in?.isPending === false,
  ).length;
  const requestCount = people.length - confirmedFollowersCount;
  // Behind another root the list is refetched, too: when the user accepts somebody in the feed.
  const isInFront = useContainerFocus();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refetch with the same count is a new reading too
  useEffect(() => {
    if (isSuccess && isInFront) markRequestsSeen(requestCount);
  }, [isSuccess, isInFront, requestCount, dataUpdatedAt]);

  return {
    followers: people,
    confirmedFollowersCount,
    isLoadingFollowers: isLoading,
    hasPendingFollowRequests: requestCount > 0,
    refetchFollowers: refetch,
    loadError,
  };
}
