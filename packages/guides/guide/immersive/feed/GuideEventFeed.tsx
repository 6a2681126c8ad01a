import { ChangeShield, useT, withDistinctKeys } from 'attendee-common';
import { type ComponentProps, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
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

  const showActivePage = useEffectEvent((pageHeight: number) =>
    feed.current?.scrollTo({ y: activeIndex * pageHeight, animated: false }),
  );
  // When the window changes its size, phones keep the offset.
  useLayoutEffect(() => showActivePage(height), [height]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setNearestIndex(Math.round(nativeEvent.contentOffset.y / height));
  }

  function settle({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setRestingIndex(pageAt(nativeEvent.contentOffset.y, height));
  }

  return (
    <Animated.View style={[styles.feed, { opacity }]}>
      <ChangeShield items={pages.map(({ key }) => key)}>
        <ScrollView
          ref={feed}
          {...pagingProps(height)}
          decelerationRate={0.85}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={follow}
          onMomentumScrollEnd={settle}
          // After a tap on the status bar.
          onScrollToTop={settle}
          onLayout={onLayout}
          contentContainerStyle={{ height: events.length * height }}
        >
          {pages
            .filter(({ pageIndex }) => Math.abs(pageIndex - nearestIndex) <= 1 || pageIndex === activeIndex)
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

/** Android snaps to whole pixels, which can leave each page this much short of its height. */
const SNAP_ERROR = 0.4;

const pageAt = (offset: number, pageHeight: number) =>
  Math.max(0, Math.floor(offset / (pageHeight - SNAP_ERROR)));

function pagingProps(pageHeight: number) {
  return Platform.OS === 'android'
    ? ({ snapToInterval: pageHeight, snapToAlignment: 'start', disableIntervalMomentum: true } as const)
    : { pagingEnabled: true };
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
