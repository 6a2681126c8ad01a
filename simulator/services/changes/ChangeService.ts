/*
 * Offers other dates and ticket types for a ticket, starts a transfer, and later moves the order.
 * Each route first finds the ticket among the orders of the signed-in user, then works out the
 * offers anew from its event. Starting a transfer changes nothing but a counter; the order itself
 * changes only in `complete`, which is called separately.
 */
import { settings } from 'attendee-common/settings';
import { format, parseISO } from 'date-fns';
import { fromZonedTime } from 'date-fns-tz';
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { dateRecord } from '../events/eventTimes';
import type { OrderService } from '../orders/OrderService';
import { type OtherDate, otherDatesOf } from './otherDates';
import { transferTickets } from './transferTickets';

/** Date and ticket type changes, up to the start of a transfer. The rest happens on the web site. */
export class ChangeService {
  state = { startedTransfers: 0 };

  constructor(private readonly orders: OrderService) {}

  readonly apiRoutes: Routes = {
    'GET /v3/orders/:order/attendees/:attendee/transferrable_events': request => {
      const { event, attendee } = this.ticketOf(request);
      if (attendee.assigned_unit) throw new ServiceError(403, 'A reserved seat cannot be transferred');
      const events = search(otherDatesOf(event), request.data as Record<string, string | undefined>);
      return { transferrable_events: events.map(toEventRecord), object_count: events.length };
    },
  };

  readonly webRoutes: Routes = {
    'GET /mytickets/:order/:attendee/transfer/:event/tickets': request => ({
      tickets: this.ticketsAt(request.params.event, request),
    }),
    'POST /mytickets/:order/:attendee/transfer/start': request => {
      // Browsers don't let a script set the matching cookie, so only the header is checked.
      if (!request.headers['x-csrftoken']) throw new ServiceError(403, 'The CSRF token is missing');
      // The event comes from the body here, not from the path, so it goes through the same check
      // as in the ticket list.
      const { eid, ticket_id_with_discount_id, price_difference } = request.data;
      const event = String(eid);
      const ticket = this.ticketsAt(event, request).find(
        each => each.id_with_discount_id === ticket_id_with_discount_id,
      );
      // The client must send back the price it was shown, as the same text: for "89000001_0" that
      // is "10.00", and the number 10 is refused.
      if (!ticket || ticket.price_difference !== price_difference) return { success: false };
      // Counted only after the checks, so a refused start uses up no number.
      const transfer = ++this.state.startedTransfers;
      const redirect_url = `${settings.webHosts.qa}/checkout-external?eid=${event}&transfer=${transfer}`;
      return { success: true, redirect_url };
    },
  };

  /** The user has finished on the web site: the order moves to another date. */
  complete(orderId: string, dateId: string) {
    const order = this.orders.find(orderId);
    const event = order?.event;
    const date = event && otherDatesOf(event).find(({ id }) => id === dateId);
    // An unknown order, an order without an event and a date that isn't on offer all end here.
    // Dates are derived from the order's present event, so after a move the ids of the earlier
    // offers no longer fit.
    if (!date) throw new Error(`Order ${orderId} cannot move to ${dateId}`);
    const { start, end } = event;
    // Day and time are the venue's clock: 20:30 on May 10 in New York becomes 00:30 UTC on May 11.
    const starts = fromZonedTime(`${date.day}T${date.time}`, start.timezone);
    // The new date lasts as long as the old one: an event of two and a half hours that now starts
    // at 20:30 ends at 23:00.
    const ends = new Date(starts.getTime() + Date.parse(end.utc) - Date.parse(start.utc));
    // A new object takes the place of the event, so whoever else holds the old record doesn't see
    // it change.
    order.event = {
      ...event,
      id: date.id,
      name: { ...event.name, text: date.name },
      start: dateRecord(starts, start.timezone),
      end: dateRecord(ends, start.timezone),
    };
  }

  private ticketsAt(eventId: string | undefined, request: ServiceRequest) {
    const { event, attendee } = this.ticketOf(request);
    // The ticket's own event counts too, because a change of ticket type stays there.
    const isOffered = [event, ...otherDatesOf(event)].some(({ id }) => id === eventId);
    if (!isOffered) throw new ServiceError(404, 'The ticket cannot move to this event');
    return transferTickets(attendee, eventId === event.id);
  }

  private ticketOf({ user, params }: ServiceRequest) {
    // Searching only the user's own orders makes another account's ticket look just like one that
    // doesn't exist: both give 404.
    const order = this.orders.ofUser(signedIn(user).id).find(({ id }) => id === params.order);
    const attendee = order?.attendees?.find(({ id }) => id === params.attendee);
    if (!order?.event || !attendee) throw new ServiceError(404, 'This account has no such ticket');
    return { event: order.event, attendee };
  }
}

function search(dates: OtherDate[], query: Record<string, string | undefined>) {
  const { name = '', sort_by = 'start_date', page = 1, page_size = 10 } = query;
  const sortKey = SORT_KEYS[sort_by];
  if (!sortKey) throw new ServiceError(400, 'This sort order is not known');
  // Pages count from 1: page 2 of size 10 ends at 20 and takes the items 10 to 19.
  const end = Number(page) * Number(page_size);
  return dates
    .filter(date => date.name.toLowerCase().includes(name.toLowerCase()))
    .filter(date => isWithin(date.day, query.start_date_from, query.start_date_to))
    .filter(date => isWithin(date.time, query.start_time_from, query.start_time_to))
    .sort((one, other) => sortKey(one).localeCompare(sortKey(other)))
    .slice(end - Number(page_size), end);
}

/**
 * Keys are compared as text, which gives the order in time only because days and times are padded
 * with zeros.
 */
const SORT_KEYS: Record<string, (date: OtherDate) => string> = {
  name: date => date.name,
  start_date: date => date.day + date.time,
  start_time: date => date.time,
};

/**
 * An absent bound defaults to the value itself and so holds. Both ends are included: "14:30"
 * passes from "14:30" on.
 */
const isWithin = (value: string, from = value, to = value) => from <= value && value <= to;

/**
 * The text has no offset, so it is read and written by the same local clock, and the venue's time
 * comes out unchanged.
 */
const toEventRecord = ({ id, name, day, time, capacity }: OtherDate) => ({
  event_id: id,
  event_name: name,
  start_date: format(parseISO(`${day}T${time}`), 'MMMM d, yyyy h:mm a'),
  remaining_capacity: capacity,
});
