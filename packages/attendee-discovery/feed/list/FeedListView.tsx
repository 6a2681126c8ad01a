import {
  EngagementInterfaceContext,
  EngagementRetrivalContext,
  type FlashListRef,
  getRetrivalContext,
  ImpressionAreaView,
  PromotedInterface,
  USER_CURRENT_LOCALE,
  useExperimentEnabled,
} from 'attendee-common';
import { RefreshControl } from 'pellucine';
import {
  memo,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';
import { Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { ChatEntryScreen } from '../../chat/ChatEntryScreen';
import { NLSEARCH_EXPERIMENT } from '../../config/experiments';
import { useLocation } from '../../location/LocationProvider';
import { EventsFailure } from '../../sharedViews/EventsFailure';
import { ShadowFlashList } from '../../sharedViews/list/ShadowFlashList';
import { FeedListFooter } from '../sections/FeedListFooter';
import { FeedSocialGraphAlertsHeader } from '../sections/FeedSocialGraphEntryRenderer';
import { atNextVisit } from '../visits/nextVisit';
import type { ScrollPosition } from '../visits/ScrollPosition';
import { FeedEmptyState } from './FeedEmptyState';
import type { FeedEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';
import { FeedRow } from './FeedRow';
import { type FeedListOptions, useFeedListView } from './useFeedListView';

export interface FeedListViewProps extends FeedListOptions {
  scrollPosition: ScrollPosition;
  isFetching: boolean;
  flashListRef: RefObject<FlashListRef<FeedEntry> | null>;
  /** Called with true when a drag begins and with false when the scroll's momentum ends. */
  onScroll: (isScrolling: boolean) => void;
  /** Called when the list has been scrolled to its top. */
  showFreshFeed: () => void;
  /** Set when the rest of the feed has failed to load. */
  onRetry?: () => void;
  /** Shows the chat's prompts even outside their experiment. */
  enableNLSearch?: boolean;
}

/** Larger alerts would leave the feed no room on a small screen. */
const MAX_FIXED_ALERTS_SCALE = 1.3;

const VIEWABILITY = { itemVisiblePercentThreshold: 20 };

/** Memoised: the home screen renders again with every keystroke in the search bar. */
export const FeedListView = memo(function FeedListView(props: FeedListViewProps) {
  const { location } = useLocation();
  const scrollsAlerts = useWindowDimensions().fontScale > MAX_FIXED_ALERTS_SCALE;
  const alerts = Platform.OS === 'android' && (
    <FeedSocialGraphAlertsHeader isAuthenticated={props.isAuthenticated} />
  );
  // Every card reads this context, so it must keep its identity.
  const retrivalContext = useMemo(() => getRetrivalContext(location), [location]);

  return (
    <EngagementRetrivalContext value={retrivalContext}>
      <EngagementInterfaceContext value={PromotedInterface.HOMEPAGE}>
        <ImpressionAreaView>
          {!scrollsAlerts && alerts}
          <List {...props} alerts={scrollsAlerts && alerts} />
        </ImpressionAreaView>
      </EngagementInterfaceContext>
    </EngagementRetrivalContext>
  );
});

function List({ alerts, ...props }: FeedListViewProps & { alerts: ReactNode }) {
  const { isAuthenticated = false, isFetching, isSecondaryLoadingVisible, enableNLSearch } = props;
  const { scrollPosition, flashListRef, onScroll, showFreshFeed, onRefresh, onRetry } = props;
  const { feedEntries, onRefreshHandler, handleViewableItemsChanged, handleTrackScrollPercentage } =
    useFeedListView(props);
  const isInChatExperiment = useExperimentEnabled(NLSEARCH_EXPERIMENT, { whenLate: atNextVisit });
  const showsChat = (enableNLSearch || isInChatExperiment) && USER_CURRENT_LOCALE.startsWith('en-US');

  const isAndroid = Platform.OS === 'android';
  const rows = isAndroid ? feedEntries.filter(({ type }) => type !== FeedEntryType.SocialGraph) : feedEntries;

  // The list reports visibility by index, and would miss a section that takes the place of another.
  useEffect(() => {
    if (rows.length > 0) flashListRef.current?.recomputeViewableItems();
  }, [rows, flashListRef]);

  const [start] = useState(() => scrollPosition.find(rows));
  const keepPosition = useEffectEvent(() => scrollPosition.keep(flashListRef.current, rows));
  // A layout effect's clean-up still finds the list.
  useLayoutEffect(() => () => keepPosition(), []);

  return (
    <ShadowFlashList
      {...start}
      testID="feed-section-list"
      flashListRef={flashListRef}
      data={rows}
      renderItem={({ item }) => <FeedRow entry={item} isAuthenticated={isAuthenticated} />}
      getItemType={rowType}
      keyExtractor={rowKey}
      extraData={isFetching}
      estimatedItemSize={360}
      drawDistance={600}
      removeClippedSubviews={!isAndroid}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={handleViewableItemsChanged}
      onScroll={event => {
        handleTrackScrollPercentage(event);
        // Not before: above the first row is the header, on which the user may just begin to scroll down.
        if (event.nativeEvent.contentOffset.y <= 0) showFreshFeed();
      }}
      onScrollBeginDrag={() => onScroll(true)}
      onMomentumScrollEnd={() => onScroll(false)}
      refreshControl={onRefresh && <RefreshControl refreshing={isFetching} onRefresh={onRefreshHandler} />}
      ListHeaderComponent={
        <>
          {alerts}
          {showsChat && <ChatEntryScreen isAuthenticated={isAuthenticated} />}
        </>
      }
      ListFooterComponent={
        onRetry ? (
          <EventsFailure onRetry={onRetry} />
        ) : (
          <FeedListFooter isVisible={isSecondaryLoadingVisible} />
        )
      }
      ListEmptyComponent={<FeedEmptyState isFetching={isFetching} onRefresh={onRefresh} />}
    />
  );
}

const rowType = (entry: FeedEntry) => entry.type;
const rowKey = (entry: FeedEntry) => entry.key;

const styles = StyleSheet.create({ content: { paddingBottom: 48 } });
