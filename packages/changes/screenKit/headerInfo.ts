/*
 * Builds the props of the header view for either an event or a single ticket.
 */
import type { ChangesEvent, ChangesItem } from '../data/order/ChangesOrder';
import { formatEventDate } from '../formatting/dateTexts';
import type { EventViewProps } from './EventView';

export const eventInfo = (order: string, event: ChangesEvent): EventViewProps => ({
  title: event.name,
  image: event.image,
  date: formatEventDate(event),
  order,
});

/**
 * The image is the event's. The `date` line holds, for example, "Maya · $20.00" instead of a date.
 */
export const ticketInfo = (order: string, event: ChangesEvent, item: ChangesItem): EventViewProps => ({
  title: item.name,
  image: event.image,
  date: `${item.attendee} · ${item.gross.display}`,
  order,
});
