import { useEffect } from 'react';
import { markRequestsSeen } from './followerCounters';
import { FOLLOWERS_KEY, type FriendListOptions, useFriendList } from './friendLists';

/** The people who follow the user or have asked to. Reading them marks their requests as seen. */
export function useFollowersData(options?: FriendListOptions) {
  const { people, dataUpdatedAt, isLoading, isSuccess, refetch, loadError } = useFriendList(
    FOLLOWERS_KEY,
    options,
  );
  const confirmedFollowersCount = people.filter(
    ({ relationship }) => relationship.in?.isPending === false,
  ).length;
  const requestCount = people.length - confirmedFollowersCount;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refetch with the same count is a new reading too
  useEffect(() => {
    if (isSuccess) markRequestsSeen(requestCount);
  }, [isSuccess, requestCount, dataUpdatedAt]);

  return {
    followers: people,
    confirmedFollowersCount,
    isLoadingFollowers: isLoading,
    hasPendingFollowRequests: requestCount > 0,
    refetchFollowers: refetch,
    loadError,
  };
}
