import { type City, cities, type Neighborhood, otherCities } from '../places/cities';
import { daysPassed } from './calendar';
import { eventCatalogue, type FakeEvent } from './eventCatalogue';
import { zoneOf } from './eventRecord';
import { type EventTemplate, eventTemplates } from './eventTemplates';

type SalesState =
  'on_sale' | 'not_yet_on_sale' | 'sales_ended' | 'sold_out' | 'unavailable' | 'cancelled' | 'postponed';

/** An event that search, feed and organizer pages can find. */
export interface ListedEvent extends FakeEvent {
  categoryId: string;
  /** Category, subcategory and format. */
  tags: { tag: string; name: string }[];
  language: string;
  sales: SalesState;
  city?: City;
  neighborhood?: Neighborhood;
  /** The number of dates, for a series. */
  occurrences?: number;
  urgency?: { categories?: string[]; messages?: string[] };
  isAd?: boolean;
  /** For an event whose tickets are sold elsewhere. */
  ticketsUrl?: string;
}

const MUSIC = '103';
const DAYS_AHEAD = 41;
const ONLINE_FORMATS = ['1', '2', '9', '10'];
const ONLINE_CURRENCIES = ['USD', 'EUR', 'JPY'];
/** What a dollar is in a currency's minor units, where that is not 100. */
const UNITS_PER_DOLLAR: Record<string, number> = { JPY: 150, BRL: 500 };

/** What sets an event apart, by its position in the list. All are in the home city, on its first page. */
const SPECIAL: Record<number, Partial<ListedEvent>> = {
  2: { urgency: { categories: ['popular'] } },
  3: { sales: 'sold_out' },
  4: { occurrences: 8 },
  6: { sales: 'cancelled' },
  8: { urgency: { messages: ['fewTickets'] } },
  9: { sales: 'postponed' },
  10: { sales: 'not_yet_on_sale' },
  11: { urgency: { categories: ['new'] } },
  12: { sales: 'sales_ended' },
  13: { urgency: { messages: ['goingFast'] } },
  14: { sales: 'unavailable' },
  15: { picture: null },
  17: { urgency: { messages: ['salesEndSoon'] } },
};
const EXTERNAL_AD = 29;

const music = eventTemplates.filter(({ category }) => category.id === MUSIC);
const plan: [EventTemplate, City | undefined][] = [
  ...[...eventTemplates, ...eventTemplates, ...eventTemplates, ...music, ...music].map(
    inCity(cities.newYork),
  ),
  ...eventTemplates.filter((_, index) => index % 4 !== 3).map(inCity(cities.london)),
  ...eventTemplates.filter(({ formatId }) => ONLINE_FORMATS.includes(formatId)).map(inCity(undefined)),
];

/** The same on every run, in order of relevance. `comingEvents` leaves out what has ended. */
export const listedEvents: ListedEvent[] = [
  ...plan.map(([template, city], index) => generate(template, city, index)),
  ...Object.values(eventCatalogue).map(listAsOther),
  ...otherCities
    .flatMap(city => eventTemplates.map(inCity(city)))
    .map(([template, city], index) => generate(template, city, plan.length + index)),
];

/** An event is listed until its day is over, so that a phone finds the same ones at any hour. */
export function comingEvents(): ListedEvent[] {
  // Time zones are slow, and a feed looks through all events two dozen times.
  const passed = new Map([...new Set(listedEvents.map(zoneOf))].map(zone => [zone, daysPassed(zone)]));
  return listedEvents.filter(event => event.day >= (passed.get(zoneOf(event)) ?? 0));
}

/** Soonest first, by the clocks of the events' places. */
export const byStart = (a: FakeEvent, b: FakeEvent) => a.day - b.day || a.at.localeCompare(b.at);

/** One of each kind that screens tell apart. */
export const notableEvents = {
  plain: first(() => true),
  free: first(({ ticketClasses }) => ticketClasses[0].price === 0),
  soldOut: first(({ sales }) => sales === 'sold_out'),
  cancelled: first(({ sales }) => sales === 'cancelled'),
  series: first(({ occurrences }) => occurrences !== undefined),
  online: first(({ venue }) => !venue),
  externalAd: first(({ ticketsUrl }) => ticketsUrl !== undefined),
};

function inCity(city: City | undefined) {
  return (template: EventTemplate): [EventTemplate, City | undefined] => [template, city];
}

function generate(template: EventTemplate, city: City | undefined, index: number): ListedEvent {
  const { title, summary, organizer, at, language, category, subcategory, formatId } = template;
  const neighborhood = city && cycle(city.neighborhoods, index);
  const currency = city?.currency ?? cycle(ONLINE_CURRENCIES, index);
  const unitsPerDollar = UNITS_PER_DOLLAR[currency] ?? 100;
  const picture = `/pictures/listings/${template.picture}.svg`;
  return {
    id: String(982_000_000_001 + index),
    title: neighborhood ? `${title} in ${neighborhood.name}` : `${title} (Online)`,
    summary,
    organizer,
    venue: city && neighborhood ? venueIn(city, neighborhood, template, index) : null,
    day: index % 10 === 0 ? 0 : (index * 7) % DAYS_AHEAD,
    at,
    hours: 2 + (index % 3),
    currency,
    ticketClasses: [
      { id: String(82_000_001 + index), name: 'General admission', price: template.dollars * unitsPerDollar },
    ],
    picture: { original: picture, wide: picture, aspectRatio: 2 },
    categoryId: category.id,
    tags: [
      { tag: `QuorviaCategory/${category.id}`, name: category.name },
      { tag: `QuorviaSubCategory/${subcategory.id}`, name: subcategory.name },
      { tag: `QuorviaFormat/${formatId}`, name: '' },
    ],
    language,
    sales: 'on_sale',
    city,
    neighborhood,
    isAd: index >= EXTERNAL_AD && (index - EXTERNAL_AD) % 4 === 0,
    ticketsUrl: index === EXTERNAL_AD ? 'https://tickets.example/board-game-social' : undefined,
    ...SPECIAL[index],
  };
}

function venueIn(city: City, neighborhood: Neighborhood, template: EventTemplate, index: number) {
  const offset = ((index % 7) - 3) / 1000;
  return {
    name: `${neighborhood.name} ${template.venue}`,
    zone: city.zone,
    latitude: (neighborhood.latitude + offset).toFixed(4),
    longitude: (neighborhood.longitude - offset).toFixed(4),
    address: {
      city: city.name,
      region: city.region,
      country: city.country,
      localized_address_display: `${10 + index} ${neighborhood.street}, ${city.name}, ${city.region}`,
    },
  };
}

/** The events that people hold tickets for can be found too. */
function listAsOther(event: FakeEvent): ListedEvent {
  const tags = [{ tag: 'QuorviaCategory/199', name: 'Other' }];
  return { ...event, categoryId: '199', tags, language: 'en', sales: 'on_sale' };
}

function cycle<Item>(items: Item[], index: number) {
  return items[index % items.length] as Item;
}

function first(matches: (event: ListedEvent) => boolean) {
  const event = listedEvents.find(matches);
  if (!event) throw new Error('The listings lack an event of this kind');
  return event;
}
