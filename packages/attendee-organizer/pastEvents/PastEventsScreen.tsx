/*
 * Shows the past events that the caller supplies, with a spinner until loading ends. The outer
 * component records the screen view and provides the tracing context; the inner one has to be its
 * child, since it takes stopTtiIfNeeded from that context. Layout callbacks store the heading's
 * height and the bar's lower edge. The scroll handler compares its offset with that height to
 * decide when the bar takes over the title and when the shadow appears.
 */
import {
  color,
  DevViewTracingProvider,
  EventFriendsBulkProvider,
  FlashList,
  LoadFailure,
  LoadingSpinner,
  PageTitle,
  ScrollShadow,
  TopNavBar,
  type TraceInfo,
  useAuth,
  useDevViewTracingContext,
  useT,
  type ViewInfo,
} from 'attendee-common';
import { Center, SafeAreaView } from 'pellucine';
import { useEffect, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { EventRow } from '../eventCards/EventRow';
import type { EventRowsProps } from '../eventCards/EventRows';
import { trackScreenView } from '../telemetry/analytics';

/**
 * isAuthenticated is left out because PastEvents reads it from useAuth itself.
 */
interface ListProps extends Omit<EventRowsProps, 'isAuthenticated'> {
  loading: boolean;
  error: Error | null;
  reloadEvents: () => void;
}

interface Props extends ListProps {
  ttiTraceInfo: TraceInfo;
  viewInfo: ViewInfo;
  /** What analytics call the screen. */
  screen: string;
  category: string;
}

/** All past events that have been loaded, of an organizer or of a collection. */
export function PastEventsScreen({ ttiTraceInfo, viewInfo, screen, category, ...list }: Props) {
  useEffect(() => trackScreenView({ screen, category }), [screen, category]);
  return (
    <DevViewTracingProvider ttiTraceInfo={ttiTraceInfo} viewInfo={viewInfo}>
      <PastEvents {...list} />
    </DevViewTracingProvider>
  );
}

function PastEvents({ events, loading, error, reloadEvents, Card, surface }: ListProps) {
  const t = useT();
  const isAuthenticated = useAuth().loggedIn;
  const { stopTtiIfNeeded } = useDevViewTracingContext();
  const [barBottom, setBarBottom] = useState(0);
  const [headingHeight, setHeadingHeight] = useState(0);
  const [offset, setOffset] = useState<'top' | 'scrolled' | 'belowHeading'>('top');

  // The trace stops once loading is over, whether that brought events, none or an error.
  useEffect(() => {
    if (!loading) stopTtiIfNeeded();
  }, [loading, stopTtiIfNeeded]);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    // With a heading 60 high, an offset of 61 gives 'belowHeading', 60 still gives 'scrolled', and
    // 0 or the negative offset of an iOS bounce gives 'top'. Keeping one of three names instead of
    // the number avoids rendering the list anew for each scroll event.
    setOffset(y > headingHeight ? 'belowHeading' : y > 0 ? 'scrolled' : 'top');
  }

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (loading) {
    return (
      <Center style={styles.screen}>
        <LoadingSpinner />
      </Center>
    );
  }
  return (
    <SafeAreaView style={styles.screen}>
      <View onLayout={({ nativeEvent: { layout } }) => setBarBottom(layout.y + layout.height)}>
        <TopNavBar title={t('Past events')} showTitle={offset === 'belowHeading'} />
      </View>
      <EventFriendsBulkProvider
        eventIds={events.map(({ id }) => id)}
        isAuthenticated={isAuthenticated}
        surface={surface}
      >
        <FlashList
          testID="past-events"
          data={events}
          extraData={isAuthenticated}
          keyExtractor={event => event.id}
          renderItem={({ item }) => (
            <EventRow key={item.id} event={item} isAuthenticated={isAuthenticated} Card={Card} />
          )}
          ListHeaderComponent={
            <PageTitle py="$4" onLayout={({ nativeEvent }) => setHeadingHeight(nativeEvent.layout.height)}>
              {t('Past events')}
            </PageTitle>
          }
          ListEmptyComponent={error && <LoadFailure onRetry={reloadEvents} />}
          contentContainerStyle={styles.list}
          scrollEventThrottle={16}
          onScroll={followScroll}
        />
      </EventFriendsBulkProvider>
      <ScrollShadow isShown={offset !== 'top'} top={barBottom} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  list: { paddingHorizontal: 16 },
});
