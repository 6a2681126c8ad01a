import type { BadgeType } from 'attendee-common';

/** An event of the organizer, as its card shows it. */
export interface OrganizerEventItem {
  id: string;
  name: string;
  eventUrl?: string;
  imageUrl?: string;
  dateTime?: string;
  venueName?: string;
  price: string;
  isPromotedEvent: boolean;
  badge?: BadgeType;
  startMs?: number;
}
