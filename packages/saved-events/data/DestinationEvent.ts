import { asBoolean, asNumber, asText, asTextOrDigits, listOf, recordOf } from 'attendee-common';

/** An event of the platform's destination API, as far as the saved events need it. */
export interface DestinationEvent {
  /** The id that the bookmarks hold. */
  quorvia_event_id?: string;
  eid?: string;
  name?: string;
  url?: string;
  /** On the clock of the event's time zone, like the time. */
  start_date?: string;
  start_time?: string;
  timezone?: string;
  is_online_event?: boolean;
  primary_venue?: { name?: string };
  image_large?: { url?: string };
  ticket_availability?: {
    is_free?: boolean;
    /** `value` counts hundredths, whatever the currency. */
    minimum_ticket_price?: { currency?: string; value?: number };
  };
  quorvia_event?: { start?: { local?: string; utc?: string }; is_free?: boolean };
  event_sales_status?: { sales_status?: string; message_code?: string };
  urgency_signals?: { categories?: string[]; messages?: string[] };
  promoted_listing_metadata?: { adId?: string; placementId?: string; isPromotedEvent?: boolean };
}

/** Keeps what has the right type. Undefined for anything but a record. */
export const readDestinationEvent = recordOf<DestinationEvent>({
  quorvia_event_id: asTextOrDigits,
  eid: asTextOrDigits,
  name: asText,
  url: asText,
  start_date: asText,
  start_time: asText,
  timezone: asText,
  is_online_event: asBoolean,
  primary_venue: recordOf({ name: asText }),
  image_large: recordOf({ url: asText }),
  ticket_availability: recordOf({
    is_free: asBoolean,
    minimum_ticket_price: recordOf({ currency: asText, value: asNumber }),
  }),
  quorvia_event: recordOf({ start: recordOf({ local: asText, utc: asText }), is_free: asBoolean }),
  event_sales_status: recordOf({ sales_status: asText, message_code: asText }),
  urgency_signals: recordOf({ categories: listOf(asText), messages: listOf(asText) }),
  promoted_listing_metadata: recordOf({
    adId: asTextOrDigits,
    placementId: asTextOrDigits,
    isPromotedEvent: asBoolean,
  }),
});
