import { eventCatalogue } from '../events/eventCatalogue';
import { listedEvents } from '../events/listedEvents';
import { type City, cities } from '../places/cities';
import { guideAuthors } from './guideAuthors';

export interface FakeGuide {
  guideId: string;
  name: string;
  owner: (typeof guideAuthors)[keyof typeof guideAuthors];
  /** The name of a listing picture. */
  cover: string;
  eventIds: string[];
  /** Where it is suggested; without a city it opens only by its id. */
  city?: City;
  daysSinceUpdate: number;
  gradient?: { startColor: string; endColor: string };
}

const { nora, felix } = guideAuthors;
const pictured = listedEvents.filter(({ picture }) => picture);
const idsOf = (events: { id: string }[]) => events.map(({ id }) => id);
const inCity = (city: City) => pictured.filter(event => event.city === city);
const newYork = inCity(cities.newYork);
const { harbourLights, ceramics, openAirFilm } = eventCatalogue;

/** These events have a video as their cover. */
export const VIDEO_EVENT_IDS = [harbourLights.id, openAirFilm.id];

export const guideCatalogue = {
  /** A video, a picture, a video, then more pictures. Maya's friends go to the first three. */
  nights: {
    guideId: '5001',
    name: 'Nights by the Water',
    owner: nora,
    cover: 'jazz',
    eventIds: idsOf([harbourLights, ceramics, openAirFilm, ...newYork.slice(0, 9)]),
    city: cities.newYork,
    daysSinceUpdate: 2,
    gradient: { startColor: '#CEFF58', endColor: '#D8FFD8' },
  },
  /** Five events. Maya follows it. */
  weekend: {
    guideId: '5002',
    name: 'A Slow Weekend: Markets, Long Lunches and Somewhere to Sit in the Sun',
    owner: felix,
    cover: 'supper',
    eventIds: idsOf(newYork.slice(15, 20)),
    city: cities.newYork,
    daysSinceUpdate: 30,
    gradient: { startColor: '#FFBCAF', endColor: '#FFE9A8' },
  },
  /** Without a gradient. */
  firstDates: {
    guideId: '5003',
    name: 'First Dates',
    owner: nora,
    cover: 'stars',
    eventIds: idsOf(newYork.slice(20, 24)),
    city: cities.newYork,
    daysSinceUpdate: 12,
  },
  london: {
    guideId: '5004',
    name: 'East London After Dark',
    owner: felix,
    cover: 'house',
    eventIds: idsOf(inCity(cities.london).slice(0, 6)),
    city: cities.london,
    daysSinceUpdate: 1,
    gradient: { startColor: '#B9C7FF', endColor: '#F1F1FF' },
  },
  /** 200 events, some of them twice. */
  everything: {
    guideId: '5005',
    name: 'Everything at Once',
    owner: nora,
    cover: 'salsa',
    eventIds: idsOf([...pictured, ...pictured].slice(0, 200)),
    daysSinceUpdate: 9,
    gradient: { startColor: '#FFE9A8', endColor: '#CEFF58' },
  },
  /** The app takes it for invalid: it has no name. */
  broken: { guideId: '5006', name: '', owner: felix, cover: 'books', eventIds: [], daysSinceUpdate: 90 },
} satisfies Record<string, FakeGuide>;
