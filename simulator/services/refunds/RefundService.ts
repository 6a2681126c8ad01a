/*
 * Serves the refund endpoints and keeps each request inside the order it concerns. Every route
 * that touches an order first goes through `ownOrder`, which checks the token, the user and the
 * ownership. `take` validates a new request, stores it on the order and notes the chosen attendee
 * ids in `state`; `decide` later settles that request and marks the attendees.
 * `concernedAttendees` reads `state` back for both the details and the decision, so the order and
 * `state` have to be written together.
 */
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { utcText } from '../events/eventTimes';
import { completeRefundRequest } from '../orders/buildOrder';
import type { OrderRecord } from '../orders/OrderRecord';
import type { OrderService } from '../orders/OrderService';
import { refundReasons } from './refundReasons';
import { detailsResponse, orderResponse, refundableAttendees } from './refundResponses';

const BASE = '/refund-mobile/api/refundrequest';

/** Takes refund requests and writes them into the platform's orders. */
export class RefundService {
  /** The tickets that each request names, by order id. The request itself is kept in its order. */
  state: Record<string, string[]> = {};

  constructor(private readonly orders: OrderService) {}

  readonly routes: Routes = {
    [`GET ${BASE}/reasons`]: () => ({ reasons: refundReasons }),
    [`GET ${BASE}/orders/:order`]: request => orderResponse(this.ownOrder(request)),
    [`GET ${BASE}/payments/:order`]: request => {
      // Called for its checks alone: it throws before the payment text can be returned for an
      // order that is not the user's.
      this.ownOrder(request);
      return { methodDescription: 'Card ending in 4242' };
    },
    [`GET ${BASE}/orders/:order/requests/:request`]: request => {
      const order = this.ownOrder(request);
      const found = order.refund_requests?.find(({ id }) => id === request.params.request);
      if (!found) throw new ServiceError(404, 'This order has no such request');
      return detailsResponse(order, found, this.concernedAttendees(order));
    },
    [`POST ${BASE}/requests`]: request =>
      this.take(this.ownOrder(request, request.data.orderId), request.data),
  };

  /** The organizer's response to the request of an order. */
  decide(orderId: string, status: 'completed' | 'denied' | 'disputed') {
    // The first request is the one decided, which matches `take`: it stores a single request and
    // refuses a second one.
    const order = this.orders.find(orderId);
    const request = order?.refund_requests?.[0];
    if (!order || !request) throw new Error(`Order ${orderId} has no refund request`);
    // A denial or dispute concerns no attendees, so nothing is marked below and
    // `quantity_processed` becomes 0.
    const refunded = status === 'completed' ? this.concernedAttendees(order) : [];
    for (const attendee of refunded) Object.assign(attendee, { refunded: true, status: 'Refunded' });
    request.status = status;
    request.items = [
      { order_id: orderId, quantity_processed: refunded.length, processed_date: utcText(new Date()) },
    ];
  }

  /**
   * All checks come before the first write, so a refused request leaves both the order and `state`
   * as they were.
   */
  private take(order: OrderRecord, { reason, message, items }: ServiceRequest['data']) {
    const attendeeIds: string[] = Array.isArray(items) ? items.map(item => item?.attendeeId) : [];
    const refundable = refundableAttendees(order).filter(({ id }) => attendeeIds.includes(id));
    const knownReason = refundReasons.find(({ id }) => id === reason);
    if (order.refund_requests?.length)
      return refused('ALREADY_REQUESTED', 'A refund has been requested already.');
    if (!knownReason) return refused('INVALID_REASON', 'This reason is not known.');
    if (typeof message !== 'string' || !message.trim())
      return refused('INVALID_MESSAGE', 'A message is required.');
    // Equal lengths mean that each id named a different refundable ticket. Two ids of which one is
    // unknown give 1 against 2, and so does the same id sent twice; both are refused, as is an
    // empty list.
    if (refundable.length === 0 || refundable.length !== attendeeIds.length) {
      return refused('INVALID_ITEMS', 'These tickets cannot be refunded.');
    }
    const request = completeRefundRequest({ reason: knownReason.id, message }, order.id, order.name);
    order.refund_requests = [request];
    this.state[order.id] = attendeeIds;
    return { legacyRefundRequestId: request.id };
  }

  /** A request that came another way concerns the refunded tickets, or else the whole order. */
  private concernedAttendees({ id, attendees = [] }: OrderRecord) {
    // With ids noted, they decide; without them, the `refunded` flags do. If neither picks anyone,
    // the whole order is returned.
    const ids = this.state[id];
    const concerned = attendees.filter(attendee => (ids ? ids.includes(attendee.id) : attendee.refunded));
    return concerned.length > 0 ? concerned : attendees;
  }

  /**
   * An order of another account gets the same 404 as one that does not exist. The id comes from
   * the path unless the caller passes one, as the POST route does from its body.
   */
  private ownOrder({ user, params, data }: ServiceRequest, orderId: unknown = params.order) {
    if (!data.token) throw new ServiceError(401, 'The token parameter is missing');
    const order = this.orders.ofUser(signedIn(user).id).find(({ id }) => id === orderId);
    if (!order) throw new ServiceError(404, 'This account has no such order');
    return order;
  }
}

/** The service sends its refusals with status 200. */
const refused = (errorId: string, errorMessage: string) => [{ errorId, errorMessage }];
