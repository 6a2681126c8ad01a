import type { DateOption } from '../DateOption';
import type { SortingCriteria } from '../SortingCriteria';

/** The search criteria. With a few corrections they are sent as `event_search`, hence the field names. */
export interface EventSearchState {
  aggs: readonly string[];
  dates: DateOption;
  /** Days as "yyyy-MM-dd". */
  date_range?: { from: string; to: string };
  online_events_only: boolean;
  page_size: number;
  q: string;
  sort: SortingCriteria;
  /** Category, subcategory and format tags. */
  tags: readonly string[];
  languages?: readonly string[];
  /** Neighbourhood keys. */
  places_or?: readonly string[];
  /** An empty list means online events; an absent one means no restriction. */
  places?: readonly string[];
  point_radius?: { latitude: number; longitude: number; radius: string };
  price?: 'free' | 'paid';
  /** In cents. */
  price_range?: { minimum_price: number; maximum_price: number; currency: string };
  currencies?: readonly string[];
  continuation?: string;
  timeZone?: string;
}

/** The feed section whose "see all" opened the results. */
export interface CityBrowseSearchState {
  displayTitle: string;
  searchKey: string;
  isActive: boolean;
}

export const DEFAULT_CITY_BROWSE_SEARCH_STATE: CityBrowseSearchState = {
  displayTitle: '',
  searchKey: '',
  isActive: false,
};
