/*
 * Frames the list of followed organizers with a top bar, a scroll shadow and telemetry. The list
 * reports its scrolling and the height of its large title; from these the screen decides when to
 * show the shadow and the small title. Hooks beside the layout refetch the list when the user
 * returns or the host announces a change, and report each view.
 */
import { useNavigation } from '@react-navigation/native';
import {
  DevViewTracingProvider,
  FollowOrganizers,
  ScrollShadow,
  TopNavBar,
  useT,
  useUserReturn,
  useViewFocusEffect,
} from 'attendee-common';
import { Box } from 'pellucine';
import { useCallback, useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFollowingOrganizers } from '../data/userProfile/useFollowingOrganizers';
import { ROUTES } from '../Routes';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { OrganizersYouFollowList } from './OrganizersYouFollowList';

export function OrganizersYouFollow() {
  return (
    <DevViewTracingProvider
      ttiTraceInfo={DEV_TRACES.ttiOrganizersYouFollow}
      viewInfo={DEV_VIEWS.followedOrganizers}
    >
      <OrganizersYouFollowContent />
    </DevViewTracingProvider>
  );
}

/**
 * Separate from its wrapper so that the hooks in here run beneath the tracing provider.
 */
function OrganizersYouFollowContent() {
  const t = useT();
  const insets = useSafeAreaInsets();
  // Bottom edge of the bar, measured from the top of the screen's box, where the shadow starts. An
  // inset of 47 and a bar of 56 give 103.
  const [barBottom, setBarBottom] = useState(0);
  const [titleHeight, setTitleHeight] = useState(0);
  const [isScrolled, setIsScrolled] = useState(false);
  const [isTitleScrolledAway, setIsTitleScrolledAway] = useState(false);
  useVisitTelemetry();
  useRefreshAfterUnfollow();

  // With a title 60 high, an offset of 20 shows the shadow only, and 61 shows the small title too.
  // At exactly 60 the bar is still without it.
  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.y;
    setIsScrolled(offset > 0);
    setIsTitleScrolledAway(offset > titleHeight);
  }

  return (
    <Box flex={1} bg="$bgLightBase" pt={insets.top}>
      <View onLayout={({ nativeEvent: { layout } }) => setBarBottom(layout.y + layout.height)}>
        <TopNavBar title={t('Organizers you follow')} showTitle={isTitleScrolledAway} />
      </View>
      <OrganizersYouFollowList
        onScroll={followScroll}
        onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}
      />
      <ScrollShadow isShown={isScrolled} top={barBottom} />
    </Box>
  );
}

/** The user may unfollow an organizer on their page, and be back here before the host has made the change. */
function useRefreshAfterUnfollow() {
  const { refetch } = useFollowingOrganizers();
  useUserReturn(refetch);
  // `subscribe` returns its own unsubscribe function, which the effect passes on as cleanup.
  useEffect(() => FollowOrganizers.subscribe(() => void refetch()), [refetch]);
}

function useVisitTelemetry() {
  const navigation = useNavigation();
  const { followingOrganizers, isLoading } = useFollowingOrganizers();
  useStopTti(!isLoading);

  // Each new list counts as a view of its own, so the effect follows the list's identity.
  const reportVisit = useCallback(() => {
    // While the first load runs there is no list to describe, so nothing is reported. The callback
    // changes once loading ends and then reports. Unfollowing the last organizer reports again,
    // with 'false' as a string.
    if (!isLoading) {
      trackScreenView({
        screen: HEAP_SCREENS.MY_PROFILE_FOLLOWING,
        customDimensions: { has_organisers: String(followingOrganizers.length > 0) },
      });
    }
    // Registered during loading as well, so leaving early is still tracked. The returned function
    // removes the listener before the next one is added, which keeps one departure from being
    // counted twice.
    return navigation.addListener('beforeRemove', () =>
      trackEvent({
        action: HEAP_EVENTS.BACK_BUTTON_PRESS,
        params: { previous_page: ROUTES.organizersYouFollow },
      }),
    );
  }, [followingOrganizers, isLoading, navigation]);
  useViewFocusEffect(reportVisit);
}
