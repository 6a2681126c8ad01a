/*
 * Keeps each user's orders and answers the routes that read, cancel and refund them. All access
 * goes through ofUser, whose first call for a user builds the initial orders and keeps a JSON text
 * of each. Handlers then change the stored orders in place. The state getter finds those changes
 * by comparing the orders with the texts, and the setter lays them over the initial orders again.
 */
import { type Routes, type ServiceRequest, signedIn } from '../backend/routes';
import { refusal, ServiceError } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { people } from '../people/people';
import { completeRefundRequest } from './buildOrder';
import { expandOrder } from './expandOrder';
import { initialOrders } from './initialOrders';
import type { AnswerRecord, OrderRecord } from './OrderRecord';

/** Everybody's orders, and what has been done to them since the last reset. */
export class OrderService {
  /** Orders on one page of a list. */
  pageSize = 50;
  /**
   * The current orders by user id; a user is missing here until ofUser is first called for them.
   */
  private orders = new Map<string, OrderRecord[]>();
  /** Each user's initial orders as JSON, by id. */
  private initial = new Map<string, Map<string, string>>();

  readonly platformRoutes: Routes = {
    'GET /users/me/orders': ({ user, data }) => {
      // Filtered and sorted before the page is cut, so that a continuation goes on in the same
      // order.
      const orders = listed(this.ofUser(signedIn(user).id), data.time_filter);
      const { page, pagination } = takePage(orders, data.continuation, this.pageSize);
      return { orders: page.map(order => expandOrder(order, data.expand)), pagination };
    },
    'GET /orders/:id': request => expandOrder(this.requested(request), request.data.expand),
    'POST /orders/:id/cancel': request => {
      const order = this.requested(request);
      if (order.costs.gross.value > 0) return refusal('Only free orders can be cancelled.');
      // This is the stored order, so the cancellation shows in later responses and in the state.
      order.status = 'cancelled';
      order.attendees = order.attendees?.map(attendee => ({
        ...attendee,
        cancelled: true,
        status: 'Not Attending',
      }));
      return { cancelled: true };
    },
    'POST /refund_requests': ({ user, data }) => {
      const { items, message, reason, from_name } = data as unknown as RefundRequestBody;
      // Only the first item decides which order is meant; an empty list finds none and is refused.
      const order = this.ofUser(signedIn(user).id).find(({ id }) => id === items[0]?.order_id);
      if (!order) return refusal('There is no such order.');
      if (order.refund_requests?.length) return refusal('A refund has been requested already.');
      const request = completeRefundRequest({ message, reason }, order.id, from_name);
      order.refund_requests = [request];
      return request;
    },
  };

  readonly webRoutes: Routes = {
    'GET /attendee-tickets/app/api/v1/orders/:id/tickets': request => this.requested(request),
  };

  ofUser(userId: string): OrderRecord[] {
    const known = this.orders.get(userId);
    if (known) return known;
    const orders = initialOrders(userId);
    this.orders.set(userId, orders);
    // The texts have to be taken before anybody gets hold of the orders, or a change made earlier
    // would pass for the initial state.
    this.initial.set(userId, new Map(orders.map(order => [order.id, JSON.stringify(order)])));
    return orders;
  }

  /** Only the changes: all orders together would not fit into the browser's session storage. */
  get state(): OrderChanges[] {
    // Covers only the users whose orders have been built; the others have nothing to report.
    return [...this.initial].map(([userId, initial]) => {
      const orders = this.ofUser(userId);
      const ids = new Set(orders.map(({ id }) => id));
      // An added order has no initial text, so it counts as changed too. A change that is undone
      // drops out again.
      return {
        userId,
        changed: orders.filter(order => initial.get(order.id) !== JSON.stringify(order)),
        withdrawn: [...initial.keys()].filter(id => !ids.has(id)),
      };
    });
  }

  set state(changes: OrderChanges[]) {
    for (const { userId, changed, withdrawn } of changes) {
      // Both calls reach ofUser, so the initial orders and their texts exist before the changes
      // are applied, and the next reading of the state reports the same changes again.
      for (const order of changed) this.add(userId, order);
      for (const id of withdrawn) this.withdraw(userId, id);
    }
  }

  /** A new order appears, or takes the place of one with the same id. */
  add(userId: string, order: OrderRecord) {
    // Keeps ids unique. The list has to be fetched again afterwards, because withdraw puts a new
    // array in the map; a replaced order moves to the end.
    this.withdraw(userId, order.id);
    this.ofUser(userId).push(order);
  }

  withdraw(userId: string, orderId: string) {
    const others = this.ofUser(userId).filter(({ id }) => id !== orderId);
    this.orders.set(userId, others);
  }

  /** Whoever's it is: signed links open without sign-in. */
  find(orderId: string | undefined): OrderRecord | undefined {
    // Users already known come first, then the remaining people, whose initial orders are built as
    // the search reaches them.
    const owners = new Set([...this.orders.keys(), ...Object.values(people).map(({ id }) => id)]);
    for (const owner of owners) {
      const order = this.ofUser(owner).find(({ id }) => id === orderId);
      if (order) return order;
    }
    return undefined;
  }

  answerQuestions(orderId: string, answers: Pick<AnswerRecord, 'question' | 'answer'>[]) {
    const order = this.find(orderId);
    if (!order) return;
    order.is_pending_order_form = false;
    for (const attendee of order.attendees ?? []) {
      // Every attendee gets the same answers in place of any earlier ones, with question ids
      // counted from "1".
      attendee.answers = answers.map((each, index) => ({
        question_id: `${index + 1}`,
        type: 'text',
        ...each,
      }));
    }
  }

  private requested({ user, params }: ServiceRequest) {
    // Looks only among the user's own orders, so somebody else's order gives the same 404 as an
    // unknown id.
    const order = this.ofUser(signedIn(user).id).find(({ id }) => id === params.id);
    if (!order) throw new ServiceError(404, 'This account has no such order');
    return order;
  }
}

interface OrderChanges {
  userId: string;
  changed: OrderRecord[];
  withdrawn: string[];
}

interface RefundRequestBody {
  from_name: string;
  message: string;
  reason: string;
  items: { order_id: string }[];
}

/** Past orders latest first, the others soonest first. */
function listed(orders: OrderRecord[], timeFilter: unknown) {
  const now = Date.now();
  // Any other filter, or none, gives the orders that are not past. Below, "<" binds before "===",
  // so the comparison with now is what has to equal this flag.
  const past = timeFilter === 'past';
  return orders
    .filter(order => endOf(order) < now === past)
    .sort((a, b) => (past ? endOf(b) - endOf(a) : endOf(a) - endOf(b)));
}

/**
 * An order without an event is placed by the time it was created.
 */
const endOf = ({ event, created }: OrderRecord) => Date.parse(event?.end?.utc ?? created);
