/** An order as the platform API and the tickets service give it. What is optional here does go missing. */
export interface OrderResponse {
  /**
   * Missing or empty, it is logged as a gap and the order goes on as 'unknown'. `completeResponse`
   * then returns the response as it came, since it has no key to look up a saved copy.
   */
  id?: string;
  created?: string;
  /**
   * Decides first which of two copies is older. Missing or unreadable it becomes NaN in
   * `versionOf`; a NaN difference is falsy, so withdrawn tickets and then refund requests decide
   * instead.
   */
  changed?: string;
  status: string;
  name?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  /**
   * All five amounts have to be there. The mapper reads each without a fallback, so one that is
   * missing makes the whole order fail.
   */
  costs: CostsResponse;
  is_pending_order_form?: boolean;
  time_remaining?: number | null;
  /**
   * Null or missing gives a placeholder event without a refund policy. An empty object counts as
   * present: it gets defaults and is not replaced from another copy.
   */
  event?: EventResponse | null;
  /** Missing for gifted tickets. */
  attendees?: AttendeeResponse[] | null;
  refund_requests?: RefundRequestResponse[] | null;
}

export interface CostsResponse {
  tax: CostResponse;
  payment_fee: CostResponse;
  gross: CostResponse;
  quorvia_fee: CostResponse;
  base_price: CostResponse;
}

export interface CostResponse {
  major_value: string;
  /** In the currency's smallest unit. */
  value: number;
  currency: string;
  display: string;
}

export interface DateRecord {
  /** The instant, as ISO 8601. */
  utc: string;
  /** What a clock at the event shows then, without an offset. */
  local: string;
  timezone: string;
}

export interface EventResponse {
  id?: string;
  name?: { text?: string | null } | null;
  url?: string | null;
  status?: string | null;
  /**
   * Start and end fall back to the order's date separately. With only a start given, the end may
   * therefore lie before it, which `eventEnd` treats as no end.
   */
  start?: DateRecord | null;
  end?: DateRecord | null;
  organizer_id?: string | null;
  hide_start_date?: boolean | null;
  hide_end_date?: boolean | null;
  logo?: { url?: string } | null;
  venue?: VenueResponse | null;
  online_event?: boolean | null;
  has_digital_content?: {
    has_digital_content?: boolean | null;
    digital_content_url?: string | null;
  } | null;
  summary?: string | null;
  music_properties?: {
    age_restriction?: string | null;
    presented_by?: string | null;
    door_time?: string | null;
    resource_uri?: string | null;
  } | null;
  refund_policy?: {
    refund_policy_description?: string | null;
    validity_days?: string | null;
    refund_methods?: string[] | null;
    is_attendee_automated_refund_allowed?: boolean | null;
    refund_policy?: string | null;
    default_refund_retention_policy_strategy?: string | null;
    is_refund_request_allowed?: boolean | null;
    credit_expiration_period?: string | null;
    refund_retention_policy?: string | null;
  } | null;
}

interface VenueResponse {
  name?: string | null;
  /** Decimal texts. */
  latitude?: string | null;
  longitude?: string | null;
  address?: {
    city?: string | null;
    region?: string | null;
    country?: string | null;
    localized_address_display?: string | null;
  } | null;
}

export interface AttendeeResponse {
  id: string;
  order_id: string;
  event_id: string;
  ticket_class_id: string;
  ticket_class_name: string;
  profile: {
    name?: string;
    email?: string;
    first_name?: string;
    last_name?: string;
    cell_phone?: string;
    addresses?: Record<string, unknown>;
  };
  /**
   * May be missing or null, but anything else that is not a list makes the mapping throw.
   */
  barcodes?: BarcodeResponse[] | null;
  /**
   * This or `refunded` takes the ticket out of the count of scannable ones, and makes its copy win
   * over one with the same `changed` and fewer withdrawn tickets.
   */
  cancelled?: boolean;
  refunded?: boolean;
  status: string;
  checked_in?: boolean;
  created: string;
  changed: string;
  quantity: number;
  costs: CostsResponse;
  delivery_method?: string;
  affiliate?: string | null;
  /**
   * Needed even when nothing was asked: an empty list is fine, a missing one throws.
   */
  answers: { question_id: string; type: string; question: string; answer?: string }[];
  guestlist_id?: string | null;
  assigned_unit?: {
    description?: string;
    pairs?: [string, string][];
    unit_id?: string;
    titles?: string[];
    labels?: string[];
  } | null;
  variant_id?: string | null;
  invited_by?: string | null;
}

export interface BarcodeResponse {
  barcode?: string;
  status?: string;
  qr_code_url?: string;
  is_printed?: boolean;
  checkin_type?: number;
  created?: string;
  changed?: string;
}

export interface RefundRequestResponse {
  id: string;
  status: string;
  from_name?: string;
  message?: string;
  reason?: string;
  last_message?: string | null;
  last_reason?: string | null;
  /**
   * Added up into one count and one latest date; without items these are 0 and an empty text.
   */
  items?: { quantity_processed?: number; processed_date?: string | null }[] | null;
}
