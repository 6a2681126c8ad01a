/*
 * Decides what the home tab shows, a skeleton, a failure, the search results or the feed, and
 * connects the hooks that load and track it. The place, the set-up and the home state are read
 * first, and the feed loader gets their values, so a change in one of them reaches the loader with
 * the next render. `renderContent` then picks one view from all of these. The feed and the results
 * report what was seen to one `ViewingTracker`, and scrolling to the top and the test for the top
 * share one list ref. `HomeEffects` gets callbacks for what happens on a return.
 */
import {
  color,
  type FlashListRef,
  ImpressionCoverContext,
  isAtTop,
  useDiscoverTabTapEffect,
  useEventBookmarks,
  useExperimentEnabled,
  useStableCallback,
} from 'attendee-common';
import { useRef, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DISTANCE_SORT_WITH_LABELS_EXPERIMENT } from '../config/experiments';
import type { FeedEntry } from '../feed/list/FeedEntry';
import { FeedListView } from '../feed/list/FeedListView';
import type { FeedSection } from '../feed/model/FeedSection';
import { FeedSocialGraphAlertsHeader } from '../feed/sections/FeedSocialGraphEntryRenderer';
import { useUseCases, useUseCasesEnabled, useUseCasesStore } from '../feed/useCases/UseCasesProvider';
import { UseCasesSection } from '../feed/useCases/UseCasesSection';
import { useAppStateChange } from '../location/bootstrap/useAppStateChange';
import { useStartLocation } from '../location/bootstrap/useStartLocation';
import { useLocation } from '../location/LocationProvider';
import { ReminderSheets } from '../reminders/ReminderSheets';
import { SearchBarComponentRenderer } from '../search/overlay/SearchBarComponentRenderer';
import { SearchResultsRenderer } from '../search/results/SearchResultsRenderer';
import { EventsFailure } from '../sharedViews/EventsFailure';
import { FeedLoadingState } from '../sharedViews/loading/FeedLoadingState';
import { useFeedLoader } from './feedLoading/useFeedLoader';
import { HomeEffects } from './HomeEffects';
import { HomeScreenState } from './HomeScreenState';
import { useScrollHandler } from './tracking/useScrollHandler';
import { ViewingTracker } from './tracking/ViewingTracker';
import { useHomeScreenState } from './useHomeScreenState';
import { useHomeSetup } from './useHomeSetup';
import { useRefreshFailureToast } from './useRefreshFailureToast';

interface Props {
  initialAuthenticatedState?: boolean;
  initialBuckets?: FeedSection[];
}

/** The tab's main screen: the search bar over the feed or the search results, and the reminder sheets. */
export function HomeScreen({ initialAuthenticatedState, initialBuckets }: Props) {
  const appState = useAppStateChange();
  const { linkLookup, retryLink, checkWithoutLink } = useStartLocation();
  const { location, initialLocationChecked, separateLocationEnabled } = useLocation();
  const setup = useHomeSetup(initialAuthenticatedState);
  const { flags } = setup;
  // An unknown sign-in counts as signed out for the views. Where the difference matters, as in the
  // loader and in `isReady`, `setup.isAuthenticated` is used, which is undefined until the check
  // is done.
  const isAuthenticated = setup.isAuthenticated === true;
  const withDistances = useExperimentEnabled(DISTANCE_SORT_WITH_LABELS_EXPERIMENT);
  const [isSearchBarActive, setSearchBarActive] = useState(false);
  // The same fact as `isSearchBarActive`, but in a ref. The context below passes on the ref
  // itself, whose identity doesn't change, so its readers aren't rendered again when the search
  // opens.
  const isContentCovered = useRef(false);
  const useCasesStore = useUseCasesStore();
  const areUseCasesEnabled = useUseCasesEnabled();
  // In state with an initializer, so that one tracker lives as long as the screen and what it has
  // counted survives each render.
  const [viewing] = useState(() => new ViewingTracker(useCasesStore));

  const listRef = useRef<FlashListRef<FeedEntry>>(null);
  const isFeedAtTop = () => isAtTop(listRef.current);
  // Without animation, or with an empty list, it jumps to offset 0. The ref is null while no feed
  // is mounted, and the call then does nothing.
  function scrollToTop(animated: boolean) {
    const list = listRef.current;
    // An animation to an offset stops at the first row that isn't as high as guessed. The header is above the first row.
    if (animated && list?.props.data?.length)
      list.scrollToIndex({ index: 0, animated, viewOffset: -list.getFirstItemOffset() });
    else list?.scrollToOffset({ offset: 0, animated });
  }
  const { screenState, didTapInitiateSearchButton, didTapResetSearchButton, didTapSeeAllButton } =
    useHomeScreenState(viewing, () => scrollToTop(true), linkLookup === 'failed', checkWithoutLink);
  const showsFeed = screenState === HomeScreenState.feed;

  // One toast for each kind of content, each told when its own is covered: by the open search bar,
  // or by the other kind. A feed refresh that fails behind the results thus stays unmentioned.
  const showFeedRefreshFailure = useRefreshFailureToast(isSearchBarActive || !showsFeed);
  const showResultsRefreshFailure = useRefreshFailureToast(isSearchBarActive || showsFeed);
  // Android may request in any app state, other platforms only while the app is active. The first
  // sections can come from `initialBuckets`.
  const feed = useFeedLoader(
    {
      location,
      isAuthenticated: setup.isAuthenticated,
      flags,
      withDistances,
      showsFeed,
      mayRequest: appState === 'active' || Platform.OS === 'android',
    },
    {
      didTapSeeAllButton,
      // Another tab is another feed, so the share seen of the previous one must not be carried
      // over.
      onUseCaseChange: () => viewing.setFeedPercentageViewed(0),
      isAtTop: isFeedAtTop,
      onRefreshFailed: showFeedRefreshFailure,
    },
    initialBuckets,
  );
  const hearts = useEventBookmarks();
  // A pull also reads the saved events again, since they can have changed outside of the app. The
  // callback keeps its identity between renders.
  const refresh = useStableCallback(() => {
    hearts.refresh();
    feed.refresh();
  });
  const onScroll = useScrollHandler({ viewing, showsFeed, isAuthenticated });

  // Outside of `renderContent`, where it would be drawn again whenever the screen renders.
  const skeleton = (
    <>
      {/* Above the skeleton as above the feed, or an alert would push the feed down as soon as it shows. */}
      {showsFeed && <FeedSocialGraphAlertsHeader isAuthenticated={isAuthenticated} isLoading />}
      <FeedLoadingState screenState={screenState} />
    </>
  );

  // The ref is set at once, while the state takes effect only with the next render.
  function handleSearchBarActiveChange(isActive: boolean) {
    isContentCovered.current = isActive;
    setSearchBarActive(isActive);
  }

  // The order of the checks matters. The lookup of a link comes first, since without its place
  // nothing can be loaded. The results come before the checks on the feed, so that a feed that
  // fails or loads can't hide them.
  function renderContent() {
    if (linkLookup === 'failed') return <EventsFailure onRetry={retryLink} />;
    if (linkLookup === 'pending') return skeleton;
    // Needs a place, a finished first location check and a known sign-in, be it signed in or out.
    const isReady = location && initialLocationChecked && setup.isAuthenticated !== undefined;
    if (isReady && !showsFeed) {
      return (
        <SearchResultsRenderer
          isAuthenticated={isAuthenticated}
          onViewableEventsChanged={viewing.onViewableEventsChanged}
          onScroll={onScroll}
          onRefreshFailed={showResultsRefreshFailure}
          shouldCalculateDistance={withDistances}
        />
      );
    }
    // Stands before the check of `isReady`: a set-up that fails can leave the sign-in unknown, and
    // the skeleton would then hide the failure and its retry button.
    if (setup.hasFailed) return <FeedFailure isAuthenticated={isAuthenticated} onRetry={setup.retry} />;
    if (!isReady || feed.isLoading) return skeleton;
    // A failure takes the feed's place only if there are no sections at all. Otherwise they stay,
    // and the list gets `onRetry` to offer the retry itself.
    if (feed.hasFailed && feed.buckets.length === 0)
      return <FeedFailure isAuthenticated={isAuthenticated} onRetry={feed.retry} />;
    // The key makes each tab a list of its own, so that no row state or offset passes from one tab
    // to the next. `scrollPosition` hands over the position instead.
    return (
      <FeedListView
        key={feed.tab}
        scrollPosition={feed.scrollPosition}
        feedData={feed.buckets}
        isFetching={feed.isRefreshing}
        isAuthenticated={isAuthenticated}
        isSecondaryLoadingVisible={feed.isSecondaryLoading}
        setFeedPercentageViewed={viewing.setFeedPercentageViewed}
        flashListRef={listRef}
        onScroll={onScroll}
        setFeedData={feed.setFeedData}
        showFreshFeed={feed.showFreshFeed}
        onRetry={feed.hasFailed ? feed.retry : undefined}
        onRefresh={flags?.enableFeedPullToRefresh ? refresh : undefined}
        shouldCalculateDistance={withDistances}
        enableNLSearch={flags?.enableNLSearch}
      />
    );
  }

  // The search bar is drawn before the content in each state, so a search can be started while the
  // feed loads or has failed. `findPlace` is withheld as long as `linkLookup` has a value, and
  // `refreshPeople` for signed-out users and while the second part of the feed loads.
  return (
    <SafeAreaView edges={['top', 'bottom']} style={styles.screen}>
      <View style={styles.screen}>
        <SearchBarComponentRenderer
          isActiveSearch={!showsFeed}
          didTapInitiateSearchButton={didTapInitiateSearchButton}
          didTapResetSearchButton={didTapResetSearchButton}
          initialLocationChecked={initialLocationChecked}
          isAuthenticated={isAuthenticated}
          topOffset={0}
          separateLocationEnabled={separateLocationEnabled}
          onSearchBarActiveChange={handleSearchBarActiveChange}
        />
        <View
          aria-hidden={isSearchBarActive}
          style={[styles.content, separateLocationEnabled && styles.belowLocationButton]}
        >
          {areUseCasesEnabled && isAuthenticated && showsFeed && !isSearchBarActive && (
            <UseCaseTabs isCompact={separateLocationEnabled} onScrollReset={() => scrollToTop(false)} />
          )}
          <ImpressionCoverContext value={isContentCovered}>{renderContent()}</ImpressionCoverContext>
        </View>
      </View>
      <ReminderSheets isSearching={isSearchBarActive} />
      <HomeEffects
        showsFeed={showsFeed}
        isAtTop={isFeedAtTop}
        isAuthenticated={setup.isAuthenticated}
        findPlace={linkLookup ? undefined : checkWithoutLink}
        refreshFeed={feed.refreshIfOutdated}
        refreshPeople={isAuthenticated && !feed.isSecondaryLoading ? feed.refreshPeople : undefined}
      />
    </SafeAreaView>
  );
}

/**
 * Serves a failed set-up and a failed feed alike; the caller passes the matching retry. A tap on
 * the tab does the same as the button, and the friends' alerts stay above the message.
 */
function FeedFailure({ isAuthenticated, onRetry }: { isAuthenticated: boolean; onRetry(): void }) {
  // There is no feed that the tap could scroll to its top.
  useDiscoverTabTapEffect(useStableCallback(onRetry));
  return (
    <ScrollView contentContainerStyle={styles.failure}>
      <FeedSocialGraphAlertsHeader isAuthenticated={isAuthenticated} />
      <EventsFailure onRetry={onRetry} />
    </ScrollView>
  );
}

function UseCaseTabs({ isCompact, onScrollReset }: { isCompact: boolean; onScrollReset(): void }) {
  const tabs = useUseCases();
  // With no use cases the wrapper is left out too, or its fixed height would leave a gap above the
  // feed.
  if (tabs.activeUseCasesList.length === 0) return null;
  return (
    <View style={isCompact ? styles.compactTabs : styles.tabs}>
      <UseCasesSection
        useCases={tabs.activeUseCasesList}
        activeUseCase={tabs.activeUseCase}
        setActiveUseCase={tabs.handleSetActiveUseCase}
        useCasesEnabled
        useCaseVariantId={tabs.useCaseVariantId}
        onScrollReset={onScrollReset}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  // The margins are the room for the search bar, which floats over the content.
  content: { flex: 1, marginTop: 90 },
  belowLocationButton: { marginTop: 120 },
  // Large type, the tabs and an alert can leave too little room for the button.
  failure: { flexGrow: 1 },
  tabs: { height: 72 },
  compactTabs: { height: 68 },
});
