import type { Position, QVLocation } from 'attendee-common';
import { getPlaces } from '../../location/model/getPlaces';
import { getPointRadius } from '../../location/model/getPointRadius';
import { isGpsLocation } from '../../location/model/isGpsLocation';
import { isOnlineLocation } from '../../location/model/onlineLocation';
import { getAggregations } from '../aggregations';
import { DateOption } from '../DateOption';
import { retrieveDeeplinkParams } from '../deepLink/retrieveDeeplinkParams';
import { SortingCriteria } from '../SortingCriteria';
import type { DeepLink } from './DeepLinkContext';
import type { EventSearchState } from './EventSearchState';

export interface SearchArea {
  location?: QVLocation;
  /** In kilometres. */
  customRadius?: number;
  /** Where the next search starts from, if that isn't the location's own position. */
  center?: Position;
}

/** Whatever the centre, which moves with the phone. */
export const isSameArea = (a: SearchArea, b: SearchArea) =>
  a.location === b.location && a.customRadius === b.customRadius;

const PAGE_SIZE = 20;

/** Its empty `places` mean online events, until `withLocation` or `withPlace` sets a place. */
export const defaultCriteria = (): EventSearchState => ({
  aggs: getAggregations(),
  dates: DateOption.CURRENT_FUTURE,
  online_events_only: false,
  page_size: PAGE_SIZE,
  q: '',
  sort: SortingCriteria.RELEVANCE,
  tags: [],
  places: [],
});

/** Chosen days are a filter until the last of them is over. */
export const withoutPastDays = (criteria: EventSearchState, today: string): EventSearchState =>
  criteria.date_range && criteria.date_range.to < today
    ? { ...criteria, dates: DateOption.CURRENT_FUTURE, date_range: undefined }
    : criteria;

/** Whoever chooses the place where they are wants all of it, not one neighbourhood or its online events. */
export const inWholePlace = (criteria: EventSearchState, { location }: SearchArea): EventSearchState => ({
  ...criteria,
  places_or: undefined,
  online_events_only: criteria.online_events_only && isOnlineLocation(location),
});

/** The same words and filters in another area. The neighbourhoods belong to the former one. */
export function movedCriteria(
  criteria: EventSearchState,
  from: SearchArea,
  to: SearchArea,
): EventSearchState {
  const { point_radius: _point, places_or: _neighborhoods, ...kept } = criteria;
  const isOnlineByChoice = criteria.online_events_only && !isOnlineLocation(from.location);
  return withLocation({ ...kept, places: [], online_events_only: isOnlineByChoice }, to);
}

/** Lays a link's criteria over the others. */
export function withDeepLink(criteria: EventSearchState, link: DeepLink, area: SearchArea): EventSearchState {
  const { queryValue, dates, date_range, categoryTags, subcategoryTags, price } = retrieveDeeplinkParams(
    link.filtersQuery,
    link.start_date,
    link.end_date,
    link.isSearchResults,
    link.query,
    link.subcategories,
  );
  const linked = {
    ...criteria,
    q: queryValue,
    dates,
    date_range,
    tags: [...categoryTags, ...subcategoryTags],
    price,
    online_events_only: false,
    places_or: link.locationSlug ? undefined : criteria.places_or,
  };
  return withLocation(linked, area);
}

/** Sets the area's place or, at the online location, the online filter. */
export function withLocation(criteria: EventSearchState, area: SearchArea): EventSearchState {
  return isOnlineLocation(area.location)
    ? { ...criteria, online_events_only: true }
    : withPlace(criteria, area);
}

/** Sets `places` and `point_radius`. Unchanged values keep their identity, so that the results don't start over. */
export function withPlace(
  criteria: EventSearchState,
  { location, customRadius, center = location?.coordinates }: SearchArea,
): EventSearchState {
  if (isOnlineLocation(location)) return criteria;
  const { places: oldPlaces, point_radius: oldPoint, ...others } = criteria;
  const places = location?.place_id ? getPlaces(location.place_id) : undefined;
  const searchesAroundPoint = !location?.place_id || isGpsLocation(location);
  const point = searchesAroundPoint ? getPointRadius(center, customRadius) : undefined;
  return {
    ...others,
    ...(places && { places: keepIfEqual(oldPlaces, places) }),
    ...(point && { point_radius: keepIfEqual(oldPoint, point) }),
  };
}

const keepIfEqual = <Value>(old: Value | undefined, next: Value) =>
  old && JSON.stringify(old) === JSON.stringify(next) ? old : next;
