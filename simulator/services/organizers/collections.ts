/*
 * Sorts an organizer's events into themed collections, worked out anew at each call. collectionsOf
 * applies the test of every theme to the coming and the past events and keeps the collections that
 * are large enough. findCollection does this for all organizers and picks one by id, so an id has
 * to come out the same each time.
 */
import type { ListedEvent } from '../events/listedEvents';
import { cities, otherCities } from '../places/cities';
import { comingEventsOf, pastEventsOf } from './organizerEvents';
import { type FakeOrganizer, organizers } from './organizers';

export interface FakeCollection {
  id: string;
  name: string;
  summary: string | null;
  picture: string | null;
  comingEvents: ListedEvent[];
  pastEvents: ListedEvent[];
}

interface Theme {
  name: string;
  summary?: string;
  includes(event: ListedEvent): boolean;
}

const LONG_SUMMARY =
  'Everything we have on, in one place. We keep this list up to date by hand, so look in again before you make ' +
  'plans. Doors open half an hour before the start unless the event says otherwise, and latecomers are let in ' +
  'between two pieces. If an evening is sold out, ask at the door: a few places always come back.';

/**
 * The position of a theme is part of the collection ids, so a theme put in between changes the ids
 * of those after it.
 */
const THEMES: Theme[] = [
  { name: 'All Our Events', summary: LONG_SUMMARY, includes: () => true },
  {
    name: 'Free to Attend',
    summary: 'Just bring yourself.',
    // Only the first ticket class is looked at.
    includes: ({ ticketClasses }) => ticketClasses[0].price === 0,
  },
  { name: 'From Anywhere', summary: 'Join us online.', includes: ({ venue }) => !venue },
  { name: 'Last Season', summary: 'Thank you for coming.', includes: ({ day }) => day < 0 },
  ...[...Object.values(cities), ...otherCities].map(city => ({
    name: `Only in ${city.name}`,
    // Compares the objects themselves; an equal copy of a city would not match.
    includes: (event: ListedEvent) => event.city === city,
  })),
];

/** An organizer has each collection for which it has at least two events; the newcomer has made none yet. */
export function collectionsOf(organizer: FakeOrganizer): FakeCollection[] {
  if (organizer === organizers.newcomer) return [];
  const coming = comingEventsOf(organizer);
  const past = pastEventsOf(organizer);
  // The index is taken before small collections are filtered out, so ids may have gaps but do not
  // depend on the number of events. The first city has index 4, and its id ends in "04".
  return THEMES.map(({ name, summary, includes }, index) => {
    const comingEvents = coming.filter(includes);
    const pastEvents = past.filter(includes);
    // The picture is that of the first coming event; without one it is null, even if past events
    // have pictures.
    return {
      id: `${organizer.id}${String(index).padStart(2, '0')}`,
      name,
      summary: summary ?? null,
      picture: comingEvents[0]?.picture?.wide ?? null,
      comingEvents,
      pastEvents,
    };
  }).filter(({ comingEvents, pastEvents }) => comingEvents.length + pastEvents.length >= 2);
}

export const findCollection = (id: string | undefined) =>
  Object.values(organizers)
    .flatMap(collectionsOf)
    .find(collection => collection.id === id);
