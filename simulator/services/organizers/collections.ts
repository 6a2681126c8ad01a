import { type ListedEvent, listedEvents } from '../events/listedEvents';
import type { FakeOrganizer } from './organizers';

export interface FakeCollection {
  id: string;
  name: string;
  summary: string;
  picture: string | null;
  events: ListedEvent[];
}

const THEMES: [name: string, summary: string, includes: (event: ListedEvent) => boolean][] = [
  ['Coming Up', 'What we have on in the next two weeks.', ({ day }) => day < 14],
  ['Free to Attend', 'Just bring yourself.', ({ ticketClasses }) => ticketClasses[0].price === 0],
  ['From Anywhere', 'Join us online.', ({ venue }) => !venue],
];

export const eventsOf = (organizer: FakeOrganizer) =>
  listedEvents.filter(event => event.organizer === organizer).sort((a, b) => a.day - b.day);

/** An organizer has each collection for which it has at least two events. */
export function collectionsOf(organizer: FakeOrganizer): FakeCollection[] {
  return THEMES.map(([name, summary, includes], index) => {
    const events = eventsOf(organizer).filter(includes);
    return {
      id: `${organizer.id}${index}`,
      name,
      summary,
      picture: events[0]?.picture?.wide ?? null,
      events,
    };
  }).filter(({ events }) => events.length >= 2);
}
