import { Logger } from '../../logger/Logger';
import { asList, asRecord, asText, asTextOrDigits } from '../../outsideData/readers';
import { fetchPages, type Page } from '../../requests/fetchPages';
import { platformApi } from '../../requests/platformApi';
import { type NetworkTraceConfig, traceRequest } from './organizerMetrics';

/** An order for an event of the past, as far as it is read. The platform leaves out any part at times. */
export interface PastOrder {
  /** All its tickets were cancelled or refunded. */
  isWithdrawn?: boolean;
  event?: {
    id?: string | null;
    name?: { text?: string | null } | null;
    start?: { utc?: string | null } | null;
    end?: { utc?: string | null } | null;
    /** The public id. */
    organizer_id?: string | null;
    organizer?: { name?: string | null } | null;
  } | null;
}

interface OrdersPage extends Page {
  orders?: unknown;
}

/** Nobody waits for the whole past of a user who goes out every night. */
const MAX_PAGINATION_PAGES = 2;

/** The signed-in user's past orders, latest first. None after a failure. */
export async function getPastOrders(traceConfig: NetworkTraceConfig): Promise<PastOrder[]> {
  const trace = traceRequest(traceConfig);
  try {
    const { orders, ...reading } = await readPages();
    trace.succeeded({ orderCount: orders.length, ...reading });
    return orders;
  } catch (error) {
    trace.failed(error);
    Logger.log('ticketsApiClient', 'getPastOrders', error);
    return [];
  }
}

async function readPages() {
  const { pages, hitPageLimit } = await fetchPages(requestPage, {
    maxPages: MAX_PAGINATION_PAGES,
    requireHasMore: true,
  });
  const last = pages.at(-1)?.pagination;
  if (hitPageLimit) {
    console.warn(
      '[ticketsApiClient] Reached pagination page limit while fetching past orders. Consider increasing MAX_PAGINATION_PAGES if necessary.',
    );
  } else if (last?.has_more_items && !last.continuation) {
    console.warn(
      '[ticketsApiClient] Pagination indicated more items but no continuation token was provided. Stopping pagination early.',
    );
  }
  return {
    orders: pages.flatMap(page => asList(page.orders, readPastOrder) ?? []),
    // The diagnostics count the pages after which more was to come.
    pagesRetrieved: pages.filter(page => page.pagination?.has_more_items).length,
    hitPaginationLimit: hitPageLimit,
  };
}

function readPastOrder(value: unknown): PastOrder | undefined {
  const order = asRecord(value);
  if (!order) return undefined;
  const event = asRecord<PastOrder['event']>(order.event);
  if (!event) return {};
  const attendees = asList(order.attendees, asRecord) ?? [];
  return {
    isWithdrawn: attendees.length > 0 && attendees.every(({ cancelled, refunded }) => cancelled || refunded),
    event: {
      id: asTextOrDigits(event.id),
      name: { text: asText(asRecord(event.name)?.text) },
      start: { utc: asText(asRecord(event.start)?.utc) },
      end: { utc: asText(asRecord(event.end)?.utc) },
      organizer_id: asTextOrDigits(event.organizer_id),
      organizer: { name: asText(asRecord(event.organizer)?.name) },
    },
  };
}

const requestPage = (continuation: string | undefined) =>
  platformApi.get<OrdersPage>('users/me/orders/', {
    time_filter: 'past',
    expand: 'attendees,event.organizer',
    ignore_pending_order_form: 'true',
    continuation,
  });
