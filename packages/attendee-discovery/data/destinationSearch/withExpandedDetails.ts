/*
 * Merges separately fetched details into a list of events. The details are indexed by id first,
 * then each event looks up its own by `eid`; order and length of the list stay the same.
 */
import { Logger } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { ExpandedEvent } from './fetchExpandedEventDetails';

/** Copies of the events with their details filled in. An event without details stays as it is. */
export function withExpandedDetails(
  events: readonly DestinationEvent[],
  expanded: readonly ExpandedEvent[],
): DestinationEvent[] {
  const byId = new Map<string, ExpandedEvent>();
  // One record can be found under its `id` as well as its `eid`. When two records share a key, the
  // later one wins.
  for (const details of expanded) byId.set(details.id ?? details.eid, details).set(details.eid, details);

  return events.map((event, index) => {
    const details = byId.get(event.eid);
    if (!details) {
      Logger.log(
        `Expanded Details - No expanded data found for event ${index}:`,
        event.eid,
        'Available keys:',
        [...byId.keys()],
      );
      return event;
    }
    Logger.log(`Expanded Details - Found expanded data for event ${index}:`, event.eid);
    // The details' picture is only a fallback: an event with any `images`, or with a large image
    // whose URL isn't blank, keeps its own.
    const hasPicture = Boolean(event.images?.length) || hasLargeImage(event);
    return {
      ...event,
      event_sales_status: details.event_sales_status ?? event.event_sales_status,
      primary_venue: details.primary_venue ?? event.primary_venue,
      primary_organizer: details.primary_organizer ?? event.primary_organizer,
      ticket_availability: details.ticket_availability ?? event.ticket_availability,
      image_large: !hasPicture && hasLargeImage(details) ? details.image_large : event.image_large,
    };
  });
}

const hasLargeImage = (event: DestinationEvent) => Boolean(event.image_large?.url?.trim());
