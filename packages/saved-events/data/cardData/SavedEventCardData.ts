/*
 * The data of one saved event's card, with the ids that bookmarks and promotion go by held apart
 * from what the card shows.
 */
import type { BadgeType } from 'attendee-common';

export interface SavedEventCardData {
  id: FullEventId;
  fullEventCardInfo: FullEventCardInfo;
}

export interface FullEventId {
  organicId?: string;
  adId?: string;
  placementId?: string;
}

export interface FullEventCardInfo {
  /**
   * Empty if the event lacks a quorvia_event_id.
   */
  id: string;
  title: string;
  price: string;
  /** Empty if the start is unknown. */
  dateTime: string;
  venue: string;
  imageUrl?: string;
  badge?: BadgeType;
  eventUrl?: string;
  isPromotedEvent: boolean;
}
