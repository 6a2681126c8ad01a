/*
 * Hands out the cached suggestions under this hook's names; `error` also covers a failed refresh,
 * `loadError` only a list that never loaded.
 */
import { type FriendListOptions, SUGGESTIONS_KEY, useFriendList } from './friendLists';

export function useSuggestionsData(options?: FriendListOptions) {
  const { people, isLoading, isRetrying, isFetchedAfterMount, refetch, error, loadError } = useFriendList(
    SUGGESTIONS_KEY,
    options,
  );
  return {
    suggestions: people,
    isLoadingSuggestions: isLoading,
    isRetrying,
    isFetchedAfterMount,
    refetchSuggestions: refetch,
    error,
    loadError,
  };
}
