import type { QVLocation } from 'attendee-common';
import type { SetStateAction } from 'react';
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import type { PlatformCategory } from '../../data/categories/getCategories';
import { isSamePlace } from '../../location/model/isSamePlace';
import { defaultCriteria, type SearchArea, withDeepLink, withLocation, withPlace } from './criteriaSteps';
import type { DeepLink } from './DeepLinkContext';
import {
  type CityBrowseSearchState,
  DEFAULT_CITY_BROWSE_SEARCH_STATE,
  type EventSearchState,
} from './EventSearchState';

/** What the criteria are derived from. */
export interface SearchOrigin extends SearchArea {
  deepLink: DeepLink;
}

export interface SearchFields {
  eventSearchState: EventSearchState;
  cityBrowseSearchState: CityBrowseSearchState;
  fetchedCategories: readonly PlatformCategory[];
  neighborhoods: readonly NeighborhoodItem[];
  dynamicCategories: readonly CategoryItem[];
  dynamicSubcategories: readonly CategoryItem[];
}

export interface SearchState extends SearchFields {
  origin: SearchOrigin;
  /** Set from the choice of a place until the place arrives, whose defaults must not erase the typed text. */
  carriedQuery?: string;
}

export type SearchAction =
  | { type: 'originChanged'; origin: SearchOrigin }
  | { type: 'criteriaReset' }
  | { type: 'queryCarried'; q: string }
  | { type: 'criteriaSet'; criteria: SetStateAction<EventSearchState> }
  | { type: 'fieldsSet'; fields: Partial<Omit<SearchFields, 'eventSearchState'>> };

export function initialSearchState(origin: SearchOrigin): SearchState {
  return {
    origin,
    eventSearchState: criteriaOfNewPlace(origin),
    cityBrowseSearchState: DEFAULT_CITY_BROWSE_SEARCH_STATE,
    fetchedCategories: [],
    neighborhoods: [],
    ...fallbackLists(),
  };
}

export function searchReducer(state: SearchState, action: SearchAction): SearchState {
  switch (action.type) {
    case 'originChanged':
      return followOrigin(state, action.origin);
    case 'criteriaReset': {
      // Not `withLocation`: the online flag counts as a filter and would bring the results straight back.
      const eventSearchState = withPlace(defaultCriteria(state.origin), state.origin);
      return { ...state, eventSearchState, carriedQuery: undefined };
    }
    case 'queryCarried': {
      const { q } = action;
      const eventSearchState = q ? { ...state.eventSearchState, q } : state.eventSearchState;
      return { ...state, eventSearchState, carriedQuery: q };
    }
    case 'criteriaSet': {
      const { criteria } = action;
      const eventSearchState = typeof criteria === 'function' ? criteria(state.eventSearchState) : criteria;
      return eventSearchState === state.eventSearchState ? state : withCriteria(state, eventSearchState);
    }
    case 'fieldsSet': {
      const next = { ...state, ...action.fields };
      return next.dynamicCategories.length > 0 ? next : { ...next, ...fallbackLists() };
    }
  }
}

export const isSameOrigin = (a: SearchOrigin, b: SearchOrigin) =>
  a.location === b.location && a.customRadius === b.customRadius && isSameLink(a.deepLink, b.deepLink);

/** A query submitted while the chosen place is on its way is carried in place of the earlier one. */
function withCriteria(state: SearchState, eventSearchState: EventSearchState): SearchState {
  const replacesCarried = state.carriedQuery !== undefined && eventSearchState.q !== state.eventSearchState.q;
  return {
    ...state,
    eventSearchState,
    carriedQuery: replacesCarried ? eventSearchState.q : state.carriedQuery,
  };
}

function followOrigin(state: SearchState, origin: SearchOrigin): SearchState {
  const before = state.origin;
  const hasNewLink = !isSameLink(before.deepLink, origin.deepLink);
  const carriedQuery = hasNewLink ? undefined : state.carriedQuery;
  const withCarriedQuery = (criteria: EventSearchState) =>
    carriedQuery ? { ...criteria, q: carriedQuery } : criteria;

  if (!isSamePlace(before.location, origin.location)) {
    const eventSearchState = withCarriedQuery(criteriaOfNewPlace(origin));
    return { ...state, origin, eventSearchState, neighborhoods: [], carriedQuery: undefined };
  }

  let criteria =
    before.customRadius === origin.customRadius
      ? withPlace(state.eventSearchState, origin)
      : withCarriedQuery(withLocation(defaultCriteria(origin), origin));
  if (hasNewLink || hasGainedLinkSlug(before, origin)) {
    const linked = withDeepLink(criteria, origin.deepLink, origin.location);
    if (linked !== criteria) criteria = withLocation(linked, origin);
  }
  return { ...state, origin, eventSearchState: criteria, carriedQuery };
}

const criteriaOfNewPlace = (origin: SearchOrigin) =>
  withLocation(withDeepLink(defaultCriteria(origin), origin.deepLink, origin.location), origin);

const LINK_CRITERIA = [
  'isSearchResults',
  'locationSlug',
  'filtersQuery',
  'query',
  'start_date',
  'end_date',
  'subcategories',
] as const;

const isSameLink = (a: DeepLink, b: DeepLink) => LINK_CRITERIA.every(field => a[field] === b[field]);

/** A stored place may lack its slug. The link's lookup then returns the same place, and only now does the link apply. */
function hasGainedLinkSlug(before: SearchOrigin, { location, deepLink: { locationSlug } }: SearchOrigin) {
  const hasSlug = (place?: QVLocation) => place?.location_slug === locationSlug;
  return locationSlug !== undefined && hasSlug(location) && !hasSlug(before.location);
}

const fallbackLists = () => ({
  dynamicCategories: fallbackCategories,
  dynamicSubcategories: fallbackSubcategories,
});
