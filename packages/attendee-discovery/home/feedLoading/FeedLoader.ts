import { Logger, onSessionChange, type QVLocation, TimeoutError } from 'attendee-common';
import { feedCache } from '../../data/feed/feedCache';
import { fetchHolisticBucket } from '../../data/feed/fetchHolisticBucket';
import { Store } from '../../data/Store';
import { convertTitleToCustomCase } from '../../feed/buckets/convertTitleToCustomCase';
import type { ShownFeed } from '../../feed/list/useLazyOrganizersSection';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import type { FeedSection } from '../../feed/model/FeedSection';
import { RecommendationType } from '../../feed/model/RecommendationType';
import type { UseCasesStore } from '../../feed/useCases/UseCasesStore';
import { isSamePlace } from '../../location/model/isSamePlace';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';
import type { FeedHandlers, FeedInputs, FeedState } from './FeedState';
import { FeedTraces } from './FeedTraces';
import { type FeedLoad, fetchSections } from './fetchSections';
import { getCityBrowseSections, insertInFeedOrder } from './mergeSections';
import { refreshPeopleYouMayKnow } from './refreshPeopleYouMayKnow';

const FOR_YOU = RecommendationType.USE_CASE_FOR_YOU;
const AUTO_RETRIES = 2;
const RETRY_DELAY_MS = 2000;

/** Loads the feed of the current place, user and tab: the cache, the holistic section, the feed, city browse. */
export class FeedLoader extends Store<FeedState> {
  private readonly initialSections: FeedSection[];
  private inputs: FeedInputs | undefined;
  private readonly traces = new FeedTraces();
  /** Rises with each change of place or user; whatever was started before is dropped. */
  private origin = 0;
  /** Rises with each load. */
  private generation = 0;
  private hasFetched = false;
  private needsFetch = true;
  private needsCacheRead = true;
  /** The tab of the last fresh feed for this place and user. */
  private mergedUseCase: string | undefined;
  /** A fresh feed that waits for a pull, so that it doesn't replace the cached one under the user's finger. */
  private pendingFeed: FeedSection[] | undefined;
  private errorCount = 0;
  private retryTimer: ReturnType<typeof setTimeout> | undefined;
  private hasSentFeedLoaded = false;

  constructor(
    private readonly useCases: UseCasesStore,
    private readonly handlers: FeedHandlers,
    initialBuckets: FeedSection[] = [],
  ) {
    const buckets = prepare(initialBuckets, handlers);
    super({
      buckets,
      cached: false,
      isLoading: initialBuckets.length === 0,
      isSecondaryLoading: false,
      failure: undefined,
    });
    this.initialSections = buckets;
  }

  /** Returns the function that stops. */
  start() {
    // Not through the inputs: a response could be stored before React has rendered the change.
    const stopFollowingSession = onSessionChange(() => this.startOver());
    return () => {
      stopFollowingSession();
      this.dropRunningWork();
      // Whatever happens until the next start goes unnoticed, so that start begins anew.
      this.inputs = undefined;
    };
  }

  setInputs(inputs: FeedInputs) {
    const before = this.inputs;
    this.inputs = inputs;
    const hasNewOrigin =
      !before ||
      before.isAuthenticated !== inputs.isAuthenticated ||
      !isSamePlace(before.location, inputs.location);
    if (hasNewOrigin) this.startOver();
    if (hasNewOrigin && inputs.showsFeed) this.traces.begin(inputs.isAuthenticated);
    if (inputs.isAuthenticated !== undefined) this.traces.authKnown();
    this.loadIfDue();
  }

  setFeedData = (update: (feed: ShownFeed) => ShownFeed) => {
    const { buckets, cached } = update(this.state);
    this.update({ buckets, cached });
  };

  refresh = () => {
    trackEvent({ action: HEAP_EVENTS.PULL_TO_REFRESH, params: { screen: HEAP_SCREENS.FEED } });
    const { isLoading, isSecondaryLoading, failure } = this.state;
    if (this.pendingFeed) {
      this.show(this.pendingFeed);
    } else if (!isLoading && !isSecondaryLoading && failure !== 'retrying') {
      this.useCases.handleUnsetSeenFeeds();
      this.update({ cached: false });
      this.retry();
    }
  };

  retry = () => {
    this.errorCount = 0;
    this.fetchAgain();
  };

  refreshPeople() {
    const { origin } = this;
    return refreshPeopleYouMayKnow({
      canRefresh: () => this.inputs?.isAuthenticated === true && !this.state.isSecondaryLoading,
      updateSections: update =>
        origin === this.origin && this.update({ buckets: update(this.state.buckets) }),
    });
  }

  private startOver() {
    this.dropRunningWork();
    this.needsCacheRead = true;
    // Also before the first fetch: the store outlives the screen, and may hold another user's feeds.
    this.useCases.handleUnsetSeenFeeds();
    if (!this.hasFetched && this.state.buckets === this.initialSections) return;
    if (this.hasFetched) feedCache.clear();
    this.hasFetched = false;
    this.needsFetch = true;
    this.pendingFeed = undefined;
    this.mergedUseCase = undefined;
    this.errorCount = 0;
    this.useCases.handleSetActiveUseCase(FOR_YOU);
    this.update({
      buckets: [],
      cached: false,
      isLoading: true,
      isSecondaryLoading: false,
      failure: undefined,
    });
  }

  private dropRunningWork() {
    this.origin++;
    this.generation++;
    clearTimeout(this.retryTimer);
  }

  private loadIfDue() {
    const { location, isAuthenticated, flags, withDistances, showsFeed, mayRequest } = this.inputs ?? {};
    if (!location || isAuthenticated === undefined || !flags) return;
    if (this.needsCacheRead && flags.enableFeedCache) this.showCachedFeed(isAuthenticated, location);

    const { useCasesEnabled, activeUseCase, useCasesListChanged } = this.useCases.getState();
    const useCase = useCasesEnabled && isAuthenticated ? activeUseCase : undefined;
    const { isLoading, failure } = this.state;
    const hasNewTab = useCasesListChanged && !isLoading;
    if (!(this.needsFetch || hasNewTab) || failure === 'retrying' || !mayRequest) return;
    if (!showsFeed) return this.traces.finish();

    if (useCasesListChanged) this.handlers.onUseCaseChange();
    // The cached sections are another tab's; they must not hold this one back.
    if (useCase && useCase !== FOR_YOU) this.update({ cached: false });
    this.useCases.handleSetUseCasesListChanged(false);
    this.load(
      {
        isAuthenticated,
        location,
        useCaseType: useCase,
        withDistances: !!withDistances,
        promotedEnabled: flags.enableFeedAds,
      },
      isAuthenticated && flags.enableHolisticBucketFetch && !useCase,
    );
  }

  private async showCachedFeed(isAuthenticated: boolean, location: QVLocation) {
    this.needsCacheRead = false;
    const { origin } = this;
    const sections = await feedCache.read({ isAuthenticated, location });
    const isLate = origin !== this.origin || this.mergedUseCase || this.state.buckets.length > 0;
    if (isLate || sections.length === 0 || this.useCases.getState().activeUseCase !== FOR_YOU) return;
    const show = () =>
      this.update({ buckets: prepare(sections, this.handlers), cached: true, isLoading: false });
    this.traces.render(show, { isFromCache: true });
  }

  private async load(
    query: Omit<FeedLoad, 'getHolisticSection' | 'isCurrent' | 'onError'>,
    withHolistic: boolean,
  ) {
    const generation = ++this.generation;
    let holistic: FeedSection | undefined;
    let outcome: 'merged' | 'failed' | undefined;
    const request: FeedLoad = {
      ...query,
      getHolisticSection: () => holistic,
      isCurrent: () => generation === this.generation,
      onError: error => {
        outcome = 'failed';
        if (request.isCurrent()) this.handleError(error);
      },
    };
    this.hasFetched = true;
    this.needsFetch = false;
    this.update({ isLoading: !this.state.cached, isSecondaryLoading: true, failure: undefined });

    if (withHolistic) {
      fetchHolisticBucket(query.location, query.withDistances).then(
        section => {
          if (!section || outcome === 'merged' || !request.isCurrent()) return;
          holistic = section;
          this.traces.render(() => this.show(prepare([section], this.handlers)));
        },
        error => Logger.log('[HomeScreen] Holistic section failed', error),
      );
    }

    const { feedSections, cityBrowsePromise } = await fetchSections(request, this.useCases);
    if (outcome === 'failed' || !request.isCurrent()) return;
    outcome = 'merged';
    this.merge(feedSections, request);
    cityBrowsePromise
      ?.then(buckets => this.injectCityBrowse(buckets, request))
      .catch(error => Logger.log('[HomeScreen] City browse injection failed', error));
    // A tab may have been chosen meanwhile.
    this.loadIfDue();
  }

  private merge(fetched: FeedSection[], request: FeedLoad) {
    const sections = prepare(fetched, this.handlers);
    this.errorCount = 0;
    this.mergedUseCase = request.useCaseType ?? FOR_YOU;
    this.traces.render(() => {
      if (this.state.cached) this.pendingFeed = sections;
      else this.show(sections);
      this.update({ isSecondaryLoading: false });
    });
    // The next start opens on "For You".
    if (this.mergedUseCase === FOR_YOU) feedCache.write(request, sections);
    if (this.hasSentFeedLoaded) return;
    this.hasSentFeedLoaded = true;
    trackEvent({ action: HEAP_EVENTS.FEED_LOADED, params: { screen: HEAP_SCREENS.FEED } });
  }

  private injectCityBrowse(buckets: FeedBucket[], request: FeedLoad) {
    if (buckets.length === 0 || !request.isCurrent()) return;
    const sections = prepare(getCityBrowseSections(buckets, request), this.handlers);
    this.update({ buckets: insertInFeedOrder(this.state.buckets, sections), cached: false });
  }

  private handleError(error: unknown) {
    // Behind a feed that shows, nobody minds the wait for further attempts.
    const hasWaitedLongEnough = error instanceof TimeoutError && this.state.buckets.length === 0;
    const isFinal = ++this.errorCount > AUTO_RETRIES || hasWaitedLongEnough;
    this.traces.abandon();
    this.useCases.handleSetActiveUseCase(FOR_YOU);
    this.useCases.handleSetUseCasesListChanged(false);
    if (this.mergedUseCase && this.mergedUseCase !== FOR_YOU) this.update({ buckets: [] });
    this.update({ isLoading: false, isSecondaryLoading: false, failure: isFinal ? 'final' : 'retrying' });
    if (!isFinal) {
      this.retryTimer = setTimeout(() => {
        console.log(`[HomeScreen] Auto-retrying (attempt ${this.errorCount}/${AUTO_RETRIES})`);
        this.fetchAgain();
      }, RETRY_DELAY_MS);
    } else if (this.inputs?.showsFeed) {
      this.handlers.openErrorScreen(this.retry);
    } else {
      // No error screen over results that work. The retry waits until the feed shows again.
      this.retry();
    }
  }

  private fetchAgain() {
    clearTimeout(this.retryTimer);
    this.needsFetch = true;
    this.update({ failure: undefined, isLoading: !this.state.cached });
    this.loadIfDue();
  }

  private show(buckets: FeedSection[]) {
    this.pendingFeed = undefined;
    this.update({ buckets, cached: false, isLoading: false });
  }
}

const prepare = (sections: readonly FeedSection[], { didTapSeeAllButton }: FeedHandlers): FeedSection[] =>
  sections.map(section => ({ ...convertTitleToCustomCase(section), didTapSeeAllButton }));
