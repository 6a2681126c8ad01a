import type { EngagementMetadata, FocalPoint } from 'attendee-common';
import type {
  EventVenue,
  EventVideo,
  PromotedListingMetadata,
  TicketAvailability,
  UrgencySignals,
} from './DestinationEvent';
import type { EventSignal } from './EventSignal';
import type { FullEventId } from './FullEventId';

/** An event as Discover's screens see it. Autocomplete events have few of the optional fields. */
export interface DiscoveryEvent {
  id: FullEventId;
  eventId: string;
  name: string;
  summary?: string;
  url?: string;
  imageURL?: string;
  imageURLOriginal?: string;
  images?: string[];
  focalPoint?: FocalPoint;
  aspectRatio?: number;
  aspectRatioOriginal?: number;
  video?: EventVideo;
  startDate?: Date;
  startTimezone?: string;
  isOnline: boolean;
  isFree: boolean;
  isBookmarked: boolean;
  isExternalTicketing: boolean;
  ticketsUrl?: string;
  ticket_availability?: TicketAvailability;
  venue?: EventVenue;
  distance?: string;
  locationLabel?: string;
  creatorFollowersCount?: number;
  eventSignal?: EventSignal;
  /** Strongest first. */
  urgencySignals?: UrgencySignals;
  promotedListingMetadata?: PromotedListingMetadata;
  engagementMetadata?: EngagementMetadata;
  numChildren?: number;
  eventRecommendationSource?: string;
  partialEventListing?: PartialEventListing;
}

/** Sent with the event link, so the host's event screen has something to show while it loads. */
export type PartialEventListing = {
  eventId: string;
  isBookmarked: boolean;
  isOnline: boolean;
  isSeries: boolean;
  images: string[];
  name: string;
  summary: string;
  /** ISO 8601, in UTC. */
  startDate?: string;
  startTimezone?: string;
  url?: string;
  venue: { name: string; city: string; region: string; country: string };
  video?: { thumbnail?: string; url: string };
  urgencySignals: UrgencySignals;
  /** An `EventSignal` as text, such as "0" or "sold_out". */
  eventSignal?: string;
};
