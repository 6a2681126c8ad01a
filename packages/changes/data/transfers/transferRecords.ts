/** An id of the transfer service. It goes back in the form in which it came. */
type ServiceId = string | number;

export type EventSort = 'name' | 'start_date' | 'start_time';

export interface TransferrableEventsQuery {
  order: string;
  attendee: string;
  /** From 1. */
  page: number;
  page_size: number;
  name?: string;
  /** Days such as "2026-05-10". */
  start_date_from?: string;
  start_date_to?: string;
  /** Times of day such as "08:00". */
  start_time_from?: string;
  start_time_to?: string;
  sort_by?: EventSort;
}

export interface TransferrableEventsResponse {
  transferrable_events: TransferrableEvent[];
  /** The events on this page, not in the whole list. */
  object_count: number;
}

export interface TransferrableEvent {
  event_id: ServiceId;
  event_name: string;
  /** The time at the venue in English, such as "March 4, 2025 7:30 PM". */
  start_date: string;
  remaining_capacity: number;
}

export interface TransferInventoryQuery {
  order: string;
  attendee: string;
  /** The event that the ticket moves to. */
  event: ServiceId;
}

export interface TransferInventoryResponse {
  tickets: TransferTicket[];
}

/** Amounts are decimal texts in major units. Fields of type `unknown` go back to the service unchanged. */
export interface TransferTicket {
  id: string;
  ticket_type: string;
  amount_owed: string;
  price_difference: unknown;
  qv_fee: string;
  shipping: string;
  tax: string;
  id_with_discount_id: unknown;
  discount_id: unknown;
  transfer_fee: unknown;
  is_reserved_seating: boolean;
}

export interface TransferStartParams {
  order: string;
  attendee: string;
  body: TransferStartBody;
}

export interface TransferStartBody {
  /** The event that the ticket moves to. */
  eid: ServiceId;
  ticket_id_with_discount_id: unknown;
  team_token: false;
  discount: unknown;
  price_difference: unknown;
  transfer_fee: unknown;
}

export interface TransferStartResponse {
  success: true;
  /** Where the user completes the change. */
  redirect_url: string;
}
