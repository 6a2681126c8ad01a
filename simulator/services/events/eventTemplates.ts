/*
 * Describes kinds of event as compact rows grouped by category, then flattens them into one list
 * of templates. A group lends its summary and venue name to all its rows; a row adds its own
 * title, hour, price and organizer. Short keys are resolved on the way, formats to ids and
 * organizers to their objects, so a wrong key fails to compile. The listings then repeat the
 * templates for several cities and online, using positions in the combined list to vary the
 * details.
 */
import { organizers } from '../organizers/organizers';

/** The platform's format ids. */
const FORMATS = {
  conference: '1',
  talk: '2',
  fair: '3',
  festival: '5',
  performance: '6',
  screening: '7',
  dinner: '8',
  class: '9',
  networking: '10',
  party: '11',
  game: '14',
  race: '15',
  tour: '16',
};

/**
 * The picture key does double duty: it names the file under /pictures/listings and looks up the
 * language. The format decides more than a tag, since conferences, talks, classes and networking
 * are also listed online. The hour is on the clock of the city an event lands in. Dollars are
 * whole and converted for each currency: 25 becomes 2500 cents, or 3750 yen at 150 to the dollar.
 * Zero makes the event free.
 */
type Row = [
  picture: string,
  title: string,
  subcategory: `${number} ${string}`,
  format: keyof typeof FORMATS,
  organizer: keyof typeof organizers,
  at: string,
  dollars: number,
];

/**
 * Order matters as much as content. The first pass over the templates fills the listings from
 * position 0, and the listings give certain positions a special state: position 3, "Three New
 * Indie Bands", is sold out, and position 29, "Board Game Social", sells its tickets elsewhere. A
 * row inserted, moved or removed shifts the ones after it, and with them their ids, days and
 * states. The number that opens a category is matched by the music filter and by the city browse
 * buckets, so it must change in those places too.
 */
const CATEGORIES: [category: `${number} ${string}`, summary: string, venue: string, rows: Row[]][] = [
  [
    '103 Music',
    'Live music in a small room, with the bar open from an hour before.',
    'Music Hall',
    [
      ['jazz', 'Rooftop Jazz Session', '3002 Blues & Jazz', 'performance', 'boilerHouse', '20:00', 25],
      ['strings', 'String Quartet by Candlelight', '3003 Classical', 'performance', 'harbour', '19:30', 45],
      ['house', 'Deep House All Night', '3006 EDM/electronic', 'party', 'lowEnd', '23:00', 30],
      ['indie', 'Three New Indie Bands', '3009 Indie', 'performance', 'lowEnd', '21:00', 15],
      ['salsa', 'Noche de Salsa', '3010 Latin', 'party', 'harbour', '21:30', 20],
      ['folk', 'Folk Songs Open Mic', '3007 Folk', 'performance', 'boilerHouse', '18:30', 0],
      ['beats', 'Beats & Rhymes Showcase', '3008 Hip Hop & Rap', 'performance', 'lowEnd', '22:00', 18],
      ['soul', 'Sunset Soul Revue', '3014 R&B', 'festival', 'harbour', '17:00', 65],
      ['reggae', 'Reggae Sound System', '3015 Reggae', 'party', 'lowEnd', '16:00', 12],
    ],
  ],
  [
    '110 Food & Drink',
    'Come hungry: the people who made it will tell you how.',
    'Market Kitchen',
    [
      ['wine', 'Natural Wine Tasting', '10002 Wine', 'class', 'longTable', '18:00', 48],
      ['dumplings', 'Dumplings from Scratch', '10003 Food', 'class', 'longTable', '12:00', 70],
      ['supper', 'Five-Course Supper Club', '10003 Food', 'dinner', 'longTable', '19:00', 120],
      ['beer', 'Small Brewers Fair', '10001 Beer', 'fair', 'harbour', '14:00', 22],
    ],
  ],
  [
    '105 Arts',
    'An evening with local artists. No experience needed.',
    'Arts Center',
    [
      ['comedy', 'Stand-up Comedy Hour', '5010 Comedy', 'performance', 'secondAct', '20:30', 14],
      ['theatre', 'Six Short Plays', '5001 Theatre', 'performance', 'secondAct', '19:00', 35],
      ['painting', 'Watercolor for Beginners', '5012 Painting', 'class', 'openStudio', '11:00', 40],
      ['gallery', 'Open Galleries Walk', '5008 Fine Art', 'tour', 'openStudio', '17:30', 0],
    ],
  ],
  [
    '101 Business',
    'Short talks, honest numbers and time to meet people.',
    'Workspace',
    [
      ['pitch', 'Startup Pitch Night', '1001 Startups', 'networking', 'foundersHour', '18:30', 0],
      ['design', 'Product Design Day', '1009 Design', 'conference', 'foundersHour', '09:00', 199],
    ],
  ],
  [
    '102 Science & Tech',
    'Researchers show what they are working on.',
    'Library',
    [
      ['stars', 'Astronomy after Dark', '2002 Science', 'talk', 'foundersHour', '20:00', 10],
      ['robots', 'Build a Line-Following Robot', '2007 Robotics', 'class', 'meeple', '13:00', 55],
    ],
  ],
  [
    '107 Health',
    'A calm hour for all levels. Mats are provided.',
    'Loft',
    [
      ['yoga', 'Sunrise Yoga', '7005 Yoga', 'class', 'stillPoint', '07:00', 16],
      ['breath', 'Breathing and Rest', '7002 Mental Health', 'class', 'stillPoint', '18:00', 0],
    ],
  ],
  [
    '108 Sports & Fitness',
    'Every pace is welcome, and nobody is left behind.',
    'Park',
    [
      ['run', 'Community 5K', '8001 Running', 'race', 'trailClub', '08:00', 0],
      ['bikes', 'Bridges by Bike', '8003 Cycling', 'tour', 'trailClub', '10:00', 28],
    ],
  ],
  [
    '104 Film & Media',
    'A screening, followed by questions to the makers.',
    'Picture House',
    [['shorts', 'Short Film Night', '4002 Film', 'screening', 'secondAct', '19:45', 13]],
  ],
  [
    '113 Community',
    'Meet your neighbors.',
    'Community Hall',
    [
      ['history', 'Hidden History Walk', '13010 Historic', 'tour', 'goodNeighbors', '11:00', 20],
      ['language', 'Café des Langues', '13009 Language', 'networking', 'goodNeighbors', '18:00', 0],
    ],
  ],
  [
    '111 Charity & Causes',
    'Gloves, tools and lunch are on us.',
    'Garden',
    [['trees', 'Tree Planting Morning', '11002 Environment', 'class', 'goodNeighbors', '09:30', 0]],
  ],
  [
    '119 Hobbies',
    'Come alone or bring friends: we find you a table.',
    'Reading Room',
    [
      ['games', 'Board Game Social', '19002 Gaming', 'game', 'meeple', '18:00', 8],
      ['books', 'Silent Book Club', '19006 Books', 'networking', 'meeple', '15:00', 0],
    ],
  ],
  [
    '106 Fashion',
    'Forty stalls of clothes with a past.',
    'Warehouse',
    [['vintage', 'Vintage Clothing Market', '6001 Fashion', 'fair', 'newcomer', '10:00', 5]],
  ],
];

/**
 * Keyed by a row's picture, not its title; rows not named here are in English.
 */
const LANGUAGES: Record<string, string> = { salsa: 'es', language: 'fr' };

/**
 * The kinds of event from which the listings are generated. One more changes the places, dates and ads of the others, on
 * which tests rely: a single event goes into `eventCatalogue`.
 */
export const eventTemplates = CATEGORIES.flatMap(([category, summary, venue, rows]) =>
  rows.map(([picture, title, subcategory, format, organizer, at, dollars]) => ({
    picture,
    title,
    summary,
    venue,
    category: idAndName(category),
    subcategory: idAndName(subcategory),
    formatId: FORMATS[format],
    organizer: organizers[organizer],
    language: LANGUAGES[picture] ?? 'en',
    at,
    dollars,
  })),
);

/**
 * Taken from the generated list, so a field added to the mapping above reaches the type without a
 * second edit.
 */
export type EventTemplate = (typeof eventTemplates)[number];

/**
 * Cuts at the first space, so later ones stay in the name: "3002 Blues & Jazz" gives id "3002" and
 * name "Blues & Jazz". The id remains text.
 */
function idAndName(text: string) {
  // The row and category types require a space after the number, so the search succeeds; with -1
  // the id would lose its last character.
  const space = text.indexOf(' ');
  return { id: text.slice(0, space), name: text.slice(space + 1) };
}
