import type { DiscoveryEvent } from '../../../events/model/DiscoveryEvent';
import type { SearchPage } from './fetchSearchPage';

export const SearchPhase = {
  IDLE: 'idle',
  /** A page has been added to the list. */
  INITIAL_COMPLETE: 'initial_complete',
  /** The details of the first page are being fetched. */
  EXPANDED_LOADING: 'expanded_loading',
  EXPANDED_COMPLETE: 'expanded_complete',
  /** Fetching the details failed. */
  ERROR: 'error',
} as const;
export type SearchPhase = (typeof SearchPhase)[keyof typeof SearchPhase];

export interface SearchResultsState {
  loading: boolean;
  /** A page request has ended, with or without success. */
  hasFetchedData: boolean;
  /** The last page request has ended without success. */
  hasPageFailed: boolean;
  currentEvents: readonly DiscoveryEvent[];
  promotedBucket: readonly DiscoveryEvent[];
  /** The number of pages loaded, and so the index of the next. */
  page: number;
  /** The token of the next page; absent on the last. */
  continuation?: string;
  /** Searches in chosen neighbourhoods get no promoted events. */
  disableAds: boolean;
  searchPhase: SearchPhase;
  expandedDetailsError: boolean;
  /** When the first page was loaded. */
  loadedAt?: number;
  /** A newer first page with its details. It waits until the user is back at the top. */
  freshPage?: LoadedPage;
}

export interface LoadedPage extends SearchPage {
  disableAds: boolean;
}

export const INITIAL_RESULTS_STATE: SearchResultsState = {
  loading: false,
  hasFetchedData: false,
  hasPageFailed: false,
  currentEvents: [],
  promotedBucket: [],
  page: 0,
  disableAds: false,
  searchPhase: SearchPhase.IDLE,
  expandedDetailsError: false,
};
