/*
 * Builds and posts searches that ask for counts instead of events. A caller takes the body from
 * aggregationBody, may add fields to it, and hands it to requestAggregations, which returns the
 * raw "aggs" for the caller to check.
 */
import { asRecord, LocationType, platformApi, type QVLocation } from 'attendee-common';
import { DEFAULT_RADIUS_KM } from '../../location/model/getPointRadius';
import { DateOption } from '../../search/DateOption';
import { SortingCriteria } from '../../search/SortingCriteria';

/** The body of a search that asks only for counts. */
export function aggregationBody(aggs: readonly string[], location?: QVLocation) {
  return {
    app_rebrand: true,
    browse_surface: 'search',
    event_search: {
      aggs,
      dates: DateOption.CURRENT_FUTURE,
      dedup: true,
      online_events_only: false,
      q: '',
      sort: SortingCriteria.RELEVANCE,
      tags: [],
      ...placeOf(location),
    },
  };
}

export async function requestAggregations(url: string, body: Record<string, unknown>): Promise<unknown> {
  // A reply without events gives undefined and no error, but a failed request rejects, and the
  // caller has to catch that.
  const response = asRecord(await platformApi.post(url, body, { isRead: true }));
  return asRecord(response?.events)?.aggs;
}

function placeOf(location?: QVLocation) {
  if (!location) return {};
  const { location_type, coordinates, place_id } = location;
  // Only a position from GPS or the IP address is searched as a circle, such as 80km around 40.7,
  // -73.9. A deep link goes by its place id even if it has coordinates.
  if (coordinates && (location_type === LocationType.gps || location_type === LocationType.ip)) {
    const { latitude, longitude } = coordinates;
    return { point_radius: { latitude, longitude, radius: `${DEFAULT_RADIUS_KM}km` } };
  }
  // Without a place id the search isn't limited to a place, just as without a location.
  return place_id ? { places: [place_id] } : {};
}
