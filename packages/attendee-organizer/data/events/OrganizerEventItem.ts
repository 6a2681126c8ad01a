import type { BadgeType } from 'attendee-common';
import type { TicketAvailability } from './TicketAvailability';

/** An event as its card shows it. */
export interface OrganizerEventItem {
  id: string;
  name: string;
  eventUrl?: string;
  imageUrl?: string;
  /** Ready to show, such as "Sat, Mar 15 • 7:00 pm". */
  dateTime?: string;
  venueName?: string;
  /** Its text is made when the card is drawn, in the language of that moment. */
  ticketAvailability?: TicketAvailability;
  isPromotedEvent: boolean;
  badge?: BadgeType;
  startMs?: number;
}
