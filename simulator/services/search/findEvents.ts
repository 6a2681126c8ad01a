/*
 * Filters the coming events by the criteria of a search and sorts what remains. Each `matches…`
 * function handles one aspect and passes when its criterion is absent, so empty criteria return
 * all coming events. An event has to pass every test. `distanceKm` serves both the radius filter
 * and the sorting by distance.
 */
import { lowestPrice } from '../events/destinationEvent';
import { daysUntil, timesOf, weekdayOf } from '../events/eventRecord';
import { byStart, comingEvents, type ListedEvent } from '../events/listedEvents';

interface Point {
  latitude: number | string;
  longitude: number | string;
}

/** The `event_search` of a request. */
export interface Criteria {
  q?: string;
  dates?: string | string[];
  date_range?: { from?: string; to?: string };
  online_events_only?: boolean;
  places?: string[];
  places_or?: string[];
  /** The radius is a text such as "80km". */
  point_radius?: Point & { radius: string };
  tags?: string[];
  price?: string;
  price_range?: { minimum_price?: number; maximum_price?: number };
  currencies?: string[];
  languages?: string[];
  sort?: string;
}

const EARTH_RADIUS_KM = 6371;

/**
 * `filter` makes a new array, so sorting in place leaves the list from `comingEvents` alone. For a
 * sort that `sortKey` does not know, all keys are 0 and the stable sort keeps the existing order.
 */
export function findEvents(criteria: Criteria): ListedEvent[] {
  const tests = [matchesPlace, matchesWords, matchesDates, matchesTags, matchesPrice, matchesLanguage];
  const found = comingEvents().filter(event => tests.every(matches => matches(event, criteria)));
  if (criteria.sort === 'date_and_time') return found.sort(byStart);
  return found.sort((a, b) => sortKey(a, criteria) - sortKey(b, criteria));
}

function matchesPlace(event: ListedEvent, criteria: Criteria) {
  const { online_events_only, places = [], places_or = [], point_radius } = criteria;
  // Returns early, so places and radius have no effect on a search for online events.
  if (online_events_only) return !event.venue;
  // An id may name the city, the neighbourhood or the borough. All of `places` have to match, but
  // just one of `places_or`, whose keys look like "borough/<id>".
  const areas = [event.city?.id, event.neighborhood?.id, event.neighborhood?.borough.id];
  return (
    places.every(id => areas.includes(id)) &&
    (places_or.length === 0 || places_or.some(key => areas.includes(key.split('/')[1] ?? ''))) &&
    (!point_radius || distanceKm(event, point_radius) <= Number.parseFloat(point_radius.radius))
  );
}

/**
 * Each word has to occur somewhere, in any order and also inside longer words. An empty query
 * splits into one empty word, which every text contains.
 */
function matchesWords({ title, summary, organizer, tags }: ListedEvent, { q = '' }: Criteria) {
  const text = [title, summary, organizer.name, ...tags.map(({ name }) => name)].join(' ').toLowerCase();
  return q
    .toLowerCase()
    .split(/\s+/)
    .every(word => text.includes(word));
}

function matchesDates(event: ListedEvent, { dates, date_range }: Criteria) {
  // A range with `from` takes precedence over `dates`. Dates in year-month-day form compare
  // correctly as strings, and without `to` the range is the single day `from`.
  if (date_range?.from) {
    const date = timesOf(event).start.local.slice(0, 10);
    return date >= date_range.from && date <= (date_range.to ?? date_range.from);
  }
  switch (String(dates)) {
    case 'today':
      return daysUntil(event) === 0;
    case 'tomorrow':
      return daysUntil(event) === 1;
    case 'this_week':
      return isThisWeek(event);
    case 'this_weekend':
      // Weekdays count from Monday as 1, so the weekend starts on Friday.
      return isThisWeek(event) && weekdayOf(event) >= 5;
    default:
      return true;
  }
}

/** Today is not before the Monday of the event's week. */
const isThisWeek = (event: ListedEvent) => daysUntil(event) < weekdayOf(event);

/** Any of the categories and subcategories, in any of the formats. */
function matchesTags(event: ListedEvent, { tags = [] }: Criteria) {
  const isFormat = (tag: string) => tag.startsWith('QuorviaFormat/');
  return [tags.filter(isFormat), tags.filter(tag => !isFormat(tag))].every(
    group => group.length === 0 || event.tags.some(({ tag }) => group.includes(tag)),
  );
}

function matchesPrice(event: ListedEvent, { price, price_range, currencies = [] }: Criteria) {
  const lowest = lowestPrice(event);
  // "free" demands a lowest price of 0, any other non-empty value demands a price above it.
  if (price && (price === 'free') !== (lowest === 0)) return false;
  if (currencies.length > 0 && !currencies.includes(event.currency)) return false;
  // Without a maximum the price is compared with itself, which always passes.
  return lowest >= (price_range?.minimum_price ?? 0) && lowest <= (price_range?.maximum_price ?? lowest);
}

function matchesLanguage({ language }: ListedEvent, { languages = [] }: Criteria) {
  return languages.length === 0 || languages.includes(language);
}

function sortKey(event: ListedEvent, { sort, point_radius }: Criteria) {
  if (sort === 'price') return lowestPrice(event);
  const center = point_radius ?? event.city;
  // Online events get 0 and so come first when sorting by distance. Without a radius, distance is
  // measured from the event's own city.
  return sort === 'distance' && center && event.venue ? distanceKm(event, center) : 0;
}

/** A flat approximation, good enough within a city. */
function distanceKm({ venue }: ListedEvent, point: Point) {
  // Infinity exceeds any finite radius, so events without a venue drop out of a radius search.
  if (!venue) return Number.POSITIVE_INFINITY;
  const radians = (degrees: number | string) => (Number(degrees) * Math.PI) / 180;
  const north = radians(venue.latitude) - radians(point.latitude);
  // Degrees of longitude shrink towards the poles: one degree is about 111 km at the equator and
  // half of that at latitude 60.
  const east = (radians(venue.longitude) - radians(point.longitude)) * Math.cos(radians(point.latitude));
  return EARTH_RADIUS_KM * Math.hypot(north, east);
}
