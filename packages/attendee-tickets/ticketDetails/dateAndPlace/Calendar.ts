/*
 * Turns an order's event into the flat record that the host's calendar bridge takes, filling a
 * missing venue or end from a fallback, and passes such records on. The bridge's promise goes back
 * to the caller unhandled.
 */
import { type CalendarEventRecord, hostModules } from 'attendee-common/host';
import type { ClientEvent } from '../../data/orders/ClientOrder';
import { eventEnd } from '../../data/orders/eventEnd';

/** The phone's calendar, which the host keeps. */
export class Calendar {
  schedule(event: CalendarEventRecord): Promise<unknown> {
    return hostModules.CalendarBridge.schedule(event);
  }
}

export const calendarEventRecord = (event: ClientEvent): CalendarEventRecord => ({
  id: event.id,
  name: event.title,
  summary: event.summary,
  url: event.url,
  venue: event.localizedAddressDisplay || event.digitalContentUrl || 'Not defined',
  start: event.start.utc,
  end: eventEnd(event)?.utc ?? event.start.utc,
});
