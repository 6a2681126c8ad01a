/*
 * Copies the transfer service's responses field by field into typed records. Ids and the page to
 * go on at are required, so their absence throws; most other fields get a default.
 */
import { asNumber, asRecord, asText, asTextOrDigits, mayOpen, readEach, required } from 'attendee-common';
import { TRANSFER_REFUSED } from './failures';
import type {
  TransferInventoryResponse,
  TransferrableEvent,
  TransferrableEventsResponse,
  TransferStartResponse,
  TransferTicket,
} from './transferRecords';

export function readEvents(response: unknown): TransferrableEventsResponse {
  const { transferrable_events: events, object_count } = asRecord(response) ?? {};
  // Without a numeric `object_count`, the length of the raw list stands in: three events give 3,
  // and a response without a list gives 0.
  return {
    transferrable_events: readEach(events, 'transferrable_events', readEvent),
    object_count: asNumber(object_count) ?? (Array.isArray(events) ? events.length : 0),
  };
}

function readEvent(record: unknown): TransferrableEvent {
  const event = required(asRecord<TransferrableEvent>(record), 'event');
  // `Number` yields NaN for a missing or unreadable capacity, and `|| 0` turns that into 0: `'12'`
  // becomes 12, `'many'` becomes 0.
  return {
    event_id: required(asText(event.event_id) ?? asNumber(event.event_id), 'event_id'),
    event_name: asText(event.event_name) ?? '',
    start_date: asText(event.start_date) ?? '',
    remaining_capacity: Number(asTextOrDigits(event.remaining_capacity)) || 0,
  };
}

export const readInventory = (response: unknown): TransferInventoryResponse => ({
  tickets: readEach(asRecord(response)?.tickets, 'tickets', readTicket),
});

function readTicket(record: unknown): TransferTicket {
  const ticket = required(asRecord<TransferTicket>(record), 'ticket');
  // Absent amounts become empty text, which keeps them distinct from an amount of zero.
  // `price_difference`, `transfer_fee` and both discount ids are passed on exactly as received, so
  // their users have to handle missing values.
  return {
    id: required(asTextOrDigits(ticket.id), 'id'),
    ticket_type: asText(ticket.ticket_type) ?? '',
    amount_owed: asTextOrDigits(ticket.amount_owed) ?? '',
    price_difference: ticket.price_difference,
    qv_fee: asTextOrDigits(ticket.qv_fee) ?? '',
    shipping: asTextOrDigits(ticket.shipping) ?? '',
    tax: asTextOrDigits(ticket.tax) ?? '',
    id_with_discount_id: ticket.id_with_discount_id,
    discount_id: ticket.discount_id,
    transfer_fee: ticket.transfer_fee,
    is_reserved_seating: Boolean(ticket.is_reserved_seating),
  };
}

/** Throws without a web URL or a path to go on at. */
export function readTransferStart(response: unknown): TransferStartResponse | typeof TRANSFER_REFUSED {
  const { success, redirect_url } = asRecord<TransferStartResponse>(response) ?? {};
  // Only the boolean `true` is a success; the text `'true'` or a missing field counts as a
  // refusal. The shared constant has to be returned itself, since `isRefusal` compares by
  // identity. A success without a usable page throws instead, because the service has not turned
  // that transfer down.
  if (success !== true) return TRANSFER_REFUSED;
  const url = asText(redirect_url) ?? '';
  const page = mayOpen(url) || url.startsWith('/') ? url : undefined;
  return { success, redirect_url: required(page, 'redirect_url') };
}
