import { Logger, onSessionChange, type QVLocation, TimeoutError } from 'attendee-common';
import { feedCache } from '../../data/feed/feedCache';
import type { FeedData } from '../../data/feed/fetchFeedData';
import { fetchHolisticBucket } from '../../data/feed/fetchHolisticBucket';
import { Store } from '../../data/Store';
import { convertTitleToCustomCase } from '../../feed/buckets/convertTitleToCustomCase';
import type { ShownFeed } from '../../feed/list/useLazyOrganizersSection';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import type { FeedSection } from '../../feed/model/FeedSection';
import { RecommendationType } from '../../feed/model/RecommendationType';
import type { UseCasesStore } from '../../feed/useCases/UseCasesStore';
import { atNextVisit, beginVisit } from '../../feed/visits/nextVisit';
import { ScrollPosition } from '../../feed/visits/ScrollPosition';
import { isSamePlace } from '../../location/model/isSamePlace';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';
import type { FeedHandlers, FeedInputs } from './FeedInputs';
import { type FeedState, isWholeFeed, newFeedState, tabOf } from './FeedState';
import { FeedTraces } from './FeedTraces';
import { type FeedLoad, fetchSections } from './fetchSections';
import { getCityBrowseSections, insertInFeedOrder } from './mergeSections';
import { refreshPeopleYouMayKnow } from './refreshPeopleYouMayKnow';

const FOR_YOU = RecommendationType.USE_CASE_FOR_YOU;
const AUTO_RETRIES = 2;
const RETRY_DELAY_MS = 2000;

/** Loads the feed of the current place, user and tab: the cache, the holistic section, the feed, city browse. */
export class FeedLoader extends Store<FeedState> {
  private readonly initialBuckets = this.state.buckets;
  private readonly traces = new FeedTraces();
  private inputs: FeedInputs | undefined;
  private hasSentFeedLoaded = false;

  constructor(
    private readonly useCases: UseCasesStore,
    private readonly handlers: FeedHandlers,
    initialBuckets: FeedSection[] = [],
  ) {
    super(newFeedState(prepare(initialBuckets, handlers)));
  }

  /** Returns the function that stops. */
  start() {
    // Not through the inputs: a response could be stored before React has rendered the change.
    const stopFollowingSession = onSessionChange(() => this.startOver());
    return () => {
      stopFollowingSession();
      // Whatever happens until the next start goes unnoticed, so that start begins anew.
      this.inputs = undefined;
      this.setState(newFeedState(this.initialBuckets));
    };
  }

  setInputs(inputs: FeedInputs) {
    const before = this.inputs;
    this.inputs = inputs;
    const isOtherFeed =
      before?.isAuthenticated !== inputs.isAuthenticated || !isSamePlace(before?.location, inputs.location);
    if (!before || isOtherFeed) {
      this.startOver();
      if (inputs.showsFeed) this.traces.begin(inputs.isAuthenticated);
    }
    if (inputs.isAuthenticated !== undefined) this.traces.authKnown();
    this.loadIfDue();
  }

  setFeedData = (update: (feed: ShownFeed) => ShownFeed) => {
    const { buckets, cached } = update(this.state);
    this.update({ buckets, cached });
  };

  refresh = () => {
    trackEvent({ action: HEAP_EVENTS.PULL_TO_REFRESH, params: { screen: HEAP_SCREENS.FEED } });
    const { freshFeed, status } = this.state;
    beginVisit();
    if (freshFeed) {
      this.show(freshFeed);
    } else if (status === 'loaded') {
      this.useCases.handleOutdateFeeds();
      this.load('refreshing');
    } else if (status === 'failed') {
      this.retry();
    }
  };

  /** For the user who comes back. The feed stays until the whole new one is there, and for good if that fails. */
  refreshIfOutdated = async (): Promise<void> => {
    const { status, load } = this.state;
    const isOutdated = status === 'loaded' && this.useCases.isFeedOutdated(tabOf(load));
    // A tab that was chosen just before the user left comes first.
    if (isOutdated && !this.isLoadDue()) await this.load('loaded');
    if (status === 'failed') this.retry();
  };

  /** Call it when the list has been scrolled to its top. */
  showFreshFeed = () => {
    const { freshFeed, buckets } = this.state;
    const isBeingRead = isWholeFeed(buckets) && !this.handlers.isAtTop();
    if (freshFeed && !isBeingRead) this.show(freshFeed);
  };

  retry = () => {
    if (this.state.status === 'loading') return;
    this.update({ status: 'due', failures: 0 });
    this.loadIfDue();
  };

  refreshPeople = () => {
    const { id } = this.state;
    return refreshPeopleYouMayKnow({
      canRefresh: () => this.inputs?.isAuthenticated === true && this.state.status === 'loaded',
      updateSections: update => {
        if (id !== this.state.id) return;
        const { buckets, freshFeed } = this.state;
        this.update({ buckets: update(buckets), freshFeed: freshFeed && update(freshFeed) });
        // Another tab may have been chosen meanwhile.
        this.useCases.handleSetSeenFeeds(FOR_YOU, update(this.useCases.getSeenFeed(FOR_YOU)));
      },
    });
  };

  private startOver() {
    // Also before the first load: the store outlives the screen, and may hold another user's feeds.
    this.useCases.handleUnsetSeenFeeds();
    const { load, hasReadCache } = this.state;
    // Nothing has been loaded yet, so nothing has to go.
    if (!load && !hasReadCache) return;
    if (load) feedCache.clear();
    this.useCases.handleSetActiveUseCase(FOR_YOU);
    this.setState(newFeedState(load ? [] : this.initialBuckets));
  }

  private loadIfDue() {
    const { location, isAuthenticated, flags, showsFeed, mayRequest } = this.inputs ?? {};
    if (!location || isAuthenticated === undefined || !flags) return;
    if (flags.enableFeedCache && !this.state.hasReadCache) this.showCachedFeed(isAuthenticated, location);
    if (!mayRequest) return;
    if (!this.isLoadDue()) return this.forgetTapOnSameTab();
    if (!showsFeed) return this.traces.finish();

    if (this.useCases.getState().useCasesListChanged) this.handlers.onUseCaseChange();
    this.useCases.handleSetUseCasesListChanged(false);
    this.load();
  }

  /** Otherwise it would count as a retry if the load under way fails. */
  private forgetTapOnSameTab() {
    const { useCasesListChanged: isTabChosen, activeUseCase } = this.useCases.getState();
    if (isTabChosen && activeUseCase === tabOf(this.state.load))
      this.useCases.handleSetUseCasesListChanged(false);
  }

  private isLoadDue(): boolean {
    const { status, load, buckets } = this.state;
    const { useCasesListChanged: isTabChosen, activeUseCase } = this.useCases.getState();
    const isNewTab = isTabChosen && activeUseCase !== tabOf(load);
    switch (status) {
      case 'due':
        return true;
      case 'loading':
        // The first load fetches the other tabs as well, so a choice that is made before its end waits for it.
        return isNewTab && (buckets.length > 0 || this.useCases.getSeenFeed(activeUseCase).length > 0);
      case 'loaded':
      case 'refreshing':
      case 'retrying':
        return isNewTab;
      case 'failed':
        return isTabChosen;
    }
  }

  private async showCachedFeed(isAuthenticated: boolean, location: QVLocation) {
    const { id } = this.state;
    this.update({ hasReadCache: true });
    const sections = await feedCache.read({ isAuthenticated, location });
    const { id: currentId, status, buckets } = this.state;
    const isLate = id !== currentId || status === 'loaded' || buckets.length > 0;
    if (isLate || sections.length === 0 || this.useCases.getState().activeUseCase !== FOR_YOU) return;
    const show = () => this.update({ buckets: prepare(sections, this.handlers), cached: true });
    this.traces.render(show, { isFromCache: true });
  }

  /** Behind a feed that has loaded, this one runs unseen, or under the spinner of a pull. */
  private async load(status: 'loading' | 'loaded' | 'refreshing' = 'loading') {
    const { location, isAuthenticated, flags, withDistances } = this.inputs ?? {};
    if (!location || isAuthenticated === undefined || !flags) return;
    const { useCasesEnabled, activeUseCase } = this.useCases.getState();
    const isRefresh = status !== 'loading';
    let holistic: FeedSection | undefined;
    const load: FeedLoad = {
      isAuthenticated,
      location,
      useCaseType: useCasesEnabled && isAuthenticated ? activeUseCase : undefined,
      withDistances: !!withDistances,
      promotedEnabled: flags.enableFeedAds,
      isRefresh,
      getHolisticSection: () => holistic,
      isCurrent: () => load === this.state.load,
    };
    if (tabOf(load) !== tabOf(this.state.load)) this.leaveTab();
    this.update({ load, status });

    if (isAuthenticated && flags.enableHolisticBucketFetch && !load.useCaseType) {
      fetchHolisticBucket(load.location, load.withDistances).then(
        section => {
          if (!section || !load.isCurrent()) return;
          holistic = section;
          const { status, cached, buckets } = this.state;
          const isPreview = status === 'loading' && (cached || !isWholeFeed(buckets));
          // The cached feed stays around it until the whole new one is there, and for good if that fails.
          if (isPreview) this.traces.render(() => this.show(insertInFeedOrder([section], buckets)));
        },
        error => Logger.log('[HomeScreen] Holistic section failed', error),
      );
    }

    try {
      const feed = await fetchSections(load, this.useCases);
      if (isRefresh) await feed.cityBrowsePromise;
      if (load.isCurrent()) this.receiveFeed(feed, load);
    } catch (error) {
      if (load.isCurrent()) this.handleError(error, load);
    }
  }

  /** The tab keeps what has been added to its feed since it was fetched. */
  private leaveTab() {
    const { load, status, freshFeed, buckets, cached } = this.state;
    const tab = tabOf(load);
    const hasLoaded = status === 'loaded' || status === 'refreshing';
    const isOnlyOne = cached && this.useCases.getSeenFeed(tab).length === 0;
    if (hasLoaded || isOnlyOne) this.useCases.handleSetSeenFeeds(tab, freshFeed ?? buckets);
    this.update({
      buckets: [],
      cached: false,
      freshFeed: undefined,
      scrollPosition: new ScrollPosition(),
      failures: 0,
    });
  }

  private receiveFeed({ feedSections, cityBrowsePromise }: FeedData, load: FeedLoad) {
    const sections = prepare(feedSections, this.handlers);
    const { cached } = this.state;
    this.traces.render(() => {
      this.update({ freshFeed: sections, status: 'loaded', failures: 0 });
      // The user has only just begun to read a cached feed.
      if (cached && !load.isRefresh) atNextVisit(this.showFreshFeed);
      else this.showFreshFeed();
    });
    // The next start opens on "For You".
    if (tabOf(load) === FOR_YOU) feedCache.write(load, sections);
    cityBrowsePromise
      ?.then(buckets => this.addCityBrowse(buckets, load))
      .catch(error => Logger.log('[HomeScreen] City browse injection failed', error));
    if (!this.hasSentFeedLoaded) {
      this.hasSentFeedLoaded = true;
      trackEvent({ action: HEAP_EVENTS.FEED_LOADED, params: { screen: HEAP_SCREENS.FEED } });
    }
    // A tab may have been chosen meanwhile.
    this.loadIfDue();
    // The tab's feed may have come from memory, and be out of date by now.
    this.refreshIfOutdated();
  }

  private addCityBrowse(cityBuckets: FeedBucket[], load: FeedLoad) {
    if (cityBuckets.length === 0 || !load.isCurrent()) return;
    const sections = prepare(getCityBrowseSections(cityBuckets, load), this.handlers);
    const { buckets, freshFeed } = this.state;
    if (freshFeed) this.update({ freshFeed: insertInFeedOrder(freshFeed, sections) });
    // The feed that still shows during a refresh has city-browse sections of its own.
    if (!freshFeed || !load.isRefresh)
      this.update({ buckets: insertInFeedOrder(buckets, sections), cached: false });
  }

  private handleError(error: unknown, load: FeedLoad) {
    Logger.log('[HomeScreen] Fetching the feed failed', error);
    if (!load.isRefresh) this.traces.abandon();
    const failures = this.state.failures + 1;
    // Behind a whole feed, nobody minds the wait for further attempts.
    const hasWaitedLongEnough = error instanceof TimeoutError && !isWholeFeed(this.state.buckets);
    if (!load.isRefresh && failures <= AUTO_RETRIES && !hasWaitedLongEnough) {
      this.update({ status: 'retrying', failures });
      setTimeout(() => this.retryAutomatically(load), RETRY_DELAY_MS);
    } else if (load.isRefresh || isWholeFeed(this.state.buckets)) {
      this.update({ status: 'loaded', failures: 0 });
      this.handlers.onRefreshFailed();
    } else {
      this.update({ status: 'failed' });
    }
    // A tab may have been chosen meanwhile.
    this.loadIfDue();
  }

  private retryAutomatically(failed: FeedLoad) {
    const { status, failures } = this.state;
    if (!failed.isCurrent() || status !== 'retrying') return;
    console.log(`[HomeScreen] Auto-retrying (attempt ${failures}/${AUTO_RETRIES})`);
    this.update({ status: 'due' });
    this.loadIfDue();
  }

  private show(buckets: FeedSection[]) {
    this.update({ buckets, cached: false, freshFeed: undefined });
  }
}

const prepare = (sections: readonly FeedSection[], { didTapSeeAllButton }: FeedHandlers): FeedSection[] =>
  sections.map(section => ({ ...convertTitleToCustomCase(section), didTapSeeAllButton }));
