/*
 * Checks the card that mapFromApi makes of an event: its fallback texts, price, start and badge.
 * The tables feed partial events through one helper and compare a single field of the result. The
 * start cases depend on a fixed current time and on the time zone of the device that runs them.
 */
import { Logger } from 'attendee-common';
import type { DestinationEvent } from '../DestinationEvent';
import { mapFromApi } from './mapFromApi';

/**
 * The id comes before the spread, so a case has to name only the fields it is about.
 */
const info = (event: DestinationEvent) => mapFromApi({ quorvia_event_id: '1', ...event }).fullEventCardInfo;

it('fills the gaps of an event that has only its id', () => {
  // toEqual passes over keys whose value is undefined, which is why adId, placementId, imageUrl,
  // badge and eventUrl aren't listed.
  expect(mapFromApi({ quorvia_event_id: '1' })).toEqual({
    id: { organicId: '1' },
    fullEventCardInfo: {
      id: '1',
      title: '',
      price: 'See event for price',
      dateTime: '',
      venue: 'See Event for Venue',
      isPromotedEvent: false,
    },
  });
});

// Values are hundredths even for the yen, so 150000 becomes ¥1500. Whole amounts lose their
// decimals, and is_free beats a price that is also there.
it.each([
  [{ is_free: true, minimum_ticket_price: { currency: 'USD', value: 2500 } }, 'Free'],
  [{ is_free: false }, 'See event for price'],
  [{ minimum_ticket_price: { currency: 'USD', value: 1999 } }, 'From $19.99'],
  [{ minimum_ticket_price: { currency: 'GBP', value: 2000 } }, 'From £20'],
  [{ minimum_ticket_price: { currency: 'CAD', value: 5 } }, 'From $0.05'],
  [{ minimum_ticket_price: { currency: 'JPY', value: 150000 } }, 'From ¥1500'],
])('writes the price of %j as %p', (ticket_availability, price) => {
  expect(info({ ticket_availability }).price).toBe(price);
});

/**
 * New York is four hours behind UTC in May, so this start is 23:00 UTC. A device twelve hours
 * ahead shows it as 11 am on the next day.
 */
const MAY = { start_date: '2030-05-03', start_time: '19:00', timezone: 'America/New_York' };
const inUtc = (utc: string) => ({ quorvia_event: { start: { utc } } });

// Where a case has both, the UTC start wins over the date and time of MAY: 00:30 UTC on May 4 is
// 8:30 pm on May 3 in New York.
it.each<[string, DestinationEvent, string]>([
  ['on the clock of its place', MAY, 'Fri, May 3, 2030 • 7 pm'],
  [
    'on the clock of the device if it is online',
    { ...MAY, is_online_event: true },
    'Sat, May 4, 2030 • 11 am',
  ],
  [
    "from the platform's own start",
    { ...MAY, ...inUtc('2030-05-04T00:30:00Z') },
    'Fri, May 3, 2030 • 8:30 pm',
  ],
  // Now the phone's clock has summer time, and on that day winter time.
  [
    'with the day that belongs to the time before midnight',
    { ...MAY, ...inUtc('2030-07-03T11:30:00Z'), is_online_event: true },
    'Wed, Jul 3, 2030 • 11:30 pm',
  ],
  ['not at all without a zone', { ...MAY, timezone: undefined, ...inUtc('2030-05-04T00:30:00Z') }, ''],
])('tells the start %s', (_case, event, text) => {
  // A December date, so that the offset of today differs from that of the July event. One hour
  // more would turn 11:30 pm on July 3 into 12:30 am on July 4.
  jest.setSystemTime(new Date('2029-12-15T12:00:00Z'));
  expect(info(event).dateTime).toBe(text);
});

it('logs a zone that the phone does not know, and shows no date', () => {
  // The empty mock keeps the expected message out of the test output.
  const log = jest.spyOn(Logger, 'log').mockImplementation();
  expect(info({ ...MAY, ...inUtc('2030-05-04T00:30:00Z'), timezone: 'Mars/Olympus' }).dateTime).toBe('');
  // Because the event has a UTC start, its date and time aren't converted, and the unknown zone
  // comes up just once, in the formatting.
  expect(log).toHaveBeenCalledTimes(1);
});

const status = (sales_status: string, message_code?: string) => ({
  event_sales_status: { sales_status, message_code },
});
const urgency = (messages: string[], categories: string[] = []) => ({
  urgency_signals: { messages, categories },
});

// The pairs with sold_out show that a message alone doesn't outrank the status, but a message with
// a category does. The last two show that a cancellation or postponement beats even that.
it.each<[DestinationEvent, string | undefined]>([
  [{}, undefined],
  [{ ...status('on_sale'), ...urgency([], ['new', 'early_bird']) }, 'early_bird'],
  [{ ...status('on_sale'), ...urgency(['few_tickets', 'going_fast'], ['popular']) }, 'going_fast'],
  [{ ...status('on_sale'), ...urgency(['fewTickets']) }, 'few_tickets'],
  [{ ...status('on_sale'), ...urgency(['last_call'], ['popular']) }, undefined],
  [{ ...status('sold_out'), ...urgency(['going_fast']) }, 'sold_out'],
  [{ ...status('sold_out'), ...urgency(['going_fast'], ['popular']) }, 'going_fast'],
  [{ ...status('unavailable'), quorvia_event: { start: {}, is_free: true } }, 'free'],
  [{ ...status('unavailable'), ticket_availability: { is_free: false } }, undefined],
  [{ ...status('on_sale', 'event_cancelled'), ...urgency(['going_fast'], ['popular']) }, 'canceled'],
  [{ ...status('unavailable', 'event_postponed'), ...urgency(['going_fast'], ['popular']) }, 'postponed'],
])('gives %j the badge %p', (event, badge) => {
  expect(info(event).badge).toBe(badge);
});
