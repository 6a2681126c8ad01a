/*
 * Reduces an event's sales status, message code and tickets to at most one signal. The checks run
 * from strongest to weakest and the first match wins, so their order is part of the result.
 */
import type { DestinationEvent } from './DestinationEvent';
import {
  hasAvailableTickets,
  hasChildren,
  isEventSoldOut,
  isPastSalesEndDate,
  MessageCode,
  SalesStatus,
} from './salesStatus';

/** The host reads these values. `canceled` is 0, so compare a signal with `undefined` and never test its truthiness. */
export const EventSignal = {
  canceled: 0,
  postponed: 1,
  unavailable: 2,
  notYetOnSale: 'not_yet_on_sale',
  salesEnded: 'sales_ended',
  soldOut: 'sold_out',
  free: 'free',
} as const;

export type EventSignal = (typeof EventSignal)[keyof typeof EventSignal];

/**
 * Undefined means nothing to report. A cancelled event that is also sold out gives `canceled`.
 */
export function getEventSignal(event: DestinationEvent): EventSignal | undefined {
  const { sales_status: status, message_code: message } = event.event_sales_status ?? {};
  // A series parent gets no signal, whatever its own status says.
  if (!status || hasChildren(event)) return undefined;
  if (message === MessageCode.EventCancelled) return EventSignal.canceled;
  if (message === MessageCode.EventPostponed) return EventSignal.postponed;
  if (status === SalesStatus.SoldOut || isEventSoldOut(event)) return EventSignal.soldOut;
  if (status === SalesStatus.SalesEnded || isPastSalesEndDate(event)) return EventSignal.salesEnded;
  if (status === SalesStatus.NotYetOnSale) return EventSignal.notYetOnSale;
  // Comes after the sold-out and ended checks, so a free event without places left reads as sold
  // out, but before the check for unavailable.
  if (event.ticket_availability?.is_free) return EventSignal.free;
  if (status === SalesStatus.Unavailable || !hasAvailableTickets(event)) return EventSignal.unavailable;
  return undefined;
}
