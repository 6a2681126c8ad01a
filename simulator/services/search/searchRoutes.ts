/*
 * Answers searches, lookups by id and requests for ads, all from the same listed events. Search
 * and ads both select through `findEvents`, for which `promotedCriteria` first translates the
 * differently shaped place of an ad request. `destinationEvent` then shapes the chosen events in
 * each route, after the paging or slicing, so only events that are sent get converted.
 */
import type { Routes } from '../backend/routes';
import { refusal } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { destinationEvent } from '../events/destinationEvent';
import { listedEvents } from '../events/listedEvents';
import { aggregate } from './aggregate';
import { type Criteria, findEvents } from './findEvents';

interface Search extends Criteria {
  aggs?: string[];
  page_size?: number;
  continuation?: string;
}

interface PromotedRequest {
  slots: number;
  page: number;
  sub_interface: string;
  search: Criteria & {
    place: {
      is_online: boolean;
      place_id?: string;
      geo_point?: { lat: number; lon: number; radius: number };
    };
  };
}

const PAGE_SIZE = 20;

/** These share out a place's first ads, one each. */
export const FEED_AD_BUCKETS = ['this_weekend', 'popular_events', 'all_top_recs'];

export const searchRoutes: Routes = {
  'POST /destination/search': ({ data }) => {
    const search = data.event_search as Search | undefined;
    if (!search) return refusal('event_search is missing.');
    const found = findEvents(search);
    const pageSize = search.page_size ?? PAGE_SIZE;
    // An empty `continuation` is passed on as undefined, the same as a missing one. `aggs` below
    // counts all of `found`, so the filter counts do not change from page to page.
    const { page, pagination } = takePage(found, search.continuation || undefined, pageSize);
    const expand = data['expand.destination_event'] ?? [];
    return {
      events: {
        pagination: { ...pagination, page_size: pageSize },
        results: page.map(event => destinationEvent(event, expand)),
        aggs: aggregate(found, search.aggs),
      },
    };
  },

  'GET /destination/events': ({ data }) => {
    const ids = String(data.event_ids ?? '').split(',');
    if (ids.length > PAGE_SIZE) return refusal(`At most ${PAGE_SIZE} events can be requested at once.`);
    // Results follow the order of `listedEvents`, not that of the requested ids. Unknown ids are
    // left out without an error, and an id given twice yields one event.
    const events = listedEvents.filter(({ id }) => ids.includes(id));
    return { events: events.map(event => destinationEvent(event, data.expand ?? [])) };
  },

  'POST /promoted/events': ({ data }) => {
    const { slots, page, sub_interface, search } = data as unknown as PromotedRequest;
    const ads = findEvents(promotedCriteria(search)).filter(({ isAd }) => isAd);
    // The sponsored block starts at the far end, so that it shows other ads than the top of the list.
    if (/bucket/i.test(sub_interface)) ads.reverse();
    // Pages count from 1. With one slot on page 1, "popular_events" has index 1 and gets the
    // second ad, while "this_weekend" gets the first. Names outside the list have index -1, which
    // is raised to 0. Past the last ad the slice is empty.
    const first = (page - 1) * slots + Math.max(0, FEED_AD_BUCKETS.indexOf(sub_interface));
    return ads.slice(first, first + slots).map((event, index) => ({
      ...destinationEvent(event),
      promoted_listing_metadata: {
        ad_id: `ad-${event.id}`,
        placement_id: `${sub_interface}-${page}-${index}`,
        index_in_results: index,
        is_promoted_event: true,
      },
    }));
  },
};

/**
 * `place` is taken out and the other criteria pass through unchanged. The radius becomes text such
 * as "80km", because `findEvents` expects and parses that form.
 */
function promotedCriteria({ place, ...criteria }: PromotedRequest['search']): Criteria {
  const { is_online, place_id, geo_point } = place;
  return {
    ...criteria,
    online_events_only: is_online,
    places: place_id ? [place_id] : [],
    point_radius: geo_point && {
      latitude: geo_point.lat,
      longitude: geo_point.lon,
      radius: `${geo_point.radius}km`,
    },
  };
}
