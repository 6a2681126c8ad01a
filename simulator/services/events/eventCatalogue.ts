/*
 * Holds a handful of hand-written events with fixed ids, beside the shape that generated listings
 * extend. Dates are relative: an event gives a day counted from the phone's first start, a clock
 * time and a length, and real moments are worked out from these elsewhere. The listings take in
 * all entries under the category "Other". The closing `satisfies` checks each entry against the
 * shape yet keeps the keys known, so that a misspelled one fails to compile.
 */
import { type FakeOrganizer, organizers } from '../organizers/organizers';
import { type FakeVenue, venues } from './venues';

/**
 * With an 18:00 start, a check-in from -1 to 3 runs from 17:00 to 21:00. Fractions work too: -0.5
 * is half an hour before the start.
 */
interface FakeTicketClass {
  id: string;
  name: string;
  /** In the currency's smallest unit. */
  price: number;
  /** Hours from the event's start at which the doors open and close for this class; none means at any time. */
  checkIn?: { from: number; to: number };
}

export interface FakeEvent {
  /**
   * Must be unique, as lookups take the first match. Generated listings count up from
   * 982000000001, so ids that begin with 981 stay clear of them.
   */
  id: string;
  title: string;
  summary: string;
  organizer: FakeOrganizer;
  /** None for an event that takes place online. */
  venue: FakeVenue | null;
  /**
   * Counted on the calendar of the venue's time zone, where 0 is the day of the first start.
   */
  day: number;
  /**
   * On the venue's clock, with two digits for the hour. Times are compared as text when events are
   * sorted and when nightlife is picked, so "6:30" would land after "21:00".
   */
  at: string;
  /**
   * May be a fraction: 1.5 from 17:00 ends at 18:30.
   */
  hours: number;
  /**
   * Decides what a price means: 3900 in EUR is 39 euros, but 8500 in JPY is 8500 yen.
   */
  currency: string;
  /**
   * The tuple type rules out an empty list, since other code reads the first class and takes the
   * lowest price without a check.
   */
  ticketClasses: [FakeTicketClass, ...FakeTicketClass[]];
  picture: FakePicture | null;
}

interface FakePicture {
  /** As the organizer gave it. */
  original: string;
  /** Width over height. */
  aspectRatio: number;
  /** Cropped to twice as wide as high. */
  wide: string;
}

/**
 * A picture that is already twice as wide as high serves as its own crop. Others need a second
 * file: "ceramics", with ratio 1, points to ceramics-wide.svg.
 */
const picture = (name: string, aspectRatio: number): FakePicture => ({
  original: `/pictures/events/${name}.svg`,
  aspectRatio,
  wide: `/pictures/events/${aspectRatio === 2 ? name : `${name}-wide`}.svg`,
});

/** Events that orders, cards and friends speak of alike. */
export const eventCatalogue = {
  harbourLights: {
    id: '981000000101',
    title: 'Harbour Lights Festival',
    summary: 'Three stages between the cranes, one long evening on the water.',
    organizer: organizers.harbour,
    venue: venues.pierNine,
    day: 5,
    at: '18:00',
    hours: 6,
    currency: 'EUR',
    ticketClasses: [
      { id: '81000101', name: 'General admission', price: 3900, checkIn: { from: -1, to: 3 } },
      { id: '81000102', name: 'Grandstand', price: 6400 },
    ],
    picture: picture('harbour-lights', 2),
  },
  lateJazz: {
    id: '981000000102',
    title: 'Late Night Jazz at the Boiler House',
    summary: 'A quintet, a low ceiling and a bar that stays open.',
    organizer: organizers.boilerHouse,
    venue: venues.boilerHouse,
    day: 12,
    at: '22:30',
    hours: 3,
    currency: 'GBP',
    ticketClasses: [{ id: '81000201', name: 'Standing', price: 1800 }],
    picture: picture('late-jazz', 3 / 4),
  },
  ceramics: {
    id: '981000000103',
    title: 'First Bowl: Two Hours at the Potter’s Wheel',
    summary: 'Clay, an apron and patient teachers are there. Bring short fingernails.',
    organizer: organizers.openStudio,
    venue: venues.openStudio,
    day: 9,
    at: '10:00',
    hours: 2,
    currency: 'USD',
    ticketClasses: [{ id: '81000301', name: 'Seat at the wheel', price: 5500 }],
    picture: picture('ceramics', 1),
  },
  riverRun: {
    id: '981000000104',
    title: 'Riverside Dawn Run',
    summary: 'Five easy miles before the city wakes up. Coffee at the finish.',
    organizer: organizers.trailClub,
    venue: venues.riverside,
    day: 3,
    at: '06:30',
    hours: 2,
    currency: 'USD',
    ticketClasses: [{ id: '81000401', name: 'Runner', price: 0 }],
    picture: picture('river-run', 16 / 9),
  },
  openAirFilm: {
    id: '981000000105',
    title: 'Silent Classics under the Open Sky',
    summary: 'A screen between two trees and a pianist who has seen the film a hundred times.',
    organizer: organizers.harbour,
    venue: venues.hilltop,
    day: 20,
    at: '20:15',
    hours: 3,
    currency: 'USD',
    ticketClasses: [
      { id: '81000501', name: 'Blanket for two', price: 4200 },
      { id: '81000502', name: 'Donation', price: 1000 },
    ],
    picture: picture('open-air-film', 2),
  },
  lanternWalk: {
    id: '981000000106',
    title: 'Lantern Alley Food Walk',
    summary: 'Nine small kitchens, one narrow street.',
    organizer: organizers.openStudio,
    venue: venues.lanternAlley,
    day: 16,
    at: '19:00',
    hours: 3,
    currency: 'JPY',
    ticketClasses: [{ id: '81000601', name: 'Guest', price: 8500, checkIn: { from: -0.5, to: 0.5 } }],
    picture: picture('lantern-walk', 3 / 4),
  },
  typeTalk: {
    id: '981000000107',
    title: 'Letters That Everyone Can Read',
    summary: 'A type designer shows what makes small print legible.',
    organizer: organizers.openStudio,
    venue: null,
    day: 2,
    at: '17:00',
    hours: 1.5,
    currency: 'USD',
    ticketClasses: [{ id: '81000701', name: 'Listener', price: 1200 }],
    picture: picture('type-talk', 2),
  },
  noonPoetry: {
    id: '981000000108',
    title: 'Poetry at Noon',
    summary: 'Twenty minutes, three poems, wherever you are.',
    organizer: organizers.newcomer,
    venue: null,
    day: 7,
    at: '12:00',
    hours: 0.5,
    currency: 'USD',
    ticketClasses: [{ id: '81000801', name: 'Listener', price: 0 }],
    picture: null,
  },
} satisfies Record<string, FakeEvent>;
