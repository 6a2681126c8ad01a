/*
 * Builds the members whom users can find and follow, from the people who can sign in and a table
 * of others. `mapValues` keeps the keys of each record and passes on the position of each entry,
 * from which the phone number and some of the events are derived. Moving an entry therefore
 * changes these for its neighbours too, and in the table of others their ids as well.
 */
import { eventCatalogue as events } from '../events/eventCatalogue';
import { listedEvents } from '../events/listedEvents';
import { people } from './people';

/** Somebody whom other users can find and follow. */
export interface Member {
  id: string;
  name: string;
  /** In E.164 form. */
  phoneNumber: string;
  /** Null shows the initials. */
  photo: string | null;
  /** Category ids. */
  interests: string[];
  /** Event ids. */
  attending: string[];
}

type Row = [name: string, photo: string | null, interests: string[], attending?: { id: string }[]];

/**
 * `satisfies` checks the rows but keeps the exact keys, which `members` passes on to its users.
 */
const OTHERS = {
  lena: ['Lena Fischer', 'lena', ['103', '105'], [events.harbourLights, events.ceramics, events.openAirFilm]],
  tomas: ['Tomás Rivera', 'tomas', ['110', '103'], [events.harbourLights, events.lanternWalk]],
  amara: ['Amara Nwosu', 'amara', ['108', '107'], [events.harbourLights, events.riverRun]],
  kenji: ['Kenji Watanabe', 'kenji', ['102', '110'], [events.harbourLights, events.lanternWalk]],
  priya: ['Priya van den Berg', null, ['105', '101'], [events.harbourLights, events.ceramics]],
  oskar: ['Oskar Brandt', 'oskar', ['103'], [events.lateJazz]],
  ines: ['Inês Carvalho', 'ines', ['110', '109']],
  malik: ['Malik Thompson', 'malik', ['108', '104']],
  sofia: ['Sofia Petrova', 'sofia', ['105', '106']],
  dev: ['Dev Raman', null, ['101', '102']],
  hana: ['Hana Kim', 'hana', ['119', '104']],
  yusuf: ['Yusuf Demir', 'yusuf', ['113', '111']],
  clara: ['Clara Dubois-Montgomery', 'clara', ['107', '114']],
  eli: ['Eli Novak', null, ['103', '119']],
} satisfies Record<string, Row>;

/**
 * Lines start at 100 and at 110, so phone numbers stay distinct for up to ten people who can sign
 * in.
 */
export const members = {
  ...mapValues(people, ({ id, name }, index) => member(id, 100 + index, [name, null, ['103', '110']])),
  ...mapValues(OTHERS, (row: Row, index) => member(String(310_001 + index), 110 + index, row)),
};

function member(id: string, line: number, [name, photo, interests, attending = []]: Row): Member {
  const nearby = listedEvents.filter(
    ({ categoryId, city }, index) => city && interests.includes(categoryId) && (index + line) % 5 === 0,
  );
  return {
    id,
    name,
    phoneNumber: `+12125550${line}`,
    photo: photo && `/pictures/people/${photo}.svg`,
    interests,
    attending: [...attending, ...nearby].map(event => event.id),
  };
}

function mapValues<Key extends string, From, To>(
  record: Record<Key, From>,
  map: (value: From, index: number) => To,
) {
  const entries = Object.entries<From>(record).map(([key, value], index) => [key, map(value, index)]);
  return Object.fromEntries(entries) as Record<Key, To>;
}
