import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { onUserLeft, useBackWithinScreen, useDiscoverTabTapEffect, useStableCallback } from 'attendee-common';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { useLocation } from '../location/LocationProvider';
import { DEFAULT_ONLINE_LOCATION } from '../location/model/onlineLocation';
import { useDeepLink } from '../search/state/DeepLinkContext';
import { useSearchStatus } from '../search/state/SearchProvider';
import { HomeScreenState } from './HomeScreenState';
import type { ViewingTracker } from './tracking/ViewingTracker';

const { feed, searchResults } = HomeScreenState;

/** Whether the feed or the results show, and the ways from one to the other. */
export function useHomeScreenState(
  viewing: ViewingTracker,
  scrollFeedToTop: () => void,
  hasLinkFailed: boolean,
  abandonLink: () => void,
) {
  const navigation = useNavigation<NativeStackNavigationProp<DiscoveryRoutes>>();
  const { appliedFiltersCount, resetEventSearchState } = useSearchStatus();
  const [chosen, setChosen] = useStateOfLink();
  // Derived, so that the feed is not rendered once more under the new filter.
  const isOverruled = chosen === feed && appliedFiltersCount > 0;
  // The failure of any link shows as that of its results, from which there are ways back to the feed.
  const screenState = isOverruled || hasLinkFailed ? searchResults : chosen;

  function showFeed() {
    // An applied filter would bring the results straight back.
    resetEventSearchState();
    // Its place may still be on its way, and would replace the one that the user returns to.
    abandonLink();
    setChosen(feed);
  }

  const didTapInitiateSearchButton = useStableCallback(() => {
    viewing.searchStarted({ fromFeed: chosen === feed });
    setChosen(searchResults);
  });
  const didTapSeeAllButton = useStableCallback(() => setChosen(searchResults));
  const didTapResetSearchButton = useStableCallback(() => {
    viewing.searchReset();
    showFeed();
  });

  // Online events only stand in for a place that couldn't be found. With the place, the feed is back.
  const isNowhere = useLocation().location === DEFAULT_ONLINE_LOCATION;
  const isSearch = isOverruled && !isNowhere;
  useLayoutEffect(() => {
    if (isSearch) didTapInitiateSearchButton();
  }, [isSearch, didTapInitiateSearchButton]);

  function returnToFeed() {
    viewing.forgetSeenResults();
    showFeed();
  }

  useBackWithinScreen(screenState === searchResults ? returnToFeed : undefined);
  useDiscoverTabTapEffect(
    useStableCallback(() => {
      if (!navigation.isFocused()) navigation.popToTop();
      else if (screenState === feed) scrollFeedToTop();
      else returnToFeed();
    }),
  );

  const endSearch = useEffectEvent(returnToFeed);
  useEffect(() => onUserLeft(() => endSearch()), []);

  return { screenState, didTapInitiateSearchButton, didTapSeeAllButton, didTapResetSearchButton };
}

/** State that starts again from what the link asks for whenever another link arrives. */
function useStateOfLink() {
  const link = useDeepLink();
  const startState = link.isSearchResults ? searchResults : feed;
  const [state, setState] = useState<HomeScreenState>(startState);
  const [appliedLink, setAppliedLink] = useState(link);
  if (appliedLink !== link) {
    setAppliedLink(link);
    setState(startState);
  }
  return [state, setState] as const;
}
