import { FOLLOWING_KEY, useFriendList } from './friendLists';

/** The people whom the user follows or has asked to follow. */
export function useFollowingData() {
  const { people, isLoading, refetch, loadError } = useFriendList(FOLLOWING_KEY);
  return {
    following: people,
    confirmedFollowingCount: people.filter(({ relationship }) => relationship.out?.isPending === false)
      .length,
    isLoadingFollowing: isLoading,
    refetchFollowing: refetch,
    loadError,
  };
}
