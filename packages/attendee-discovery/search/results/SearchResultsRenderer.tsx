import {
  AnalyticsScreen,
  EngagementInterfaceContext,
  EngagementRetrivalContext,
  EngagementSubInterfaceContext,
  type FlashListProps,
  type FlashListRef,
  getRetrivalContext,
  ImpressionAreaView,
  isAtTop,
  type ListRenderItemInfo,
  PromotedInterface,
  PromotedSearchSubInterface,
} from 'attendee-common';
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { useLocation } from '../../location/LocationProvider';
import { EventsFailure } from '../../sharedViews/EventsFailure';
import { ShadowFlashList } from '../../sharedViews/list/ShadowFlashList';
import { CustomSpinner } from '../../sharedViews/spinner/CustomSpinner';
import { useSearchContext } from '../state/SearchProvider';
import { ListTitle } from './ListTitle';
import { listingKey } from './manager/SearchDataManager';
import { SearchPhase } from './manager/SearchResultsState';
import { useSearchDataManager } from './manager/useSearchDataManager';
import { NoResults } from './NoResults';
import { PromotedBucket } from './PromotedBucket';

interface Props {
  isAuthenticated?: boolean;
  shouldCalculateDistance?: boolean;
  onViewableEventsChanged?: FlashListProps<DiscoveryEvent>['onViewableItemsChanged'];
  /** Called with true when a drag begins and with false when the scroll's momentum ends. */
  onScroll?: (isScrolling: boolean) => void;
  /**
   * A failed refresh keeps the old rows and does not set `hasPageFailed`, so the list itself shows
   * no sign of it.
   */
  onRefreshFailed?: () => void;
}

/**
 * A row counts as viewable once 85 percent of it shows. Defined outside the component, the object
 * keeps its identity across renders.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 85 };
/** The sponsored bucket follows the fifteenth result. */
const BUCKET_ROW = 14;

/** The results of the current search criteria. Every mount starts a new search. */
export function SearchResultsRenderer(props: Props) {
  const { location } = useLocation();
  const { q } = useSearchContext().eventSearchState;
  // Every card reads this context, so it must keep its identity from page to page.
  const retrivalContext = useMemo(() => getRetrivalContext(location, q), [location, q]);

  return (
    <EngagementRetrivalContext value={retrivalContext}>
      <EngagementInterfaceContext value={PromotedInterface.SEARCH}>
        <EngagementSubInterfaceContext value={PromotedSearchSubInterface.SEARCH_RESULTS}>
          <Results {...props} />
        </EngagementSubInterfaceContext>
      </EngagementInterfaceContext>
    </EngagementRetrivalContext>
  );
}

/**
 * Must render inside the providers above, as its cards take their engagement contexts from them.
 */
function Results({
  isAuthenticated = false,
  shouldCalculateDistance = false,
  onViewableEventsChanged,
  onScroll,
  onRefreshFailed,
}: Props) {
  const { separateLocationEnabled } = useLocation();
  const { cityBrowseSearchState: cityBrowse } = useSearchContext();
  // Lets the data manager ask for the scroll position at the moment it needs it, without a render
  // on each scroll.
  const listRef = useRef<FlashListRef<DiscoveryEvent>>(null);
  const { searchState, fetchSearchData, showFreshPage } = useSearchDataManager({
    shouldCalculateDistance,
    // Decides whether refreshed results may replace the list now or have to wait until the user is
    // back at the top.
    isAtTop: () => isAtTop(listRef.current),
    onRefreshFailed,
  });
  const { currentEvents, promotedBucket, continuation, loading, hasPageFailed, searchPhase } = searchState;

  // The bucket is part of row index 14 and not an item of its own, so it shifts no index or key. A
  // list of 14 rows or fewer does not show it. The key on the card matters because FlashList
  // reuses row views: without it, a card could keep the local state of the listing shown there
  // before.
  const renderRow = ({ item, index }: ListRenderItemInfo<DiscoveryEvent>) => (
    <View>
      <View style={styles.card}>
        <DiscoveryEventCard
          key={listingKey(item)}
          event={item}
          size="full"
          surface={Surface.SEARCH}
          screen={AnalyticsScreen.SEARCH_RESULTS}
          isAuthenticated={isAuthenticated}
          neighborhood={item.venue?.address?.city}
        />
      </View>
      {index === BUCKET_ROW && promotedBucket.length > 0 && (
        <PromotedBucket events={promotedBucket} isAuthenticated={isAuthenticated} />
      )}
    </View>
  );

  // The footer offers a retry if a further page failed, spins while more pages or details are due,
  // and is empty at the end. A first page that fails has no `continuation`, so the overlay shows
  // that failure instead. Reaching the end after a failure does nothing; only the button tries
  // again, or each scroll would repeat the request. The list's own `onScroll` goes to
  // `showFreshPage`, while the prop of that name hears of drags and momentum. With no events the
  // list stays mounted beneath the overlay, so its ref remains valid.
  return (
    <ImpressionAreaView>
      <ShadowFlashList
        flashListRef={listRef}
        data={currentEvents}
        renderItem={renderRow}
        keyExtractor={listingKey}
        ListHeaderComponent={
          <View style={[styles.header, separateLocationEnabled && styles.belowLocationButton]}>
            {cityBrowse.isActive && (
              // It keeps its place, or each further page would move the results under the finger.
              <View aria-hidden={loading} style={loading && styles.hidden}>
                <ListTitle>{cityBrowse.displayTitle}</ListTitle>
              </View>
            )}
          </View>
        }
        ListFooterComponent={
          continuation && hasPageFailed ? (
            <EventsFailure onRetry={fetchSearchData} />
          ) : continuation || searchPhase === SearchPhase.EXPANDED_LOADING ? (
            <CustomSpinner />
          ) : null
        }
        onEndReached={() => continuation && !hasPageFailed && fetchSearchData()}
        onEndReachedThreshold={0.5}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={onViewableEventsChanged}
        onScrollBeginDrag={() => onScroll?.(true)}
        onScroll={showFreshPage}
        onMomentumScrollEnd={() => onScroll?.(false)}
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        estimatedItemSize={300}
        isSearchResultsScreen={!cityBrowse.isActive}
        enableExposedFiltersCarousel
        isAuthenticated={isAuthenticated}
      />
      {currentEvents.length === 0 && (
        <View style={StyleSheet.absoluteFill}>
          <NoResults searchState={searchState} onRetry={fetchSearchData} />
        </View>
      )}
    </ImpressionAreaView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  header: { marginBottom: 24 },
  hidden: { opacity: 0 },
  belowLocationButton: { marginTop: 12 },
  card: { marginBottom: 24 },
});
