import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  useExperimentEnabled,
  useIsOffline,
  useMixedFocusEffect,
  useRetryOnReturn,
  useUserReturn,
  useVideoPause,
} from 'attendee-common';
import { useFriendChanges } from 'attendee-social-graph';
import { useSavedDataPrefetch } from 'guides';
import { useCallback, useEffect } from 'react';
import { SEPARATE_LOCATION_EXPERIMENT } from '../config/experiments';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { useRefreshWhenBack } from '../data/useRefreshWhenBack';
import { requestPeopleRefresh } from '../feed/people/requestPeopleRefresh';
import { atNextVisit, beginVisit } from '../feed/visits/nextVisit';
import { useLocation } from '../location/LocationProvider';
import { DEFAULT_ONLINE_LOCATION } from '../location/model/onlineLocation';
import { useNewLink } from '../search/deepLink/useNewLink';
import { useScreenViews } from './tracking/useScreenViews';
import { useHostLocationEvents } from './useHostLocationEvents';

interface Props {
  showsFeed: boolean;
  isAtTop: () => boolean;
  isAuthenticated: boolean | undefined;
  /** Undefined while a link's place is being looked up. */
  findPlace: (() => void) | undefined;
  refreshFeed: () => Promise<void>;
  /** Undefined while the feed has no people to refresh. */
  refreshPeople: (() => void) | undefined;
}

/** What follows the app and renders nothing. In the home screen itself, each of its changes would render the screen. */
export function HomeEffects(props: Props) {
  const { showsFeed, isAtTop, isAuthenticated, findPlace, refreshFeed, refreshPeople } = props;
  useScreenViews(!showsFeed, isAuthenticated);
  useSeparateLocationExperiment();
  useHostLocationEvents();
  useRetryPlace(findPlace);
  usePauseCoveredVideos();
  const isOnTop = useIsFocused();
  const isFeedCovered = !isOnTop || !showsFeed;
  useUserReturn(() => isAtTop() && beginVisit(), isFeedCovered);
  useRefreshWhenBack(refreshFeed, isFeedCovered);
  useRefreshPeople(refreshPeople, !isOnTop);
  useSavedDataPrefetch();
  useShowNewLink();
  return null;
}

/** A start without a network finds no place. */
function useRetryPlace(findPlace: Props['findPlace']) {
  const isNowhere = useLocation().location === DEFAULT_ONLINE_LOCATION;
  useRetryOnReturn(isNowhere, () => findPlace?.());
}

/** The suggested people are out of date once the user has followed or accepted somebody in another root. */
function useRefreshPeople(refreshPeople: Props['refreshPeople'], isCovered: boolean) {
  const isOffline = useIsOffline();
  const isChangingFriends = useFriendChanges(requestPeopleRefresh);
  // A return is kept until the feed has its people, the phone its network, and the change its response.
  const canRefresh = refreshPeople && !isOffline && !isChangingFriends;
  useUserReturn(() => refreshPeople?.(), isCovered || !canRefresh);
}

/** The filter panel, the place screen or another screen would hide what the link opens. */
function useShowNewLink() {
  const navigation = useNavigation<NativeStackNavigationProp<DiscoveryRoutes>>();
  useNewLink(() => {
    if (!navigation.isFocused()) navigation.popTo('HomeScreen');
  });
}

function useSeparateLocationExperiment() {
  const isEnabled = useExperimentEnabled(SEPARATE_LOCATION_EXPERIMENT, { whenLate: atNextVisit });
  const { setSeparateLocationEnabled } = useLocation();
  useEffect(() => setSeparateLocationEnabled(isEnabled), [isEnabled, setSeparateLocationEnabled]);
}

/** Card videos play only while the screen has focus. */
function usePauseCoveredVideos() {
  const { setPaused } = useVideoPause();
  useMixedFocusEffect(
    useCallback(() => {
      setPaused(false);
      return () => setPaused(true);
    }, [setPaused]),
    true,
  );
}
