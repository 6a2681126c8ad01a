/*
 * Turns an event into an entry for the calendar and hands entries to the host's bridge; an event
 * without an address gives its online content's URL as the venue.
 */
import { type CalendarEntry, hostModules } from 'attendee-common/host';
import type { ClientEvent } from '../orders/ClientOrder';

/** The phone's calendar, which the host keeps. */
export class Calendar {
  schedule(entry: CalendarEntry): Promise<unknown> {
    return hostModules.CalendarBridge.schedule(entry);
  }
}

export const calendarEntry = (event: ClientEvent): CalendarEntry => ({
  id: event.id,
  name: event.title,
  summary: event.summary,
  url: event.url,
  venue: event.localizedAddressDisplay || event.digitalContentUrl || 'Not defined',
  start: event.start.utc,
  end: event.end.utc,
});
