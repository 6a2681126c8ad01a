import { formatEventDateTime as formatDateTime } from 'attendee-common';

/** "Fri, May 30 • 4:22 pm", in the event's own time zone even if it is online. */
export const formatEventDateTime = (dateUtc?: string, timeZone?: string) =>
  formatDateTime(dateUtc, timeZone, { currentYear: new Date().getFullYear() });
