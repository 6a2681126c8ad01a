import { ChangeShield, useT, withDistinctKeys } from 'attendee-common';
import { type ComponentProps, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
} from 'react-native';
import type { GuideEvent } from '../../../data/model/Guide';
import { ImmersiveEventAdapter } from '../../../eventTexts/ImmersiveEventAdapter';
import { Sizes } from '../../../styles/Sizes';
import { useIsCovered } from '../../useIsCovered';
import { type EventPageActions, GuideEventComponent } from '../eventPage/GuideEventComponent';
import { useFadeIn } from './useFadeIn';
import { useNudge } from './useNudge';

interface Props extends EventPageActions {
  events: readonly GuideEvent[];
  dimensions: { width: number; height: number };
  isMuted: boolean;
  userFirstLaunch: boolean;
}

/** All pages are equally high, so it needs no list that measures them. Only those next to the screen are mounted. */
export function GuideEventFeed({ events, dimensions, userFirstLaunch, ...page }: Props) {
  const { height } = dimensions;
  const feed = useRef<ScrollViewInstance>(null);
  const [nearestIndex, setNearestIndex] = useState(0);
  const [restingIndex, setRestingIndex] = useState(0);
  const { opacity, onLayout } = useFadeIn();
  const nudge = useNudge(userFirstLaunch);
  const isCovered = useIsCovered();
  const pages = withDistinctKeys(
    events.map((event, pageIndex) => ({ key: event.eventId, event, pageIndex })),
  );
  // The fetched guide may have fewer events than the cached one that it replaces.
  const activeIndex = Math.min(restingIndex, events.length - 1);

  /**
   * Counted in pages of their height at that time: the window may have changed its size since. While it grows, iOS stops
   * short of the page that it is told to show.
   */
  const pageIn = ({ nativeEvent: { contentOffset, contentSize } }: ScrollEvent) =>
    Math.round((contentOffset.y / contentSize.height) * events.length) || 0;

  const settle = (event: ScrollEvent) => setRestingIndex(pageIn(event));

  const showActivePage = () => feed.current?.scrollTo({ y: activeIndex * height, animated: false });

  return (
    <Animated.View style={[styles.feed, { opacity }]}>
      <ChangeShield items={pages.map(({ key }) => key)}>
        <ScrollView
          ref={feed}
          {...pagingProps(height)}
          decelerationRate={0.85}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={event => setNearestIndex(pageIn(event))}
          onMomentumScrollEnd={settle}
          // After a tap on the status bar.
          onScrollToTop={settle}
          onLayout={onLayout}
          // Phones keep the offset when the pages change their height. Android scrolls before it lays out the same frame.
          onContentSizeChange={() => requestAnimationFrame(showActivePage)}
          contentContainerStyle={{ height: events.length * height }}
        >
          {pages
            .filter(({ pageIndex }) => Math.abs(pageIndex - nearestIndex) <= 1)
            .map(({ key, event, pageIndex }) => (
              <Page
                key={key}
                {...page}
                {...dimensions}
                event={event}
                pageIndex={pageIndex}
                isActive={pageIndex === activeIndex && !isCovered}
                nudge={nudge}
              />
            ))}
        </ScrollView>
      </ChangeShield>
    </Animated.View>
  );
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

function pagingProps(pageHeight: number) {
  if (Platform.OS === 'ios') return { pagingEnabled: true };
  // Android cuts the interval to whole pixels, and would lose one that is short by a rounding error.
  const snapToInterval = pageHeight + 0.01;
  return { snapToInterval, snapToAlignment: 'start', disableIntervalMomentum: true } as const;
}

interface PageProps extends Omit<ComponentProps<typeof GuideEventComponent>, 'event'> {
  event: GuideEvent;
  nudge: Animated.Value;
}

/** Makes the page's texts only when it renders: formatting the dates of a whole guide would delay its opening. */
function Page({ event, nudge, ...page }: PageProps) {
  const t = useT();
  const { width, height, pageIndex } = page;
  const place = { top: pageIndex * height, width, height };
  return (
    <Animated.View style={[styles.page, place, { transform: [{ translateY: nudge }] }]}>
      <GuideEventComponent {...page} event={ImmersiveEventAdapter(event, t)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1, borderRadius: Sizes.radius.xl, overflow: 'hidden' },
  page: { position: 'absolute', overflow: 'hidden' },
});
