/*
 * Checks how a raw response becomes the order that the screens use. Most tests take a sound
 * response from `buildOrder`, remove or replace one part, and map it. They hold a line between two
 * kinds of damage: what a ticket can do without gets a default, while broken costs or anything
 * that decides whether a ticket is valid must throw. The gap reports are read back from the calls
 * that the simulated host recorded.
 */
import { host } from 'simulator/host';
import { buildBarcode, buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import type { OrderResponse } from './OrderResponse';

const map = (order: OrderResponse) => mapOrderResponseToClientData(order);
const created = '2026-05-01T10:00:00Z';
/**
 * What the mapper puts in for a start or end that is missing: the order's creation date, with the
 * same text as UTC and local time.
 */
const orderDate = { utc: created, local: created, timezone: 'UTC' };

/**
 * Keeps the first argument of each `logAction` call, which holds the feature, label and
 * attributes.
 */
const loggedActions = () =>
  host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => action as Record<string, unknown>);

it('renames and flattens what the platform gives', () => {
  const raw = buildOrder({
    id: '71',
    created,
    attendees: [
      {
        refunded: false,
        answers: [{ question_id: '1', type: 'text', question: 'Hungry?', answer: 'Yes' }],
        assigned_unit: {
          unit_id: 'B-1',
          description: 'Row B',
          titles: ['Row'],
          labels: ['B'],
          pairs: [['Row', 'B']],
        },
      },
    ],
  });
  const [rawAttendee] = raw.attendees ?? [];
  // Expected values come from the raw response where possible, so they follow the builder when its
  // defaults change. `toMatchObject` ignores fields that are not listed here.
  expect(map(raw)).toMatchObject({
    id: '71',
    isGiftedTicket: false,
    created,
    firstName: 'Maya',
    isPendingOrderForm: false,
    timeRemaining: null,
    costs: {
      quorviaFee: { majorValue: raw.costs.quorvia_fee.major_value, value: raw.costs.quorvia_fee.value },
    },
    event: {
      title: raw.event?.name.text,
      start: raw.event?.start,
      organizerId: raw.event?.organizer_id,
      logoUrl: raw.event?.logo?.url,
      venueName: raw.event?.venue?.name,
      venueCity: raw.event?.venue?.address.city,
      latitude: raw.event?.venue?.latitude,
      numberOfBarcodes: 1,
    },
    attendees: [
      {
        ticketClassName: rawAttendee?.ticket_class_name,
        profile: { firstName: 'Maya', lastName: 'Lindqvist' },
        barcodes: [{ barcode: '711001', checkinType: 0 }],
        answers: [{ questionId: '1', question: 'Hungry?', answer: 'Yes' }],
        assignedUnit: { unitId: 'B-1', description: 'Row B' },
      },
    ],
  });
  // A response with an order id, an event and an event id must not report a gap.
  expect(loggedActions()).toEqual([]);
});

it('gives an order whose event is lost an event to show', () => {
  const order = map({ ...buildOrder({ id: '71', created }), event: undefined });
  // `toEqual` fails on a field that is not listed, so a new default for the placeholder has to be
  // added here. It does not tell an undefined `logoUrl` from an absent one.
  expect(order.event).toEqual({
    id: 'unknown',
    title: 'Event information unavailable',
    url: '',
    status: 'ended',
    start: orderDate,
    end: orderDate,
    organizerId: '',
    hideStartDate: false,
    hideEndDate: false,
    venueName: '',
    venueCity: '',
    venueRegion: '',
    venueCountry: '',
    isOnlineEvent: false,
    numberOfBarcodes: 0,
    shouldShowOrderForm: false,
    localizedAddressDisplay: null,
    latitude: null,
    longitude: null,
    digitalContentUrl: null,
    hasDigitalContent: null,
    summary: '',
    musicProperties: null,
    refundPolicy: null,
  });
});

it('dates an order without any date to this moment', () => {
  jest.setSystemTime(new Date('2026-06-01T08:00:00.500Z'));
  // `created` is empty rather than missing, so this fails if the mapper falls back only on null or
  // undefined.
  const { event } = map({ ...buildOrder(), created: '', event: null });
  expect(event.start).toEqual({
    utc: '2026-06-01T08:00:00.500Z',
    local: '2026-06-01T08:00:00.500Z',
    timezone: 'UTC',
  });
});

it('fills the gaps of an event', () => {
  // Takes the id out, so that the mapped order has to get its substitute.
  const { id, ...order } = buildOrder({ created });
  const mapped = map({ ...order, event: {}, is_pending_order_form: undefined, time_remaining: 90 });
  expect(mapped).toMatchObject({ id: 'unknown', timeRemaining: 90 });
  expect(mapped.isPendingOrderForm).toBeUndefined();
  // An empty event is still an event: its title is empty instead of the placeholder's text, and
  // its refund policy is an object. A null policy would make `completeOrder` take the event for
  // missing.
  expect(mapped.event).toMatchObject({
    id: 'unknown',
    title: '',
    start: orderDate,
    end: orderDate,
    venueName: '',
    localizedAddressDisplay: null,
    shouldShowOrderForm: false,
    musicProperties: { ageRestriction: null, presentedBy: null, doorTime: null, resourceUri: null },
    refundPolicy: {
      validityDays: null,
      refundMethods: [],
      isAttendeeAutomatedRefundAllowed: false,
      isRefundRequestAllowed: false,
    },
  });
});

it('knows a gifted ticket by its missing attendees', () => {
  expect(map({ ...buildOrder(), attendees: undefined })).toMatchObject({
    isGiftedTicket: true,
    attendees: [],
  });
  // An empty list is an answer from the platform, a missing one is not. Only the latter makes the
  // ticket a gifted one.
  expect(map({ ...buildOrder(), attendees: [] })).toMatchObject({ isGiftedTicket: false, attendees: [] });
});

// Four tickets, one of which counts. The first two have codes but are withdrawn, the third has
// only empty codes, and the fourth needs just one code that is not empty.
it('counts the tickets that can be scanned', () => {
  const order = buildOrder({
    attendees: [
      { refunded: true, barcodes: [buildBarcode('1')] },
      { cancelled: true, barcodes: [buildBarcode('3')] },
      { barcodes: [buildBarcode(''), buildBarcode('')] },
      { barcodes: [buildBarcode(''), buildBarcode('2')] },
    ],
  });
  expect(map(order).event.numberOfBarcodes).toBe(1);
});

// The latest date stands first in the list, so taking the last item's date would fail. The
// quantities give 1 + 2 + 1 = 4, and the null date sorts as an empty text before the real ones.
it.each([
  [
    'several',
    [item(1, '2026-04-15T00:00:00Z'), item(2, '2026-03-01T00:00:00Z'), item(1, null)],
    4,
    '2026-04-15T00:00:00Z',
  ],
  ['no', [], 0, ''],
] as const)('sums up a refund request of %s items', (_name, items, processed, processedDate) => {
  const order = buildOrder({ refund_requests: [{ items: [...items] }] });
  expect(map(order).refundRequests).toEqual([expect.objectContaining({ processed, processedDate })]);
});

function item(quantity_processed: number, processed_date: string | null) {
  return { order_id: '1', quantity_processed, processed_date };
}

// Each path names one part to delete. A default in its place would show a wrong price or hide that
// the attendee is damaged, so the order is refused.
it.each([
  ['costs', lacking(['costs'])],
  ['one of the costs', lacking(['costs', 'quorvia_fee'])],
  ["an attendee's profile", lacking(['attendees', '0', 'profile'])],
  ["an attendee's costs", lacking(['attendees', '0', 'costs'])],
  ["an attendee's answers", lacking(['attendees', '0', 'answers'])],
])('refuses an order without %s', (_part, order) => {
  expect(() => map(order)).toThrow();
});

function lacking(path: string[]): OrderResponse {
  // The copy keeps the deletion away from objects that the builder might share. As `JSON.parse`
  // returns `any`, parts that the type requires can be deleted too.
  const order = JSON.parse(JSON.stringify(buildOrder({ refund_requests: [{}] })));
  // Walks to the parent of the last name: for attendees, 0, profile it stops at the first attendee
  // and deletes `profile` there.
  const part = path.slice(0, -1).reduce((record, name) => record[name], order);
  delete part[path.at(-1) as string];
  return order;
}

it('reports what is missing without giving the ticket away', () => {
  const { id, ...order } = buildOrder({ id: '71' });
  map({ ...order, id: '' });
  map({ ...order, id, event: null });
  map({ ...order, id, event: {} });
  // Compares the attributes whole, so a report that also carried the order or a barcode would
  // fail. The order without an id still has an event and therefore reports only the id.
  expect(loggedActions()).toEqual([
    { feature: 'MyTickets', label: 'orderIdMissing', attributes: { missing: 'id' } },
    { feature: 'MyTickets', label: 'eventDataMissing', attributes: { order_id: '71', missing: 'event' } },
    { feature: 'MyTickets', label: 'eventIdMissing', attributes: { order_id: '71', missing: 'event.id' } },
  ]);
});

describe('a field of the wrong type', () => {
  // Sets one value at a dotted path and returns a changed copy. A number in the path works as a
  // list index, so attendees.0.refunded reaches the first attendee.
  function having(path: string, value: unknown): OrderResponse {
    const names = path.split('.');
    const order = JSON.parse(JSON.stringify(buildOrder({ refund_requests: [{}] })));
    names.slice(0, -1).reduce((record, name) => record[name], order)[names.at(-1) as string] = value;
    return order;
  }

  // Each row gives the path, the damaged value and what must come out. An id of 71 and a latitude
  // of 53.5 survive as text, whereas an object in place of a text becomes an empty one.
  it.each([
    ['id', 71, { id: '71' }],
    ['event.name.text', { en: 'Jazz' }, { event: { title: '' } }],
    ['event.start.utc', 1_790_000_000, { event: { start: { utc: '' } } }],
    ['event.end', [], { event: { end: { utc: '', local: '', timezone: '' } } }],
    ['event.venue.latitude', 53.5, { event: { latitude: '53.5' } }],
    ['attendees.0.ticket_class_name', {}, { attendees: [{ ticketClassName: '' }] }],
    ['attendees.0.ticket_class_name', undefined, { attendees: [{ ticketClassName: '' }] }],
    ['attendees.0.answers', [null], { attendees: [{ answers: [] }] }],
    ['costs.gross.value', null, { costs: { gross: { value: undefined } } }],
    ['refund_requests', {}, { refundRequests: [] }],
    ['refund_requests.0.items', undefined, { refundRequests: [{ processed: 0, processedDate: '' }] }],
    ['event', { start: { utc: 1 }, end: {} }, { event: { start: { utc: '' }, end: { utc: '' } } }],
  ])('is replaced where the ticket works without it: %s as %j', (path, value, expected) => {
    const order = map(having(path, value));
    expect(order).toMatchObject(expected);
    // The replacement must not cost the ticket its code: in every row the first attendee can still
    // be scanned.
    expect(order.attendees[0]?.barcodes?.[0]?.barcode).toBe('70000000011001');
  });

  // A default for these could make a withdrawn ticket look valid, or a ticket with attendees look
  // gifted or without a code. The mapping has to throw instead.
  it.each([
    ['event', 7],
    ['attendees', {}],
    ['attendees.0.barcodes', {}],
    ['attendees.0.barcodes.0', 7],
    ['attendees.0.barcodes.0.barcode', 7],
    ['attendees.0.cancelled', 1],
    ['attendees.0.refunded', 'no'],
  ])('is refused where it decides about the ticket: %s as %j', (path, value) => {
    expect(() => map(having(path, value))).toThrow();
  });
});
