import { asBoolean, asList, asNumber, asRecord, asText, asTextOrDigits } from 'attendee-common';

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
    minimum_ticket_price?: { currency?: string; value: number };
  };
  quorvia_event?: { start: { local?: string; utc?: string }; is_free?: boolean };
  event_sales_status?: { sales_status?: string; message_code?: string };
  urgency_signals?: { categories: string[]; messages: string[] };
  promoted_listing_metadata?: { adId?: string; placementId?: string; isPromotedEvent?: boolean };
}

/** Keeps what has the right type. Undefined for anything but a record. */
export function readDestinationEvent(value: unknown): DestinationEvent | undefined {
  const event = asRecord<DestinationEvent>(value);
  return (
    event && {
      quorvia_event_id: asTextOrDigits(event.quorvia_event_id),
      eid: asTextOrDigits(event.eid),
      name: asText(event.name),
      url: asText(event.url),
      start_date: asText(event.start_date),
      start_time: asText(event.start_time),
      timezone: asText(event.timezone),
      is_online_event: asBoolean(event.is_online_event),
      primary_venue: readVenue(event.primary_venue),
      image_large: readImage(event.image_large),
      ticket_availability: readAvailability(event.ticket_availability),
      quorvia_event: readPlatformEvent(event.quorvia_event),
      event_sales_status: readSalesStatus(event.event_sales_status),
      urgency_signals: readUrgencySignals(event.urgency_signals),
      promoted_listing_metadata: readPromotion(event.promoted_listing_metadata),
    }
  );
}

function readVenue(value: unknown): DestinationEvent['primary_venue'] {
  const venue = asRecord(value);
  return venue && { name: asText(venue.name) };
}

function readImage(value: unknown): DestinationEvent['image_large'] {
  const image = asRecord(value);
  return image && { url: asText(image.url) };
}

function readAvailability(value: unknown): DestinationEvent['ticket_availability'] {
  const availability = asRecord(value);
  const price = asRecord(availability?.minimum_ticket_price);
  const amount = asNumber(price?.value);
  return (
    availability && {
      is_free: asBoolean(availability.is_free),
      minimum_ticket_price:
        amount === undefined ? undefined : { currency: asText(price?.currency), value: amount },
    }
  );
}

function readPlatformEvent(value: unknown): DestinationEvent['quorvia_event'] {
  const event = asRecord(value);
  const start = asRecord(event?.start);
  return (
    event && {
      start: { local: asText(start?.local), utc: asText(start?.utc) },
      is_free: asBoolean(event.is_free),
    }
  );
}

function readSalesStatus(value: unknown): DestinationEvent['event_sales_status'] {
  const status = asRecord(value);
  return status && { sales_status: asText(status.sales_status), message_code: asText(status.message_code) };
}

function readUrgencySignals(value: unknown): DestinationEvent['urgency_signals'] {
  const signals = asRecord(value);
  return (
    signals && {
      categories: asList(signals.categories, asText) ?? [],
      messages: asList(signals.messages, asText) ?? [],
    }
  );
}

function readPromotion(value: unknown): DestinationEvent['promoted_listing_metadata'] {
  const promotion = asRecord(value);
  return (
    promotion && {
      adId: asTextOrDigits(promotion.adId),
      placementId: asTextOrDigits(promotion.placementId),
      isPromotedEvent: asBoolean(promotion.isPromotedEvent),
    }
  );
}
