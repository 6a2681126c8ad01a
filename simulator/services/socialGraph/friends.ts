/*
 * Builds the table of followed people, keyed by person id, from the event catalogue and the
 * people. Events are passed in as catalogue entries and kept as ids, so an entry refers to events
 * that the catalogue really names.
 */
import { eventCatalogue as events } from '../events/eventCatalogue';
import { people } from '../people/people';

export interface Friend {
  name: string;
  /** None shows the friend's initials. */
  photo: string | null;
  attending: string[];
}

/**
 * The photo is a bare file name: 'lena' becomes '/pictures/people/lena.svg', while null stays
 * null.
 */
const friend = (name: string, photo: string | null, attending: { id: string }[]): Friend => ({
  name,
  photo: photo && `/pictures/people/${photo}.svg`,
  attending: attending.map(({ id }) => id),
});

/** Whom each person follows. Who is missing here has not shared contacts yet. */
export const friendsOf: Record<string, Friend[]> = {
  [people.maya.id]: [
    friend('Lena Fischer', 'lena', [events.harbourLights, events.ceramics, events.openAirFilm]),
    friend('Tomás Rivera', 'tomas', [events.harbourLights, events.lanternWalk]),
    friend('Amara Nwosu', 'amara', [events.harbourLights, events.riverRun]),
    friend('Kenji Watanabe', 'kenji', [events.harbourLights, events.lanternWalk]),
    friend('Priya van den Berg', null, [events.harbourLights, events.ceramics]),
  ],
  [people.viktor.id]: [friend('Lena Fischer', 'lena', [events.lateJazz])],
};
