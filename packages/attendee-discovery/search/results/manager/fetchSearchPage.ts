/*
 * Loads one page of search results and blends promoted events into it. The ad requests start
 * before the search request is awaited, so they run alongside it, and their results are collected
 * once the search has answered. Only then are the ads merged into the organic list and the
 * engagement metadata added. The search response also supplies the pagination and category lists,
 * and a failed search fails the whole page.
 */
import {
  includeEngagementMetadata,
  Logger,
  PromotedSearchSubInterface,
  phoneTimeZone,
  type QVLocation,
} from 'attendee-common';
import { extractSortedCategories } from '../../../data/aggregations/extractSortedCategories';
import type { CategoryLists } from '../../../data/categories/CategoryItem';
import { buildSearchBody } from '../../../data/destinationSearch/buildSearchBody';
import {
  getDestinationSearchRequest,
  type Pagination,
} from '../../../data/destinationSearch/getDestinationSearchRequest';
import { fetchPromoted } from '../../../data/promoted/fetchPromoted';
import { getPromotedRequestBody } from '../../../data/promoted/getPromotedRequestBody';
import { startOptionalRequest } from '../../../data/startOptionalRequest';
import type { DestinationEvent } from '../../../events/model/DestinationEvent';
import { includeEngagementMetadataForSearch } from '../../../events/model/engagementMetadata';
import { mergeResultPromotedEvents } from '../../../events/model/mergeResultPromotedEvents';
import { processEventsWithDistances } from '../../../events/model/processEventsWithDistances';
import { SortingCriteria } from '../../SortingCriteria';
import type { EventSearchState } from '../../state/EventSearchState';

interface PageRequest {
  criteria: EventSearchState;
  /** From 0. */
  page: number;
  recentSearches: readonly string[];
  location?: QVLocation;
  shouldCalculateDistance: boolean;
  disableAds: boolean;
  /** Aborted once nobody waits for the page any more. */
  signal: AbortSignal;
}

/** The category lists are empty when the response has no counts. */
export interface SearchPage extends CategoryLists {
  pagination: Pagination;
  results: DestinationEvent[];
  /** The sponsored one, which comes with the first page. */
  bucket?: DestinationEvent[];
}

/**
 * Indexes in the result list where ads are placed. The length is also the number of ads requested:
 * two positions ask for two ads, so adding a position raises the request as well.
 */
const AD_POSITIONS = [0, 1];
const BUCKET_SLOTS = 4;
const BUCKET_INDEX = 1;

/** One page of results, with its promoted events on top. It does without ads that keep it waiting. */
export async function fetchInitialSearchResults(request: PageRequest): Promise<SearchPage> {
  const { criteria, page, disableAds, signal } = request;
  try {
    const waitForAds = disableAds ? undefined : startOptionalRequest('ads', fetchTopAds(request), []);
    const waitForBucket =
      disableAds || page > 0
        ? undefined
        : startOptionalRequest('the sponsored bucket', fetchPromotedBucket(request), []);
    const { events } = await getDestinationSearchRequest(await buildSearchBody(criteria, page), signal);
    // With ads disabled both waits are skipped: `promoted` defaults to an empty list, but `bucket`
    // stays undefined. The difference matters to `addPage` in the manager, which keeps the earlier
    // bucket on undefined, as on page 1, but replaces it with an empty list.
    const [promoted = [], bucket] = await Promise.all([waitForAds?.(), waitForBucket?.()]);
    const results = withDistances(events.results, request);
    // Changes `results` in place, so the order counts: distances are processed before the ads take
    // their positions, and the metadata step below then covers the ads too.
    mergeResultPromotedEvents(results, withDistances(promoted, request), AD_POSITIONS);
    includeEngagementMetadataForSearch({ results }, page);
    return {
      pagination: events.pagination,
      results,
      bucket,
      ...extractSortedCategories(events.aggs),
    };
  } catch (error) {
    Logger.log('Error fetching initial search results:', error);
    // Rethrown so that the manager can mark the page as failed or, during a refresh, keep the old
    // results.
    throw error;
  }
}

const fetchTopAds = (request: PageRequest) =>
  fetchAds(request, AD_POSITIONS.length, PromotedSearchSubInterface.SEARCH_RESULTS, request.location);

/** Never rejects. */
async function fetchPromotedBucket(request: PageRequest): Promise<DestinationEvent[]> {
  // Declared outside the `try` so that a later failure keeps what was fetched: if the distances
  // throw, the events are returned without them; if the fetch throws, the list is empty.
  let events: DestinationEvent[] = [];
  try {
    // No location is passed here, unlike for the top ads; the distances below still use the one in
    // the request.
    events = await fetchAds(request, BUCKET_SLOTS, PromotedSearchSubInterface.SPONSORED_BUCKET);
    events = withDistances(events, request);
    includeEngagementMetadata(events, request.page, BUCKET_INDEX);
  } catch (error) {
    Logger.log('Error fetching promoted bucket search results:', error);
  }
  return events;
}

const fetchAds = (
  { criteria, page, recentSearches }: PageRequest,
  slots: number,
  subInterface: PromotedSearchSubInterface,
  location?: QVLocation,
) =>
  fetchPromoted(
    getPromotedRequestBody(slots, criteria, page, recentSearches, phoneTimeZone(), subInterface, location),
  );

const withDistances = (
  events: DestinationEvent[],
  { criteria, location, shouldCalculateDistance }: PageRequest,
) =>
  shouldCalculateDistance
    ? processEventsWithDistances(events, location, criteria.sort === SortingCriteria.DISTANCE)
    : events;
