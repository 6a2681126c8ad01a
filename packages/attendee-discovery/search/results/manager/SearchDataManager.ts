import { isOutdated, Logger, type QVLocation } from 'attendee-common';
import { fetchExpandedEventDetails } from '../../../data/destinationSearch/fetchExpandedEventDetails';
import { withExpandedDetails } from '../../../data/destinationSearch/withExpandedDetails';
import { getSearchQueriesFromStorage } from '../../../data/recents/recentSearches';
import { Store } from '../../../data/Store';
import type { DestinationEvent } from '../../../events/model/DestinationEvent';
import type { DiscoveryEvent } from '../../../events/model/DiscoveryEvent';
import { mapEvent } from '../../../events/model/mapEvent';
import type { EventSearchState } from '../../state/EventSearchState';
import type { SearchContextValue } from '../../state/SearchProvider';
import { fetchInitialSearchResults } from './fetchSearchPage';
import {
  INITIAL_RESULTS_STATE,
  type LoadedPage,
  SearchPhase,
  type SearchResultsState,
} from './SearchResultsState';
import { stopRenderingTrace, TotalLoadTrace, tracePageRequest } from './searchTraces';

export interface SearchInputs
  extends Pick<
    SearchContextValue,
    'setEventSearchState' | 'setDynamicCategories' | 'setDynamicSubcategories' | 'retryFailedLists'
  > {
  hiddenIds: readonly string[];
  shouldCalculateDistance: boolean;
  location?: QVLocation;
  /** False once the user has scrolled down the results. */
  isAtTop(): boolean;
  /** The results that show are still the old ones. */
  onRefreshFailed?: () => void;
}

/** Loads the pages of a search. The first is shown without its details, which are filled in afterwards. */
export class SearchDataManager extends Store<SearchResultsState> {
  private criteria?: EventSearchState;
  /** Aborted when a search starts or stops, so that no response of an earlier one has any effect. */
  private requests = new AbortController();
  private firstPage: readonly DestinationEvent[] = [];
  private readonly totalLoadTrace = new TotalLoadTrace();

  constructor(private readonly currentInputs: () => SearchInputs) {
    super(INITIAL_RESULTS_STATE);
  }

  setCriteria(criteria: EventSearchState) {
    const before = this.criteria;
    this.criteria = criteria;
    const hasFailed = this.state.hasPageFailed && this.state.page === 0;
    if (before && !hasFailed && isSameSearch(before, criteria)) return;

    this.dropRequests();
    this.setState(INITIAL_RESULTS_STATE);
    this.shareContinuation('');
    this.totalLoadTrace.startFor(criteria.q);
    this.fetchSearchData();
  }

  /** Until the next criteria, nothing is fetched, and nothing that is under way has any effect. */
  stop() {
    this.dropRequests();
    this.criteria = undefined;
    this.totalLoadTrace.abandon();
  }

  removeHiddenEvents(hiddenIds: readonly string[]) {
    this.setState(filterHiddenEvents(hiddenIds, this.state));
  }

  /** Fetches the next page, unless one is loading or the last has been shown. */
  fetchSearchData = async (): Promise<void> => {
    const { criteria } = this;
    const { signal } = this.requests;
    const { loading, page, continuation } = this.state;
    if (!criteria || loading || (page > 0 && !continuation)) return;

    const trace = tracePageRequest(page === 0);
    this.update({ loading: true, hasPageFailed: false });
    try {
      // The token comes from here: the one in the criteria may still be that of the previous search.
      const response = await this.requestPage({ ...criteria, continuation: continuation ?? '' }, page);
      trace.responded();
      if (signal.aborted) return trace.overtaken();
      this.addPage(response);
      trace.shown();
      if (page > 0) return;
      this.firstPage = response.results;
      this.fetchExpandedSearchData();
    } catch (error) {
      if (signal.aborted) return;
      Logger.log('Error fetching search results:', error);
      trace.failed();
      if (page === 0) this.totalLoadTrace.abandon();
      this.update({ loading: false, hasFetchedData: true, hasPageFailed: true });
    }
  };

  /** For the user who comes back. The results stay until the whole new page is there, and for good if that fails. */
  refreshIfOutdated = async (): Promise<void> => {
    const { criteria } = this;
    const { signal } = this.requests;
    const { loadedAt } = this.state;
    if (!criteria || loadedAt === undefined || !isOutdated(loadedAt)) return;
    try {
      const page = await this.requestPage({ ...criteria, continuation: '' }, 0);
      const details = await fetchExpandedEventDetails(page.results.map(event => event.eid));
      if (signal.aborted) return;
      const freshPage = { ...page, results: withExpandedDetails(page.results, details) };
      this.update({ loadedAt: Date.now(), freshPage });
      this.showFreshPage();
    } catch (error) {
      Logger.log('Error refreshing search results:', error);
      if (!signal.aborted) this.currentInputs().onRefreshFailed?.();
    }
  };

  /** Call it whenever the list has scrolled. */
  showFreshPage = () => {
    const { freshPage, loadedAt } = this.state;
    if (!freshPage || !this.currentInputs().isAtTop()) return;
    // A further page of the old list may be under way.
    this.dropRequests();
    this.setState({ ...INITIAL_RESULTS_STATE, loadedAt });
    this.addPage(freshPage);
    this.update({ searchPhase: SearchPhase.EXPANDED_COMPLETE });
  };

  /**
   * Fills in the first page's details. Pages that were added meanwhile stay, and hidden ads stay away. Call it again
   * after a failure.
   */
  fetchExpandedSearchData = async (): Promise<void> => {
    const events = this.firstPage;
    if (events.length === 0) return;
    const { signal } = this.requests;
    this.update({ searchPhase: SearchPhase.EXPANDED_LOADING, expandedDetailsError: false });
    try {
      const ids = events.map(event => event.eid);
      Logger.log('Expanded Details - Requesting event IDs:', ids);
      const details = await fetchExpandedEventDetails(ids);
      Logger.log('Expanded Details - Received expanded events:', details.length);
      if (signal.aborted) return;

      const expanded = new Map(
        mapEvents(withExpandedDetails(events, details)).map(event => [listingKey(event), event]),
      );
      stopRenderingTrace();
      this.update({
        currentEvents: this.state.currentEvents.map(event => expanded.get(listingKey(event)) ?? event),
        searchPhase: SearchPhase.EXPANDED_COMPLETE,
      });
      this.totalLoadTrace.stop();
    } catch (error) {
      Logger.log('Error fetching expanded event details:', error);
      if (signal.aborted) return;
      this.update({ searchPhase: SearchPhase.ERROR, expandedDetailsError: true });
    }
  };

  private dropRequests() {
    this.requests.abort();
    this.requests = new AbortController();
  }

  private async requestPage(criteria: EventSearchState, page: number): Promise<LoadedPage> {
    const { signal } = this.requests;
    const { location, shouldCalculateDistance } = this.currentInputs();
    const disableAds = Boolean(criteria.places_or?.length);
    const recentSearches = await getSearchQueriesFromStorage();
    const request = { criteria, page, recentSearches, location, shouldCalculateDistance, disableAds, signal };
    return { ...(await fetchInitialSearchResults(request)), disableAds };
  }

  private addPage({ results, bucket, pagination, disableAds, categories, subcategories }: LoadedPage) {
    const inputs = this.currentInputs();
    const { currentEvents, promotedBucket, page } = this.state;
    this.setState(
      filterHiddenEvents(inputs.hiddenIds, {
        ...this.state,
        currentEvents: [...currentEvents, ...mapEvents(results)],
        promotedBucket: bucket ? mapEvents(bucket) : promotedBucket,
        continuation: pagination.continuation,
        loading: false,
        hasFetchedData: true,
        page: page + 1,
        disableAds,
        searchPhase: SearchPhase.INITIAL_COMPLETE,
        loadedAt: this.state.loadedAt ?? Date.now(),
      }),
    );
    if (pagination.continuation) this.shareContinuation(pagination.continuation);
    inputs.retryFailedLists();
    if (categories.length > 0) inputs.setDynamicCategories(categories);
    if (subcategories.length > 0) inputs.setDynamicSubcategories(subcategories);
  }

  private shareContinuation(continuation: string) {
    this.currentInputs().setEventSearchState(criteria =>
      criteria.continuation === continuation ? criteria : { ...criteria, continuation },
    );
  }
}

/** Only the token of the next page differs, if anything. A new value in any other criterion starts the search over. */
function isSameSearch(before: EventSearchState, now: EventSearchState) {
  const { continuation: _, ...criteria } = { ...before, ...now };
  return (Object.keys(criteria) as (keyof typeof criteria)[]).every(field => before[field] === now[field]);
}

/** Removes the ads that the user hid. An organic result of the same event stays. */
function filterHiddenEvents(hiddenIds: readonly string[], state: SearchResultsState): SearchResultsState {
  if (hiddenIds.length === 0) return state;
  const isHidden = (event: DiscoveryEvent) => hiddenIds.includes(event.id.organicId);
  return {
    ...state,
    currentEvents: state.currentEvents.filter(
      event => !(event.promotedListingMetadata?.is_promoted_event && isHidden(event)),
    ),
    promotedBucket: state.promotedBucket.filter(event => !isHidden(event)),
  };
}

/** The saved flag is set by the card that shows the event: one set here would go stale at the next heart. */
const mapEvents = (events: readonly DestinationEvent[]) => events.map(event => mapEvent(event, false));

/** An event can be listed twice, as an ad and as a result; the rank tells the two apart. */
export const listingKey = (event: DiscoveryEvent) =>
  `${event.eventId}:${event.engagementMetadata?.absolute_rank}`;
