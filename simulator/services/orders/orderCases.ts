/*
 * Builds one order for each named case, all by way of buildOrder. orderIds gives a case its name
 * and id, and cases holds the builder under the same name; buildOrderCases walks through the ids
 * and hands each builder its own. A builder states only what sets its case apart. Where a part has
 * to be missing, lacking takes it away afterwards, because buildOrder always fills it in.
 */
import { addHours, startOfHour, subDays, subHours } from 'date-fns';
import { firstStart } from '../events/calendar';
import { eventCatalogue as events } from '../events/eventCatalogue';
import { noRefunds, refundsUntil } from '../events/eventRecord';
import { dateRecord, eventTimes, utcText } from '../events/eventTimes';
import { buildOrder, namedProfile } from './buildOrder';
import type { OrderRecord } from './OrderRecord';

/** One order for every case that the ticket screens tell apart. */
export const orderIds = {
  threeTickets: '7100000001',
  firstWithoutBarcode: '7100000002',
  free: '7100000003',
  onlineWithLink: '7100000004',
  onlineWithoutLink: '7100000005',
  gifted: '7100000006',
  partlyRefunded: '7100000007',
  pendingRefund: '7100000008',
  pendingForm: '7100000009',
  farAway: '7100000010',
  underWay: '7100000011',
  ended: '7100000012',
  withoutEvent: '7100000013',
  unmappable: '7100000014',
} as const;

/**
 * Shared by several orders below, so replace an attendee's profile instead of changing it in
 * place.
 */
const ada = namedProfile('Ada Lindqvist', 'ada@example.com');
const ben = namedProfile('Ben Achterberg', 'ben.achterberg-van.der.woude@example.com');

/**
 * The type demands a builder for every name in orderIds, so a new id without one does not compile.
 */
const cases: Record<keyof typeof orderIds, (id: string) => OrderRecord> = {
  // The first ticket keeps the buyer's profile, the second has no barcode, and the third has a
  // seat and another ticket class. That class id has to exist in the default event, or the name
  // and price come from its first class.
  threeTickets: id =>
    buildOrder({
      id,
      attendees: [
        {
          answers: [
            answer('1', 'Do you need step-free access?', 'No, thank you'),
            answer('2', 'How will you come?', 'By ferry, with a folding bicycle'),
          ],
        },
        { profile: ada, barcodes: [] },
        { profile: ben, ticket_class_id: '81000102', assigned_unit: seat('B', '12', '7') },
      ],
    }),

  // The empty list has to be given: an attendee without a barcodes field gets one built.
  firstWithoutBarcode: id =>
    buildOrder(
      { id, attendees: [{ barcodes: [] }, { profile: ada }], event: { refund_policy: noRefunds } },
      events.lateJazz,
    ),

  // Nothing but the event makes this case, since the costs come from the price of its ticket
  // class.
  free: id => buildOrder({ id }, events.riverRun),

  onlineWithLink: id =>
    buildOrder(
      {
        id,
        event: {
          has_digital_content: {
            has_digital_content: true,
            digital_content_url: 'https://stream.example/letters-that-everyone-can-read',
          },
        },
      },
      events.typeTalk,
    ),

  onlineWithoutLink: id => buildOrder({ id }, events.noonPoetry),

  // An empty list would not do, as readers can tell it from a missing one.
  gifted: id => lacking('attendees', buildOrder({ id }, events.openAirFilm)),

  // One ticket in use, one refunded and one cancelled. The given items replace the default ones
  // whole, so the order id has to be repeated here. The costs still count all three tickets.
  partlyRefunded: id =>
    buildOrder(
      {
        id,
        attendees: [
          {},
          { profile: ada, refunded: true, status: 'Refunded' },
          { profile: ben, cancelled: true, status: 'Not Attending' },
        ],
        refund_requests: [
          {
            status: 'completed',
            message: 'Ada has to work that day.',
            items: [
              { order_id: id, quantity_processed: 1, processed_date: utcText(subDays(firstStart(), 4)) },
            ],
          },
        ],
        event: { ...eventTimes({ zone: 'America/New_York', day: 23, at: '10:00', hours: 2 }) },
      },
      events.ceramics,
    ),

  // The request has no status here and becomes "pending" in completeRefundRequest.
  pendingRefund: id =>
    buildOrder(
      {
        id,
        refund_requests: [{ message: 'The date no longer suits me.' }],
        event: { refund_policy: refundsUntil('1') },
      },
      events.ceramics,
    ),

  pendingForm: id =>
    buildOrder({ id, is_pending_order_form: true, attendees: [{}, { profile: ada }] }, events.openAirFilm),

  farAway: id => buildOrder({ id, attendees: [{}, { profile: ben }] }, events.lanternWalk),

  underWay: id => {
    // With a first start at 14:20 this is 14:00, and the event runs from 12:00 to 19:00, the seven
    // hours of its title.
    const now = startOfHour(firstStart());
    const times = {
      start: dateRecord(subHours(now, 2), 'Europe/London'),
      end: dateRecord(addHours(now, 5), 'Europe/London'),
    };
    const name = { text: 'Seven Hours of Jazz at the Boiler House' };
    return buildOrder({ id, event: { ...times, name } }, events.lateJazz);
  },

  // Bought on day -31, before the event on day -9. The status is given because expandOrder works
  // it out only for "live" events; this one stays "ended" however long ago it was.
  ended: id =>
    buildOrder(
      {
        id,
        created: utcText(subDays(firstStart(), 31)),
        attendees: [{ checked_in: true }, { profile: ada, checked_in: true }],
        event: { ...eventTimes({ zone: 'Europe/Berlin', day: -9, at: '18:00', hours: 6 }), status: 'ended' },
      },
      events.harbourLights,
    ),

  // The order list then goes by the creation time, 20 days before the first start.
  withoutEvent: id => lacking('event', buildOrder({ id })),

  unmappable: id => lacking('costs', buildOrder({ id }, events.noonPoetry)),
};

/**
 * Object.entries keeps the order in which the names are written, so the cases come out as orderIds
 * lists them.
 */
export const buildOrderCases = () =>
  Object.entries(orderIds).map(([name, id]) => cases[name as keyof typeof orderIds](id));

/** The platform does leave parts out, whatever its own description says. */
function lacking(part: keyof OrderRecord, order: OrderRecord): OrderRecord {
  // The deletion works on a copy, and the order passed in keeps its part.
  const rest = { ...order };
  delete rest[part];
  return rest;
}

const answer = (id: string, question: string, text: string) => ({
  question_id: id,
  type: 'text',
  question,
  answer: text,
});

/**
 * Block B, row 12, place 7 gives the unit id "B-12-7" and the description "Block B, Row 12, Seat
 * 7".
 */
const seat = (block: string, row: string, place: string) => ({
  unit_id: `${block}-${row}-${place}`,
  description: `Block ${block}, Row ${row}, Seat ${place}`,
  titles: ['Block', 'Row', 'Seat'],
  labels: [block, row, place],
  pairs: [
    ['Block', block],
    ['Row', row],
    ['Seat', place],
  ] as [string, string][],
});
