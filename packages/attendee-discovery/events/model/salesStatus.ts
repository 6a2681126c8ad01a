/*
 * Answers yes-or-no questions about an event's sales from fields that may be absent. Each function
 * picks its own answer for missing data, so callers needn't check first. The constants hold the
 * texts that the service's values are compared with.
 */
import { readDate } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';

export const SalesStatus = {
  NotYetOnSale: 'not_yet_on_sale',
  OnSale: 'on_sale',
  SalesEnded: 'sales_ended',
  SoldOut: 'sold_out',
  Unavailable: 'unavailable',
  Unsupported: 'unsupported',
} as const;

export const MessageCode = {
  EventCancelled: 'event_cancelled',
  EventPostponed: 'event_postponed',
  Unsupported: 'unsupported',
} as const;

/**
 * An empty status is treated like a missing one. Callers that accept events without a status must
 * ask for it, since the default is to refuse them.
 */
export function isEventOnSale(event: DestinationEvent, { allowUndefined = false } = {}): boolean {
  const status = event.event_sales_status?.sales_status;
  return status ? status === SalesStatus.OnSale : allowUndefined;
}

export function isPastSalesEndDate(event: DestinationEvent): boolean {
  // A missing or unreadable end date counts as not past, so it doesn't end the sales.
  const end = readDate(event.event_sales_status?.end_sales_date?.utc);
  return end !== undefined && Date.now() > end.getTime();
}

export const isEventSoldOut = (event: DestinationEvent) => event.ticket_availability?.is_sold_out ?? false;

/**
 * Silence means available here and not sold out above, so an event without ticket data isn't ruled
 * out by either.
 */
export const hasAvailableTickets = (event: DestinationEvent) =>
  event.ticket_availability?.has_available_tickets ?? true;

/** Whether the event is the parent of a series with several dates. */
export const hasChildren = (event: DestinationEvent) => (event.num_children ?? 0) > 1;
