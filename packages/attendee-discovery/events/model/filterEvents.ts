import type { DestinationEvent } from './DestinationEvent';
import {
  hasAvailableTickets,
  hasChildren,
  isEventOnSale,
  isEventSoldOut,
  isPastSalesEndDate,
} from './salesStatus';

type Events = readonly DestinationEvent[] | undefined;

/** Drops hidden events and those that can't be bought. A series parent need not be on sale itself. */
export const filterEvents = (events: Events, hiddenIds: readonly string[]) =>
  events?.filter(
    event =>
      !isEventHidden(event, hiddenIds) &&
      (isEventOnSale(event) || hasChildren(event)) &&
      hasTicketsLeft(event),
  );

/** Like `filterEvents`, but keeps events without a sales status and makes no exception for a series. */
export const filterForVibesEvents = (events: Events, hiddenIds: readonly string[]) =>
  events?.filter(
    event =>
      !isEventHidden(event, hiddenIds) &&
      isEventOnSale(event, { allowUndefined: true }) &&
      hasTicketsLeft(event),
  );

export const isEventHidden = (event: DestinationEvent, hiddenIds: readonly string[]) =>
  hiddenIds.includes(event.eid);

const hasTicketsLeft = (event: DestinationEvent) =>
  !isPastSalesEndDate(event) && !isEventSoldOut(event) && hasAvailableTickets(event);
