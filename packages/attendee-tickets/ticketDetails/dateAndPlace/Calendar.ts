import { type CalendarEventRecord, hostModules } from 'attendee-common/host';
import type { ClientEvent } from '../../data/orders/ClientOrder';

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
  // An event without an end carries the order's date in its place.
  end: Date.parse(event.end.utc) > Date.parse(event.start.utc) ? event.end.utc : event.start.utc,
});
