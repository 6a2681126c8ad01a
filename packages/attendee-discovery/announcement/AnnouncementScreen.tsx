/*
 * Shows the announcement as a horizontal pager with a close button and one call to action. The
 * visible slide drives the rest: a swipe sets currentIndex, which moves the dots and yields the
 * slide id sent with the analytics. Both buttons go through dismiss, which leaves the screen and
 * informs the host; the call to action then also follows a link once the stack's transition is
 * over.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { color, useMixedFocusEffect, useMixedLinkTo, useStableCallback, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useCallback, useState } from 'react';
import {
  FlatList,
  type ListViewToken,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { afterTransition } from '../root/stackTransitions';
import { TopAppBar } from '../sharedViews/TopAppBar';
import { trackEvent, trackScreenView } from '../telemetry/analytics';
import { AnnouncementClient } from './AnnouncementClient';
import { AnnouncementPaginationDots } from './AnnouncementPaginationDots';
import { SlidePage } from './SlidePage';
import { type AnnouncementSlide, useAnnouncementSlides } from './useAnnouncementSlides';

/**
 * Above half, so two slides can never qualify at once. At 0.45 of a page, the first slide still
 * covers 55 % and stays current.
 */
const VIEWABILITY = { viewAreaCoveragePercentThreshold: 51 };
/**
 * Milliseconds that a slide has to stay current before the focus hook reports it.
 */
const SCREEN_VIEW_DELAY = 100;

/** Three slides that present the Discover tab. */
export function AnnouncementScreen({
  route,
  navigation,
}: NativeStackScreenProps<DiscoveryRoutes, 'AnnouncementScreen'>) {
  // From a path the flag arrives as text.
  const isAuthenticated = String(route.params?.isAuthenticated) === 'true';
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { width } = useWindowDimensions();
  const slides = useAnnouncementSlides();
  const [currentIndex, setCurrentIndex] = useState(0);
  // An index beyond the list falls back to the first slide, so the list must hold at least one.
  const slideId = (slides[currentIndex] ?? slides[0]).id;
  useScreenViewOnFocus(slideId);

  // FlatList refuses a handler that changes.
  const followSwipe = useStableCallback(({ viewableItems: [first] }: { viewableItems: ListViewToken[] }) => {
    // Halfway between two slides neither reaches 51 %; the index then keeps its last value.
    if (!first) return;
    setCurrentIndex(first.index ?? 0);
    trackScreenView({ screen: (first.item as AnnouncementSlide).id });
  });

  // The host call is fire-and-forget, so leaving the screen does not wait for it and does not
  // depend on its success.
  function dismiss() {
    navigation.goBack();
    AnnouncementClient.setAnnouncementShown();
  }

  function cancel() {
    dismiss();
    trackEvent({ action: 'ModalCancel', params: { Screen: slideId } });
  }

  // The link waits for the transition that goBack starts, so dismiss has to come first. The values
  // are those of the render in which the button was pressed: signed out, they give /signin and
  // LoginAttempt.
  function proceed() {
    dismiss();
    afterTransition(() => {
      linkTo(isAuthenticated ? '/home' : '/signin');
      trackEvent({ action: isAuthenticated ? 'ExploreNow' : 'LoginAttempt', params: { Screen: slideId } });
    });
  }

  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <TopAppBar onClosePress={cancel} />
        <FlatList
          // At another width, phones would stop between two slides.
          key={width}
          testID="announcement-slides"
          data={slides}
          renderItem={({ item }) => <SlidePage slide={item} />}
          getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
          viewabilityConfig={VIEWABILITY}
          onViewableItemsChanged={followSwipe}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          style={styles.slides}
        />
        <View style={styles.dots}>
          <AnnouncementPaginationDots totalDots={slides.length} currentIndex={currentIndex} />
        </View>
        <Button m={16} onPress={proceed}>
          <ButtonText>
            {isAuthenticated
              ? t('Explore now', { _context: 'In-App announcement signed in CTA button' })
              : t('Sign up / Sign in', { _context: 'In-App announcement signed out CTA button' })}
          </ButtonText>
        </Button>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Works beside followSwipe: a completed swipe reports the new slide twice, at once from the
 * handler and again from this timer.
 */
function useScreenViewOnFocus(screen: string) {
  // A new identity restarts the effect, and with it the timer.
  const report = useCallback(() => {
    const timer = setTimeout(() => trackScreenView({ screen }), SCREEN_VIEW_DELAY);
    // Drops a pending report, so two slide changes within 100 ms leave only the last slide's timer
    // running.
    return () => clearTimeout(timer);
  }, [screen]);
  useMixedFocusEffect(report, Platform.OS === 'ios');
}

/**
 * Only dots grows inside content, which fills at least the whole height; the spare room thus lies
 * around the dots and the button stays at the bottom.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  content: { flexGrow: 1 },
  slides: { flexGrow: 0, flexShrink: 0 },
  dots: { flexGrow: 1, justifyContent: 'center', paddingVertical: 16 },
});
