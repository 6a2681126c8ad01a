import { useState } from 'react';
import { sortByUserCreatedAt } from '../../data/relationships/friendOrders';
import { useFollowingData } from '../../data/relationships/useFollowingData';
import { useSuggestionsData } from '../../data/relationships/useSuggestionsData';

/** The suggestions, and among them the people followed on this screen: the list must not shrink under a finger. */
export function useOnboardingSuggestions() {
  const { suggestions, isLoadingSuggestions, isRetrying, isFetchedAfterMount, error, refetchSuggestions } =
    useSuggestionsData();
  const { following, isLoadingFollowing } = useFollowingData();
  const [followedIds, setFollowedIds] = useState<string[]>([]);

  // The two lists are refetched separately, so for a moment a person can be in both.
  const suggestedIds = new Set(suggestions.map(({ id }) => id));
  const keptIds = new Set(followedIds.filter(id => !suggestedIds.has(id)));
  const followedHere = following.filter(({ id }) => keptIds.has(id));
  // The friends screen caches an empty list before the first sync, which says nothing about its result.
  const isEmptyFromBefore = suggestions.length === 0 && !isFetchedAfterMount;

  return {
    suggestions: [...suggestions, ...followedHere].sort(sortByUserCreatedAt),
    isLoading: isLoadingSuggestions || isRetrying || isEmptyFromBefore,
    hasFailed: error !== null && !isRetrying,
    retry: () => void refetchSuggestions(),
    hasFollowedAnySuggestion: followedIds.length > 0,
    hadPriorFollows: following.length > 0,
    isLoadingFollowing,
    onFollowed: (userId: string) => setFollowedIds(ids => [...ids, userId]),
    onAllFollowed: () => setFollowedIds(ids => [...ids, ...suggestedIds]),
  };
}
