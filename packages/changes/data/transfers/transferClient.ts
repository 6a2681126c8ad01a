import { JSON_CONTENT_TYPE, pathSegment } from 'attendee-common';
import { toQueryParams } from './eventsQuery';
import { type ChangesFailure, isHttpError, TRANSFER_NOT_ENABLED, toFailure } from './failures';
import { readEvents, readInventory, readTransferStart } from './readResponses';
import type {
  TransferInventoryQuery,
  TransferInventoryResponse,
  TransferrableEventsQuery,
  TransferrableEventsResponse,
  TransferStartParams,
  TransferStartResponse,
} from './transferRecords';
import { apiHost, get, post, webHost } from './webClient';

/** One page of the events that a ticket can move to. Never rejects. */
export async function getEvents(
  query: TransferrableEventsQuery,
): Promise<TransferrableEventsResponse | ChangesFailure> {
  try {
    const ticket = `/v3/orders/${pathSegment(query.order)}/attendees/${pathSegment(query.attendee)}`;
    return readEvents(
      await get(apiHost, `${ticket}/transferrable_events/`, { params: toQueryParams(query) }),
    );
  } catch (error) {
    return isHttpError(error) && error.response.status === 403 ? TRANSFER_NOT_ENABLED : toFailure(error);
  }
}

/** The ticket types of an event, with what a change to each costs. Never rejects. */
export async function getOrderItems({
  order,
  attendee,
  event,
}: TransferInventoryQuery): Promise<TransferInventoryResponse | ChangesFailure> {
  try {
    return readInventory(
      await get(webHost, `${transferPath(order, attendee)}${pathSegment(event)}/tickets/`),
    );
  } catch (error) {
    return toFailure(error);
  }
}

/** Never rejects. */
export async function startTransfer({
  order,
  attendee,
  body,
}: TransferStartParams): Promise<TransferStartResponse | ChangesFailure> {
  try {
    const path = transferPath(order, attendee);
    const headers = {
      ...JSON_CONTENT_TYPE,
      Cookie: `csrftoken=${CSRF_PLACEHOLDER}`,
      Referer: (await webHost.baseUrl()) + path,
      'X-CsrfToken': CSRF_PLACEHOLDER,
    };
    const response = await post(webHost, `${path}start/`, { body, headers, tokenIn: 'both' });
    return readTransferStart(response);
  } catch (error) {
    return toFailure(error);
  }
}

const transferPath = (order: string, attendee: string) =>
  `/mytickets/${pathSegment(order)}/${pathSegment(attendee)}/transfer/`;

/** No secret: the web host only checks that cookie and header match. The access token identifies the user. */
const CSRF_PLACEHOLDER = 'attendeeAppCsrfPlaceholder000000';
