/*
 * Reports the repository's steps to two places: each goes to the action log, and those with an
 * entry in the event table also go to the analytics, with their values turned into texts. A
 * refresh runs inside a wrapper that reports the start, awaits the work, then reports success or
 * failure with the same subject before the caller gets the result or the error. The connection is
 * read from the caller's object at each report, so if that object is updated meanwhile, the end of
 * a refresh can show another state than its start.
 */
import { Logger } from 'attendee-common';
import { trackEvent } from '../../telemetry/analytics';
import { logAction } from '../../telemetry/devTracker';
import { HEAP_EVENTS, type HeapEvent } from '../../telemetry/heapEvents';
import { type LogAction, LogActions } from '../../telemetry/LogActions';
import type { OrderType } from '../orders/orderTypes';
import { classifyError, type ErrorClass } from './classifyError';

/**
 * A caller describes its subject with the fields it knows; `reportRefresh` adds the outcome, the
 * timing, the count or the error's class.
 */
interface RepositoryPayload {
  trigger?: 'cache_hit' | 'force_fetch';
  target?: 'list' | 'detail';
  orderType?: OrderType;
  orderId?: string;
  result?: 'success' | 'failure';
  durationMs?: number;
  ordersCount?: number;
  errorType?: ErrorClass;
  isConnected?: boolean;
}

/** What the phone says of its connection; while it can't tell, the reports leave it out. */
export interface Connectivity {
  isConnected?: boolean | null;
}

/** Reports a step of the repository to the host's diagnostics and to the analytics. */
export function logAndTrackHeap(action: LogAction, payload: RepositoryPayload, connectivity: Connectivity) {
  const attributes = withConnectivity(payload, connectivity);
  logAction(action, { ...attributes });
  // An action without an entry in the table stops here and stays in the action log alone.
  const event = HEAP_EVENT_OF[action];
  if (event) trackEvent({ action: event, params: toHeapParams(attributes) });
}

/** Runs a refresh and reports its start and its end; its failure goes on to the caller. */
export async function reportRefresh<Result extends object>(
  subject: RepositoryPayload,
  connectivity: Connectivity,
  refresh: () => Promise<Result>,
): Promise<Result> {
  // The order's ID decides, not `target`: a subject without an ID is reported as a refresh of the
  // list.
  const steps = subject.orderId === undefined ? LIST_REFRESH : DETAIL_REFRESH;
  const startedAt = Date.now();
  // Only a refresh behind a cache hit is timed. For another trigger this yields false, and
  // spreading false adds no field. A start at 1000 and an end at 1350 give a `durationMs` of 350.
  const timing = () => subject.trigger === 'cache_hit' && { durationMs: Date.now() - startedAt };
  logAndTrackHeap(steps.started, subject, connectivity);
  try {
    const result = await refresh();
    // Three orders give an `ordersCount` of 3 and an empty list gives 0; a result without an
    // `orders` array gets no count.
    const count = 'orders' in result && Array.isArray(result.orders) && { ordersCount: result.orders.length };
    logAndTrackHeap(steps.success, { ...subject, result: 'success', ...timing(), ...count }, connectivity);
    return result;
  } catch (error) {
    const errorType = classifyError(error);
    const payload = { ...subject, result: 'failure', ...timing(), errorType } as const;
    logAndTrackHeap(steps.failure, payload, connectivity);
    // The error itself goes to the logger; the reports above carry just its class.
    Logger.log('TicketRepository', steps.failure, {
      error,
      payload: withConnectivity(payload, connectivity),
    });
    throw error;
  }
}

/**
 * The test is for a boolean, not for truth, so that false, a phone that is offline, is still
 * reported; null and undefined add no field.
 */
const withConnectivity = (payload: RepositoryPayload, { isConnected }: Connectivity): RepositoryPayload =>
  typeof isConnected === 'boolean' ? { ...payload, isConnected } : payload;

/** The analytics service takes texts. */
const toHeapParams = (payload: RepositoryPayload) =>
  Object.fromEntries(Object.entries(payload).map(([name, value]) => [name, String(value)]));

/**
 * Read only when a refresh is reported, by which time the module has loaded, so it may stand below
 * the functions that use it.
 */
const LIST_REFRESH = {
  started: LogActions.TicketRepositoryOrdersRefreshStarted,
  success: LogActions.TicketRepositoryOrdersRefreshSuccess,
  failure: LogActions.TicketRepositoryOrdersRefreshFailure,
};

const DETAIL_REFRESH = {
  started: LogActions.TicketRepositoryOrderDetailRefreshStarted,
  success: LogActions.TicketRepositoryOrderDetailRefreshSuccess,
  failure: LogActions.TicketRepositoryOrderDetailRefreshFailure,
};

/**
 * Partial, so the compiler does not ask for an entry when an action is added; without one the
 * analytics hear nothing of it.
 */
const HEAP_EVENT_OF: Partial<Record<LogAction, HeapEvent>> = {
  [LogActions.TicketRepositoryOrdersCacheHit]: HEAP_EVENTS.TICKET_REPOSITORY_ORDERS_CACHE_HIT,
  [LogActions.TicketRepositoryOrdersCacheMiss]: HEAP_EVENTS.TICKET_REPOSITORY_ORDERS_CACHE_MISS,
  [LogActions.TicketRepositoryOrdersRefreshStarted]: HEAP_EVENTS.TICKET_REPOSITORY_ORDERS_REFRESH_STARTED,
  [LogActions.TicketRepositoryOrdersRefreshSuccess]: HEAP_EVENTS.TICKET_REPOSITORY_ORDERS_REFRESH_SUCCESS,
  [LogActions.TicketRepositoryOrdersRefreshFailure]: HEAP_EVENTS.TICKET_REPOSITORY_ORDERS_REFRESH_FAILURE,
  [LogActions.TicketRepositoryOrderDetailCacheHit]: HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_CACHE_HIT,
  [LogActions.TicketRepositoryOrderDetailCacheMiss]: HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_CACHE_MISS,
  [LogActions.TicketRepositoryOrderDetailNetworkRequestStarted]:
    HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_NETWORK_REQUEST_STARTED,
  [LogActions.TicketRepositoryOrderDetailNetworkRequestSuccess]:
    HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_NETWORK_REQUEST_SUCCESS,
  [LogActions.TicketRepositoryOrderDetailRefreshStarted]:
    HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_STARTED,
  [LogActions.TicketRepositoryOrderDetailRefreshSuccess]:
    HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_SUCCESS,
  [LogActions.TicketRepositoryOrderDetailRefreshFailure]:
    HEAP_EVENTS.TICKET_REPOSITORY_ORDER_DETAIL_REFRESH_FAILURE,
};
