import { type CellProps, FlashList, MeasuredCell, useT, withDistinctKeys } from 'attendee-common';
import { type ComponentProps, createContext, use, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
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

export function GuideEventFeed({ events, dimensions, userFirstLaunch, ...page }: Props) {
  const [restingIndex, setRestingIndex] = useState(0);
  const { opacity, onLoad } = useFadeIn();
  const nudge = useNudge(userFirstLaunch);
  const isCovered = useIsCovered();
  const pages = withDistinctKeys(
    events.map((event, pageIndex) => ({ key: event.eventId, event, pageIndex })),
  );
  // The fetched guide may have fewer events than the cached one that it replaces.
  const activeIndex = Math.min(restingIndex, events.length - 1);

  function settle({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setRestingIndex(pageAt(nativeEvent.contentOffset.y, dimensions.height));
  }

  return (
    <Animated.View style={[styles.feed, { opacity }]}>
      <PageHeightContext value={dimensions.height}>
        <FlashList
          data={pages}
          keyExtractor={({ key }) => key}
          renderItem={({ item: { event, pageIndex } }) => (
            <Page
              {...page}
              {...dimensions}
              event={event}
              pageIndex={pageIndex}
              isActive={pageIndex === activeIndex && !isCovered}
              nudge={nudge}
            />
          )}
          CellRendererComponent={PageCell}
          {...pagingProps(dimensions.height)}
          decelerationRate={0.85}
          drawDistance={dimensions.height}
          removeClippedSubviews={false}
          maintainVisibleContentPosition={KEEP_OFFSET}
          showsVerticalScrollIndicator={false}
          onMomentumScrollEnd={settle}
          // After a tap on the status bar.
          onScrollToTop={settle}
          onLoad={onLoad}
        />
      </PageHeightContext>
    </Animated.View>
  );
}

const PageHeightContext = createContext(0);

function PageCell(props: CellProps) {
  return <MeasuredCell {...props} estimatedHeight={use(PageHeightContext)} />;
}

/** The offset decides the active page, so the list must not move it when events come or go. */
const KEEP_OFFSET = { disabled: true };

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
  const { width, height } = page;
  return (
    <Animated.View style={[styles.page, { width, height, transform: [{ translateY: nudge }] }]}>
      <GuideEventComponent {...page} event={ImmersiveEventAdapter(event, t)} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  feed: { flex: 1, borderRadius: Sizes.radius.xl, overflow: 'hidden' },
  page: { flexShrink: 0, overflow: 'hidden' },
});
