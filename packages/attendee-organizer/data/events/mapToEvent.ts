/*
 * Reads a record of unknown shape into an `OrganizerEventItem`. Each nested part is narrowed
 * before its fields are touched, so that a gap gives undefined instead of an exception.
 * `useEventList` calls this through `readEach`, which passes over records that throw as long as
 * another one can be read.
 */
import {
  asBoolean,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  BadgeType,
  formatEventDateTime,
  readDate,
  required,
} from 'attendee-common';
import type { OrganizerEventItem } from './OrganizerEventItem';
import type { TicketAvailability } from './TicketAvailability';

/** An event's record in the platform's lists. Throws if it has no id or name. */
export function mapToEvent(response: unknown, { isUpcoming }: { isUpcoming: boolean }): OrganizerEventItem {
  const event = required(asRecord(response), 'event');
  const start = asRecord(event.start);
  // Used twice: for the text in the event's own time zone, and as `startMs`, by which `sortEvents`
  // puts events in order.
  const startTime = asText(start?.utc);
  const ticketAvailability = mapToTicketAvailability(event.ticket_availability);
  return {
    id: required(asTextOrDigits(event.id), 'id'),
    name: required(asText(asRecord(event.name)?.text), 'name.text'),
    eventUrl: asText(event.url),
    imageUrl: asText(asRecord(asRecord(event.logo)?.original)?.url),
    dateTime:
      formatEventDateTime(startTime, asText(start?.timezone), {
        isOnline: asBoolean(event.is_online_event),
        minutes: 'always',
      }) || undefined,
    venueName: asText(asRecord(event.venue)?.name),
    ticketAvailability,
    isPromotedEvent: asBoolean(asRecord(event.promoted_listing_metadata)?.isPromotedEvent) ?? false,
    badge: isUpcoming && ticketAvailability?.isSoldOut ? BadgeType.sold_out : undefined,
    startMs: readDate(startTime)?.getTime(),
  };
}

/**
 * Undefined without a record, so nothing is claimed about tickets. A record that lacks its flags
 * counts as neither free nor sold out.
 */
function mapToTicketAvailability(response: unknown): TicketAvailability | undefined {
  const availability = asRecord(response);
  if (!availability) return undefined;
  const price = asRecord(availability.minimum_ticket_price);
  // The price depends on its value alone. It is compared with undefined because 0 is a value too
  // and must stay, while a currency without a value gives no price.
  const value = asNumber(price?.value);
  return {
    isFree: asBoolean(availability.is_free) ?? false,
    isSoldOut: asBoolean(availability.is_sold_out) ?? false,
    minimumPrice: value === undefined ? undefined : { currency: asText(price?.currency), value },
  };
}
