import { useBackWithinScreen, useDiscoverTabTapEffect, useStableCallback } from 'attendee-common';
import { useState } from 'react';
import { useDeepLink } from '../search/state/DeepLinkContext';
import { useSearchContext } from '../search/state/SearchProvider';
import { HomeScreenState } from './HomeScreenState';

/** Whether the feed or the results show. A link and any applied filter lead to the results; back and the tab leave them. */
export function useHomeScreenState() {
  const { isSearchResults, locationSlug, aff, query, filtersQuery, start_date, end_date } = useDeepLink();
  const { appliedFiltersCount, resetEventSearchState } = useSearchContext();
  const link = JSON.stringify([
    isSearchResults,
    locationSlug,
    aff,
    query,
    filtersQuery,
    start_date,
    end_date,
  ]);
  const startState = isSearchResults ? HomeScreenState.searchResults : HomeScreenState.feed;
  const [screenState, setScreenState] = useState(startState);
  const [appliedLink, setAppliedLink] = useState(link);

  if (appliedLink !== link) {
    setAppliedLink(link);
    setScreenState(startState);
  } else if (screenState === HomeScreenState.feed && appliedFiltersCount > 0) {
    setScreenState(HomeScreenState.searchResults);
  }

  const showsResults = screenState === HomeScreenState.searchResults;

  function returnToFeed() {
    // Without the reset, an applied filter would bring the results straight back.
    resetEventSearchState();
    setScreenState(HomeScreenState.feed);
  }

  useBackWithinScreen(showsResults ? returnToFeed : undefined);
  useDiscoverTabTapEffect(
    useStableCallback(() => {
      if (showsResults) returnToFeed();
    }),
  );

  return {
    screenState,
    didTapInitiateSearchButton: () => setScreenState(HomeScreenState.searchResults),
    didTapResetSearchButton: () => setScreenState(HomeScreenState.feed),
  };
}
