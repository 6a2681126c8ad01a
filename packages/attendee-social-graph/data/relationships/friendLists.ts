import { type QueryClient, useQuery } from '@tanstack/react-query';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import { type FriendListItem, mapUserRelationshipToFriendListItem } from './FriendListItem';

// The keys of the cached lists. The first two also name the tabs of the friends screen.
export const FOLLOWERS_KEY = 'followers';
export const FOLLOWING_KEY = 'following';
export const SUGGESTIONS_KEY = 'suggestions';

const REQUESTS = {
  [FOLLOWERS_KEY]: () => SocialGraphHttpClient.fetchFollowers(),
  [FOLLOWING_KEY]: () => SocialGraphHttpClient.fetchFollowing(),
  [SUGGESTIONS_KEY]: () => SocialGraphHttpClient.recommendations(),
};

export type ListKey = keyof typeof REQUESTS;

export interface FriendListOptions {
  /** False in a list's cells: they mount while scrolling, and a refetch would undo an optimistic change. */
  refetchOnMount?: boolean;
}

const NOBODY: FriendListItem[] = [];

export function useFriendList(key: ListKey, options?: FriendListOptions) {
  const query = useQuery({
    queryKey: [key],
    queryFn: async () => (await REQUESTS[key]()).map(mapUserRelationshipToFriendListItem),
    ...options,
  });
  const { data, dataUpdatedAt, isPending, isSuccess, isFetchedAfterMount, isLoadingError, error, refetch } =
    query;
  // Reading `isFetching` subscribes to it, so it is read only after a failure.
  const isRetrying = error !== null && query.isFetching;
  // Not the query's `isLoading`: after a change of user it is false until the refetch starts, as if the list were empty.
  return {
    people: data ?? NOBODY,
    dataUpdatedAt,
    isLoading: isPending,
    isRetrying,
    isSuccess,
    isFetchedAfterMount,
    error,
    /** Only while the list has never loaded. After a failed refresh, its people stay on the screen. */
    loadError: isLoadingError ? error : null,
    refetch,
  };
}

export type Snapshots = Partial<Record<ListKey, FriendListItem[]>>;

/** Cancels the lists' running fetches first: their responses would overwrite an optimistic change. */
export async function takeSnapshots(client: QueryClient, keys: ListKey[]): Promise<Snapshots> {
  for (const key of keys) await client.cancelQueries({ queryKey: [key] });
  return Object.fromEntries(keys.map(key => [key, client.getQueryData([key])]));
}

export function changeList(
  client: QueryClient,
  key: ListKey,
  change: (people: FriendListItem[]) => FriendListItem[],
) {
  client.setQueryData<FriendListItem[]>([key], people => change(people ?? NOBODY));
}

export function restoreSnapshots(client: QueryClient, snapshots: Snapshots = {}) {
  for (const [key, people] of Object.entries(snapshots)) if (people) client.setQueryData([key], people);
}

/** Doesn't wait for the refetches: an action's spinner ends with its own request. */
export function invalidateLists(client: QueryClient): void {
  for (const key of Object.keys(REQUESTS)) client.invalidateQueries({ queryKey: [key] });
}

export const without = (userId: string) => (people: FriendListItem[]) =>
  people.filter(({ id }) => id !== userId);
