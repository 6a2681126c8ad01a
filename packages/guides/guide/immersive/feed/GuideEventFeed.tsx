import {
  ChangeShield,
  ShieldedItem,
  useIsInView,
  usePhoneTimeZone,
  useT,
  withDistinctKeys,
} from 'attendee-common';
import type { ComponentProps } from 'react';
import { Animated, Platform, ScrollView, StyleSheet } from 'react-native';
import type { GuideEvent } from '../../../data/model/Guide';
import { ImmersiveEventAdapter } from '../../../eventTexts/ImmersiveEventAdapter';
import { Sizes } from '../../../styles/Sizes';
import { type EventPageActions, GuideEventComponent } from '../eventPage/GuideEventComponent';
import { useEventInView } from './useEventInView';
import { useFadeIn } from './useFadeIn';
import { useNudge } from './useNudge';

interface Props extends EventPageActions {
  events: readonly GuideEvent[];
  dimensions: { width: number; height: number };
  isMuted: boolean;
  userFirstLaunch: boolean;
}

/**
 * All pages are equally high, so it needs no list that measures them. Only those near the screen are mounted: two ahead,
 * so that their pictures are there in time on a slow network.
 */
export function GuideEventFeed({ events, dimensions, userFirstLaunch, ...page }: Props) {
  const { height } = dimensions;
  const { opacity, onLayout } = useFadeIn();
  const nudge = useNudge(userFirstLaunch);
  const isInView = useIsInView();
  const timeZone = usePhoneTimeZone();
  const pages = withDistinctKeys(
    events.map((event, pageIndex) => ({ key: event.eventId, event, pageIndex })),
  );
  const keys = pages.map(({ key }) => key);
  const { scrollRef, nearestIndex, activeIndex, onScrollEnd, ...scrollEvents } = useEventInView(keys, height);

  return (
    <Animated.View style={[styles.feed, { opacity }]}>
      <ChangeShield items={keys}>
        <ScrollView
          ref={scrollRef}
          {...pagingProps(height)}
          decelerationRate={0.85}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          {...scrollEvents}
          onMomentumScrollEnd={onScrollEnd}
          // After a tap on the status bar.
          onScrollToTop={onScrollEnd}
          onLayout={onLayout}
          contentContainerStyle={{ height: events.length * height }}
        >
          {pages
            .filter(({ pageIndex }) => pageIndex >= nearestIndex - 1 && pageIndex <= nearestIndex + 2)
            .map(({ key, event, pageIndex }) => (
              <Page
                key={`${key} ${timeZone}`}
                {...page}
                {...dimensions}
                event={event}
                pageIndex={pageIndex}
                isActive={pageIndex === activeIndex && isInView}
                nudge={nudge}
              />
            ))}
        </ScrollView>
      </ChangeShield>
    </Animated.View>
  );
}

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
      <ShieldedItem item={event.eventId}>
        <GuideEventComponent {...page} event={ImmersiveEventAdapter(event, t)} />
      </ShieldedItem>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1, borderRadius: Sizes.radius.xl, overflow: 'hidden' },
  page: { position: 'absolute', overflow: 'hidden' },
});
