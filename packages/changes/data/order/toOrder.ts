/*
 * Turns loosely typed order JSON into the flow's own records. Fields that the flow cannot do
 * without go through `required`, which throws, while the others fall back to empty text or
 * undefined. Void attendees are taken out before `toItem` maps the rest; seated ones go
 * afterwards, because the filter needs the mapped `seat`.
 */
import {
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  formatMoney,
  readEach,
  required,
} from 'attendee-common';
import type { ChangesEvent, ChangesItem, ChangesOrder } from './ChangesOrder';

/** Maps the platform's order record. Throws if it has no id, event or attendees. */
export function toOrder(response: unknown): ChangesOrder {
  const order = required(asRecord(response), 'order');
  return {
    id: required(asTextOrDigits(order.id), 'id'),
    event: toEvent(order.event),
    items: readEach(asList(order.attendees, unlessVoid), 'attendees', toItem).filter(
      item => item.seat === undefined,
    ),
  };
}

/** A refunded or cancelled ticket stays in its order, but there is nothing left to change. */
function unlessVoid(attendee: unknown) {
  // The empty fallback keeps the destructuring from throwing on an entry that is not a record.
  const { refunded, cancelled } = asRecord(attendee) ?? {};
  return refunded || cancelled ? undefined : attendee;
}

export function toEvent(response: unknown): ChangesEvent {
  const event = required(asRecord(response), 'event');
  const start = required(asRecord(event.start), 'event.start');
  // A numeric event id stays a number, unlike the ids of orders and attendees, which become text.
  // Code that compares event ids has to convert both sides first.
  return {
    id: required(asText(event.id) ?? asNumber(event.id), 'event.id'),
    image: asText(asRecord(event.logo)?.url) ?? '',
    name: asText(required(asRecord(event.name), 'event.name').text) ?? '',
    start: { local: asText(start.local) ?? '', utc: asText(start.utc), timezone: asText(start.timezone) },
    online: event.online_event === true,
  };
}

export function toItem(response: unknown): ChangesItem {
  const attendee = required(asRecord(response), 'attendee');
  const gross = required(asRecord(asRecord(attendee.costs)?.gross), 'costs.gross');
  const value = required(asNumber(gross.value), 'costs.gross.value');
  const currency = asText(gross.currency) ?? '';
  return {
    id: required(asTextOrDigits(attendee.id), 'id'),
    seat: attendee.assigned_unit ? describeSeat(attendee.assigned_unit) : undefined,
    type: asTextOrDigits(attendee.ticket_class_id) ?? '',
    name: asText(attendee.ticket_class_name) ?? '',
    attendee: asText(asRecord(attendee.profile)?.name) ?? '',
    gross: { value, currency, display: asText(gross.display) ?? formatMoney(value, currency) },
  };
}

/**
 * Ends in empty text, not undefined, because `toOrder` takes undefined to mean that no seat is
 * assigned. A unit of `{}` has no description and gives `''`, so its ticket still counts as seated
 * and is left out.
 */
const describeSeat = (unit: unknown) => asTextOrDigits(unit) ?? asText(asRecord(unit)?.description) ?? '';

/**
 * Of items with the same id, the last one wins. The map does not keep the list's order for ids
 * that look like small integers: `'20'`, `'3'` are enumerated as `'3'`, `'20'`.
 */
export const toItemMap = (items: ChangesItem[]): Record<string, ChangesItem> =>
  Object.fromEntries(items.map(item => [item.id, item]));
