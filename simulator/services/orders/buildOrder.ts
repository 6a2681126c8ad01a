/*
 * Turns a few given fields into complete orders, attendees, barcodes and refund requests.
 * buildOrder settles the id, buyer, creation time and event first, because the attendees are
 * completed from them, and the costs are then summed from the attendees. What is given wins over
 * the defaults. OrderService uses completeRefundRequest as well, for requests made while running.
 */
import { subDays } from 'date-fns';
import { firstStart } from '../events/calendar';
import { eventCatalogue, type FakeEvent } from '../events/eventCatalogue';
import { type EventRecord, eventRecord } from '../events/eventRecord';
import { utcText } from '../events/eventTimes';
import { buildCosts, sumCosts } from '../money/buildCosts';
import { people } from '../people/people';
import type { AttendeeRecord, BarcodeRecord, OrderRecord, RefundRequestRecord } from './OrderRecord';

/**
 * The nested parts may be as incomplete as the order itself; buildOrder fills them in one by one.
 */
export interface OrderFields extends Partial<Omit<OrderRecord, 'event' | 'attendees' | 'refund_requests'>> {
  event?: Partial<EventRecord>;
  attendees?: Partial<AttendeeRecord>[];
  refund_requests?: Partial<RefundRequestRecord>[];
}

/** An order of one paid ticket, changed by what is given. Parts of it are completed in the same way. */
export function buildOrder(
  fields: OrderFields = {},
  of: FakeEvent = eventCatalogue.harbourLights,
): OrderRecord {
  const id = fields.id ?? '7000000001';
  const buyer = namedProfile(fields.name ?? people.maya.name, fields.email ?? people.maya.email);
  const created = fields.created ?? utcText(subDays(firstStart(), 20));
  // The merge is shallow: a given start or refund_policy replaces the whole of that part.
  const event = { ...eventRecord(of), ...fields.event };
  // Without attendees one empty entry stands in and becomes one ticket; an empty list stays empty.
  const attendees = (fields.attendees ?? [{}]).map((attendee, index) =>
    completeAttendee({ order_id: id, event_id: event.id, created, ...attendee }, index, buyer, of),
  );
  // The order of the spreads matters. The given fields come after the defaults, and the completed
  // parts after the given fields, which hold them only in their incomplete form.
  return {
    status: 'placed',
    changed: created,
    costs: sumCosts(
      attendees.map(attendee => attendee.costs),
      of.currency,
    ),
    is_pending_order_form: false,
    time_remaining: null,
    ...buyer,
    ...fields,
    id,
    created,
    event,
    attendees,
    refund_requests: (fields.refund_requests ?? []).map(request =>
      completeRefundRequest(request, id, buyer.name),
    ),
  };
}

function completeAttendee(
  attendee: Partial<AttendeeRecord> & Pick<AttendeeRecord, 'order_id' | 'event_id' | 'created'>,
  index: number,
  buyer: AttendeeRecord['profile'],
  { ticketClasses, currency }: FakeEvent,
): AttendeeRecord {
  // The first attendee of order "7000000001" gets "70000000011", and the barcode "70000000011001".
  const id = attendee.id ?? `${attendee.order_id}${index + 1}`;
  // A missing or unknown class falls back to the first one of the event.
  const ticketClass = ticketClasses.find(each => each.id === attendee.ticket_class_id) ?? ticketClasses[0];
  return {
    ticket_class_id: ticketClass.id,
    ticket_class_name: ticketClass.name,
    profile: buyer,
    barcodes: [buildBarcode(`${id}001`, attendee.created)],
    costs: buildCosts(ticketClass.price, currency),
    answers: [],
    cancelled: false,
    refunded: false,
    checked_in: false,
    status: 'Attending',
    changed: attendee.created,
    quantity: 1,
    delivery_method: 'electronic',
    affiliate: null,
    guestlist_id: null,
    variant_id: null,
    invited_by: null,
    ...attendee,
    id,
  };
}

export const buildBarcode = (barcode: string, created = utcText(new Date())): BarcodeRecord => ({
  barcode,
  status: 'unused',
  qr_code_url: '',
  is_printed: false,
  checkin_type: 0,
  created,
  changed: created,
});

/**
 * The id is the order's with a 9 behind it, so "7000000001" gives "70000000019". A second request
 * for the same order needs an id of its own.
 */
export const completeRefundRequest = (
  request: Partial<RefundRequestRecord>,
  orderId: string,
  from: string,
): RefundRequestRecord => ({
  id: `${orderId}9`,
  status: 'pending',
  from_name: from,
  message: '',
  reason: 'no_longer_able_to_attend',
  last_message: null,
  last_reason: null,
  items: [{ order_id: orderId, quantity_processed: 0, processed_date: null }],
  ...request,
});

/** "Maya Lindqvist" with her parts, as profiles and orders hold them. */
export function namedProfile(name: string, email: string): AttendeeRecord['profile'] {
  // Only the first word is the first name: "One Two Three" gives "One" and "Two Three", and a
  // single word leaves the last name empty.
  const [first = '', ...rest] = name.split(' ');
  return { name, first_name: first, last_name: rest.join(' '), email };
}
