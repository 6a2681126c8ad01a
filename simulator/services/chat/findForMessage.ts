/*
 * Picks a city's coming events for a free-text question. A word for a time decides alone;
 * otherwise events are ranked by how many words of the message they contain.
 */
import { weekdayOf } from '../events/eventRecord';
import { byStart, comingEvents, type ListedEvent } from '../events/listedEvents';
import { cities, otherCities } from '../places/cities';

const MAX_RESULTS = 12;
/**
 * Shorter words need no entry, as only runs of four or more letters are looked at.
 */
const SMALL_WORDS = [
  'what',
  'where',
  'when',
  'find',
  'show',
  'should',
  'this',
  'that',
  'things',
  'looking',
  'with',
];

/**
 * The first key found in the message wins, so "today or tonight" isn't limited to evenings.
 */
const TIMES: Record<string, (event: ListedEvent) => boolean> = {
  today: () => true,
  tonight: ({ at }) => at >= '17:00',
  weekend: event => weekdayOf(event) >= 5,
};

/** The events of a city that have most of the message's words, or the next ones at the time that it asks for. */
export function findForMessage(message: string, place: string): ListedEvent[] {
  const city =
    [...Object.values(cities), ...otherCities].find(({ slug, name }) => place === slug || place === name) ??
    cities.newYork;
  const events = comingEvents().filter(event => event.city === city);
  const [, isThen] = Object.entries(TIMES).find(([time]) => message.toLowerCase().includes(time)) ?? [];
  // Other words no longer count here: "jazz tonight" brings every kind of event.
  if (isThen) return events.filter(isThen).sort(byStart).slice(0, MAX_RESULTS);

  const words = (message.toLowerCase().match(/[a-z]{4,}/g) ?? []).filter(word => !SMALL_WORDS.includes(word));
  const hits = ({ title, summary, tags }: ListedEvent) => {
    const text = [title, summary, ...tags.map(({ name }) => name)].join(' ').toLowerCase();
    return words.filter(word => text.includes(word)).length;
  };
  // A message without usable words hits nothing and gives an empty list. Equal hits keep their
  // order.
  return events
    .filter(event => hits(event) > 0)
    .sort((a, b) => hits(b) - hits(a))
    .slice(0, MAX_RESULTS);
}
