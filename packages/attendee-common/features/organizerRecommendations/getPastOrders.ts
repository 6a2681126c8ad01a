import { HTTPClient } from '../../httpClient/HTTPClient';
import { Logger } from '../../logger/Logger';
import { platformAnswer } from '../../requests/platformAnswer';
import { type NetworkTraceConfig, traceRequest } from './organizerMetrics';

/** An order for an event of the past, as far as it is read. The platform leaves out any part at times. */
export interface PastOrder {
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

interface OrdersPage {
  orders?: PastOrder[] | null;
  pagination?: { has_more_items?: boolean; continuation?: string | null } | null;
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
  const orders: PastOrder[] = [];
  // The diagnostics count the pages after which more was to come.
  let pagesRetrieved = 0;
  let continuation: string | null | undefined;
  do {
    const page = await requestPage(continuation);
    if (Array.isArray(page.orders)) orders.push(...page.orders);
    if (page.pagination?.has_more_items !== true) break;
    pagesRetrieved++;
    continuation = page.pagination.continuation;
    if (!continuation) {
      console.warn(
        '[ticketsApiClient] Pagination indicated more items but no continuation token was provided. Stopping pagination early.',
      );
    } else if (pagesRetrieved === MAX_PAGINATION_PAGES) {
      console.warn(
        '[ticketsApiClient] Reached pagination page limit while fetching past orders. Consider increasing MAX_PAGINATION_PAGES if necessary.',
      );
      return { orders, pagesRetrieved, hitPaginationLimit: true };
    }
  } while (continuation);
  return { orders, pagesRetrieved, hitPaginationLimit: false };
}

const requestPage = (continuation: string | null | undefined) =>
  platformAnswer(
    new HTTPClient().get<OrdersPage>('users/me/orders/', {
      time_filter: 'past',
      expand: 'event.organizer',
      ignore_pending_order_form: 'true',
      continuation: continuation ?? undefined,
    }),
  );
