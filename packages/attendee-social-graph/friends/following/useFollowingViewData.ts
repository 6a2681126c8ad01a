/*
 * Joins the people followed and the suggestions into the one list of entries that the following
 * tab shows, and adds the counts of both directions. The two lists load as one: `isLoading` lasts
 * until both are there.
 */
import { useT } from 'attendee-common';
import { useWindowDimensions } from 'react-native';
import { useFollowersData } from '../../data/relationships/useFollowersData';
import { useFollowingData } from '../../data/relationships/useFollowingData';
import { useSuggestionsData } from '../../data/relationships/useSuggestionsData';
import { getFollowingViewItems } from './getFollowingViewItems';

export function useFollowingViewData() {
  const { following, confirmedFollowingCount, isLoadingFollowing, refetchFollowing, loadError } =
    useFollowingData();
  const {
    suggestions,
    isLoadingSuggestions,
    refetchSuggestions,
    loadError: suggestionsError,
  } = useSuggestionsData();
  // Reported apart, so a slow follower count doesn't hold the list back.
  const { confirmedFollowersCount, isLoadingFollowers } = useFollowersData();
  const t = useT();
  const { fontScale } = useWindowDimensions();

  return {
    viewData: getFollowingViewItems(t, following, suggestions, fontScale),
    isLoading: isLoadingFollowing || isLoadingSuggestions,
    confirmedFollowersCount,
    isLoadingFollowers,
    confirmedFollowingCount,
    error: loadError ?? suggestionsError,
    // Asks again for the two lists that make up `viewData`.
    refetch() {
      refetchFollowing();
      refetchSuggestions();
    },
  };
}
