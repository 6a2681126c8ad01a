/*
 * Defines the body of a request for ads and builds it for the event search. The search's own
 * criteria are passed on mostly as they are; the page number, the dates, the time zone and the
 * place are adapted to what the service expects.
 */
import {
  getAppFromPlatform,
  PromotedInterface,
  type PromotedSearchSubInterface,
  type QVLocation,
} from 'attendee-common';
import { DateOption } from '../../search/DateOption';
import type { EventSearchState } from '../../search/state/EventSearchState';

export interface PromotedRequestBody {
  /**
   * How many ads are wanted, not their positions.
   */
  slots: number;
  /** From 1. */
  page: number;
  interface: PromotedInterface;
  sub_interface: string;
  app: string;
  search: Partial<
    Pick<EventSearchState, 'date_range' | 'price' | 'price_range' | 'q' | 'tags' | 'languages'>
  > & {
    dates: DateOption[];
    client_timezone: string;
    place: PromotedPlace;
  };
  personalized_options: { recent_searches: readonly string[] };
}

interface PromotedPlace {
  is_online: boolean;
  geo_point?: { lat: number; lon: number; radius: number };
  place_id?: string;
}

/** In the service's own unit. */
export const GEO_POINT_RADIUS = 50;

/** @param page the search page, from 0. */
export function getPromotedRequestBody(
  slots: number,
  criteria: EventSearchState,
  page: number,
  recentSearches: readonly string[],
  timeZone: string,
  subInterface: PromotedSearchSubInterface,
  location?: QVLocation,
): PromotedRequestBody {
  // The search has a single date option but the service takes a list, which falls back to current
  // and future events. The time zone of the criteria wins over the one passed in.
  const { dates, date_range, price, price_range, q, tags, languages } = criteria;
  return {
    slots,
    page: page + 1,
    interface: PromotedInterface.SEARCH,
    sub_interface: subInterface,
    app: getAppFromPlatform(),
    search: {
      dates: [dates ?? DateOption.CURRENT_FUTURE],
      date_range,
      client_timezone: criteria.timeZone || timeZone,
      place: placeOf(criteria, location),
      price,
      price_range,
      q,
      tags,
      languages,
    },
    personalized_options: { recent_searches: recentSearches },
  };
}

/**
 * The first case that applies wins: online, then a point, then a place id. Without any of them the
 * search counts as online.
 */
function placeOf(
  { online_events_only, point_radius, places }: EventSearchState,
  location?: QVLocation,
): PromotedPlace {
  // A location that is given but has neither id nor coordinates means online. A location that
  // isn't given decides nothing, and the criteria are looked at instead.
  if (online_events_only || (location && !location.place_id && !location.coordinates))
    return { is_online: true };
  if (point_radius) {
    const { latitude: lat, longitude: lon } = point_radius;
    return { is_online: false, geo_point: { lat, lon, radius: GEO_POINT_RADIUS } };
  }
  // Only the first of several places is sent: ['a', 'b'] asks for ads near 'a'.
  return places?.[0] ? { is_online: false, place_id: places[0] } : { is_online: true };
}
