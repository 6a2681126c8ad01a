import type { ListedEvent } from '../events/listedEvents';
import { type Criteria, findEvents } from '../search/findEvents';
import { FEED_AD_BUCKETS } from '../search/searchRoutes';

export interface Point {
  latitude: number;
  longitude: number;
}

/** The criteria of a feed request. Without a place or a point, the feed is of online events. */
export function whereabouts(placeId: unknown, point?: Point): Criteria {
  if (point) return { point_radius: { ...point, radius: '50km' } };
  return placeId ? { places: [String(placeId)] } : { online_events_only: true };
}

/** The events on sale there, without the ones that the feed shows as ads. */
export function feedEvents(where: Criteria, criteria: Criteria = {}): ListedEvent[] {
  const ads = findEvents(where)
    .filter(({ isAd }) => isAd)
    .slice(0, FEED_AD_BUCKETS.length);
  return findEvents({ ...where, ...criteria }).filter(
    event => event.sales === 'on_sale' && !ads.includes(event),
  );
}

/**
 * A fixed shuffle for each seed, with the favoured events nearer the top. No kind of event comes a second time
 * before every kind has come once.
 */
export function rank(events: ListedEvent[], seed: string, isFavoured = (_event: ListedEvent) => false) {
  const score = (event: ListedEvent) => hash(event.id + seed) / (isFavoured(event) ? 3 : 1);
  const shuffled = [...events].sort((a, b) => score(a) - score(b));
  return shuffled
    .map((event, index) => ({
      event,
      round: shuffled.slice(0, index).filter(other => kindOf(other) === kindOf(event)).length,
    }))
    .sort((a, b) => a.round - b.round)
    .map(({ event }) => event);
}

export const oneOfEachKind = (events: ListedEvent[]) =>
  events.filter((event, index) => events.findIndex(other => kindOf(other) === kindOf(event)) === index);

/** `kinds` are the names of the events' pictures, separated by blanks. */
export const ofKinds = (events: ListedEvent[], kinds: string) =>
  events.filter(event => kinds.split(' ').includes(kindOf(event)));

const kindOf = ({ picture }: ListedEvent) => /([\w-]+)\.svg$/.exec(picture?.original ?? '')?.[1] ?? '';

const hash = (text: string) =>
  [...text].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 0x5bd1e995) >>> 3, 7);
