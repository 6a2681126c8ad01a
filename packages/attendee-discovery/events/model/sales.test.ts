/*
 * Pins down how sales data decides an event's badge, its place in two filtered lists and its price
 * text. Most rows change one or two fields of an otherwise plain event, so a failing row points at
 * one rule. Badges are tested on mapped events, while the filters take the records as they are
 * read.
 */
import type { DestinationEvent, TicketAvailability } from './DestinationEvent';
import { filterEvents, filterForVibesEvents } from './filterEvents';
import { getPrice } from './getPrice';
import { getSignal } from './getSignal';
import { mapEvent } from './mapEvent';

type Sales = DestinationEvent['event_sales_status'];

/**
 * `rest` is spread last, so it can replace the id as well as add fields.
 */
const event = (
  sales: Sales,
  tickets?: TicketAvailability,
  rest?: Partial<DestinationEvent>,
): DestinationEvent => ({
  eid: '1',
  event_sales_status: sales,
  ticket_availability: tickets,
  ...rest,
});
const onSale = { sales_status: 'on_sale' };
/**
 * Negative hours lie in the past. The time is fixed when the table is built, and a whole hour
 * either way keeps slow runs from changing the outcome.
 */
const endingIn = (hours: number) => ({
  ...onSale,
  end_sales_date: { utc: new Date(Date.now() + hours * 3_600_000).toISOString() },
});
const urgent = (categories: string[], messages: string[] = []) => ({
  urgency_signals: { categories, messages },
});

// Rows with two possible badges show which wins: cancellation over popularity, sold out over ended
// sales, and not yet on sale over free. Without a sales status even a cancelled event has no
// badge, and the parent of a series doesn't show its own sold-out status. A free event is spared
// the check for available tickets. An unknown category leaves the badge empty even beside a known
// message.
it.each([
  [
    'cancelled and popular',
    event({ ...onSale, message_code: 'event_cancelled' }, {}, urgent(['popular'])),
    'canceled',
  ],
  ['cancelled without a status', event({ message_code: 'event_cancelled' }), null],
  ['postponed', event({ ...onSale, message_code: 'event_postponed' }), 'postponed'],
  ['sold out', event(endingIn(-1), { is_sold_out: true }), 'sold_out'],
  ['a sold-out series', event({ sales_status: 'sold_out' }, {}, { num_children: 2 }), null],
  ['past its sales end', event(endingIn(-1)), 'sales_ended'],
  ['before its sales end', event(endingIn(1)), null],
  [
    'free but not on sale yet',
    event({ sales_status: 'not_yet_on_sale' }, { is_free: true }),
    'not_yet_on_sale',
  ],
  ['without tickets', event(onSale, { has_available_tickets: false }), 'unavailable'],
  ['free and new', event(onSale, { is_free: true, has_available_tickets: false }, urgent(['new'])), 'new'],
  ['urgent in both ways', event(onSale, {}, urgent(['popular', 'earlyBird'], ['fewTickets'])), 'early_bird'],
  ['low on tickets', event(onSale, {}, urgent([], ['few_tickets'])), 'few_tickets'],
  ['in an unknown category', event(onSale, {}, urgent(['unknown'], ['goingFast'])), null],
])('picks the badge of an event that is %s', (_name, record, badge) => {
  // Mapping first matters for the row with two categories: it moves `earlyBird` ahead of
  // `popular`.
  expect(getSignal(mapEvent(record, false))).toBe(badge);
});

// The two flags are the expected results for the feed and for vibes. They part in two rows: a
// missing status is accepted just for vibes, and a series that isn't on sale just for the feed.
it.each([
  ['on sale', event(endingIn(1)), true, true],
  ['hidden', event(onSale, {}, { eid: 'hidden' }), false, false],
  ['without a status', event(undefined), false, true],
  [
    'a series that is not on sale',
    event({ sales_status: 'unavailable' }, {}, { num_children: 2 }),
    true,
    false,
  ],
  ['past its sales end', event(endingIn(-1)), false, false],
  ['sold out', event(onSale, { is_sold_out: true }), false, false],
  ['without tickets', event(onSale, { has_available_tickets: false }), false, false],
])('filters an event that is %s', (_name, record, inFeed, inVibes) => {
  expect(filterEvents([record], ['hidden'])).toEqual(inFeed ? [record] : []);
  expect(filterForVibesEvents([record], ['hidden'])).toEqual(inVibes ? [record] : []);
});

// Amounts are in hundredths, so 2500 is 25 and 1050 is 10.50. Whole amounts lose their decimals,
// and thousands aren't grouped. An invalid currency code gives no text instead of an error.
it.each([
  [2500, 'USD', 'From $25'],
  [1050, 'EUR', 'From €10.50'],
  [123456, 'CAD', 'From CA$1234.56'],
  [300000, 'JPY', 'From ¥3000'],
  [2500, 'dollars', undefined],
  [undefined, 'USD', undefined],
])('prices %p %s as %p', (value, currency, text) => {
  const ticket_availability = { minimum_ticket_price: { value, currency } };
  expect(getPrice({ isFree: false, ticket_availability })).toBe(text);
  // Free wins over any price, even in the rows whose price can't be shown.
  expect(getPrice({ isFree: true, ticket_availability })).toBe('Free');
});
