import type { SetStateAction } from 'react';
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import type { PlatformCategory } from '../../data/categories/getCategories';
import { isSamePlace } from '../../location/model/isSamePlace';
import { isDeeplinkOnlineLocation } from '../../location/model/onlineLocation';
import {
  defaultCriteria,
  inWholePlace,
  isSameArea,
  movedCriteria,
  type SearchArea,
  withDeepLink,
  withLocation,
  withPlace,
} from './criteriaSteps';
import type { DeepLink } from './DeepLinkContext';
import {
  type CityBrowseSearchState,
  DEFAULT_CITY_BROWSE_SEARCH_STATE,
  type EventSearchState,
} from './EventSearchState';

export interface SearchFields {
  eventSearchState: EventSearchState;
  cityBrowseSearchState: CityBrowseSearchState;
  fetchedCategories: readonly PlatformCategory[];
  neighborhoods: readonly NeighborhoodItem[];
  dynamicCategories: readonly CategoryItem[];
  dynamicSubcategories: readonly CategoryItem[];
}

type OfferedCategories = Pick<SearchFields, 'dynamicCategories' | 'dynamicSubcategories'>;

export interface SearchState extends SearchFields {
  area: SearchArea;
  /** What a new search starts from. Its results then narrow down the fields of the same names. */
  categoriesOfPlace: OfferedCategories;
  link: DeepLink;
  /** The link's criteria apply, but their results wait for its place. */
  isLinkWaiting: boolean;
  /** Set while a place that the user has chosen is on its way: the text that they had typed. */
  carriedQuery?: string;
}

export type SearchAction =
  | { type: 'linkOpened'; link: DeepLink }
  | { type: 'placeChosen'; typedText: string }
  | { type: 'placeNotFound' }
  | { type: 'areaChanged'; area: SearchArea }
  | { type: 'categoriesLoaded'; categories: OfferedCategories }
  | { type: 'criteriaReset' }
  | { type: 'criteriaSet'; criteria: SetStateAction<EventSearchState> }
  | { type: 'fieldsSet'; fields: Partial<Omit<SearchFields, 'eventSearchState'>> };

export function initialSearchState({ area, link }: Pick<SearchState, 'area' | 'link'>): SearchState {
  return {
    area,
    link,
    isLinkWaiting: !isPlaceOfLink(area, link),
    eventSearchState: withDeepLink(defaultCriteria(), link, area),
    cityBrowseSearchState: DEFAULT_CITY_BROWSE_SEARCH_STATE,
    fetchedCategories: [],
    neighborhoods: [],
    categoriesOfPlace: fallbackLists(),
    ...fallbackLists(),
  };
}

export function searchReducer(state: SearchState, action: SearchAction): SearchState {
  switch (action.type) {
    case 'linkOpened':
      return openLink(state, action.link);
    case 'placeChosen':
      return choosePlace(state, action.typedText);
    case 'placeNotFound':
      return { ...state, carriedQuery: undefined, isLinkWaiting: false };
    case 'areaChanged':
      return changeArea(state, action.area);
    case 'categoriesLoaded':
      return { ...state, categoriesOfPlace: action.categories, ...action.categories };
    case 'criteriaReset':
      return returnToFeed(state);
    case 'criteriaSet': {
      const before = state.eventSearchState;
      const criteria = typeof action.criteria === 'function' ? action.criteria(before) : action.criteria;
      if (criteria === before) return state;
      const isNextPage = criteria.continuation !== before.continuation;
      return isNextPage
        ? { ...state, eventSearchState: criteria }
        : startNewSearch(state, withPlace(criteria, state.area));
    }
    case 'fieldsSet': {
      const next = { ...state, ...action.fields };
      return next.dynamicCategories.length > 0 ? next : { ...next, ...fallbackLists() };
    }
  }
}

/** A new search ends a feed section's "see all", and outlasts a place or a link that is still on its way. */
const startNewSearch = (state: SearchState, eventSearchState: EventSearchState): SearchState => ({
  ...state,
  ...state.categoriesOfPlace,
  eventSearchState,
  cityBrowseSearchState: DEFAULT_CITY_BROWSE_SEARCH_STATE,
  carriedQuery: undefined,
  isLinkWaiting: false,
});

/** Not `withLocation`: the online filter would bring the results straight back. */
const returnToFeed = (state: SearchState) => startNewSearch(state, withPlace(defaultCriteria(), state.area));

/** At another place than the selected one, a link starts over. */
function openLink(state: SearchState, link: DeepLink): SearchState {
  const isLinkWaiting = !isPlaceOfLink(state.area, link);
  const before = isLinkWaiting || !hasCriteria(link) ? returnToFeed(state) : state;
  const criteria = before.eventSearchState;
  return {
    ...startNewSearch(before, hasCriteria(link) ? withDeepLink(criteria, link, state.area) : criteria),
    link,
    isLinkWaiting,
  };
}

/** The place itself comes with the choice or, for the current position, seconds later. */
function choosePlace(state: SearchState, typedText: string): SearchState {
  const criteria = inWholePlace(state.eventSearchState, state.area);
  return {
    ...startNewSearch(state, typedText ? { ...criteria, q: typedText } : criteria),
    carriedQuery: typedText,
  };
}

function changeArea(state: SearchState, area: SearchArea): SearchState {
  const { area: before, link, carriedQuery, eventSearchState: criteria } = state;
  // The phone has moved on within its place. The results stay, and the next search starts from there.
  if (isSameArea(before, area)) return { ...state, area };

  const isOtherPlace = !isSamePlace(before.location, area.location);
  const isLinkWaiting = state.isLinkWaiting && !isPlaceOfLink(area, link);
  const moved = { ...state, area, isLinkWaiting, carriedQuery: undefined };
  if (isOtherPlace) {
    moved.neighborhoods = [];
    moved.cityBrowseSearchState = DEFAULT_CITY_BROWSE_SEARCH_STATE;
  }

  if (!isOtherPlace && before.customRadius === area.customRadius)
    return { ...moved, eventSearchState: withPlace(criteria, area) };

  const isChosen = carriedQuery !== undefined;
  if (isChosen) return startNewSearch(moved, { ...withLocation(defaultCriteria(), area), q: carriedQuery });

  // The app has found the place by itself, which is no reason to drop what the user searches for.
  return { ...moved, eventSearchState: movedCriteria(criteria, before, area) };
}

const isPlaceOfLink = ({ location }: SearchArea, { locationSlug }: DeepLink) =>
  !locationSlug || locationSlug === location?.location_slug;

/** Its query and its place alone open no results, unless that place is online. */
const hasCriteria = (link: DeepLink) =>
  Boolean(
    link.isSearchResults ||
      link.filtersQuery ||
      (link.start_date && link.end_date) ||
      link.subcategories ||
      (link.locationSlug && isDeeplinkOnlineLocation(link.locationSlug)),
  );

const fallbackLists = () => ({
  dynamicCategories: fallbackCategories,
  dynamicSubcategories: fallbackSubcategories,
});
