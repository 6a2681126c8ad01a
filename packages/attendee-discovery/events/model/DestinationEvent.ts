/*
 * Describes events in the API's own field names, before they become a `DiscoveryEvent`. Sales
 * signals, filters and full ids are worked out from this shape. Nearly every field is optional, so
 * code that reads one has to handle its absence.
 */
import type { EngagementMetadata, FocalPoint, VideoStatus } from 'attendee-common';

/** An event of the destination API, as checked by `readDestinationEvent`. */
export interface DestinationEvent {
  /**
   * The only required field. It becomes `organicId` and is what hidden ids are matched against.
   */
  eid: string;
  name?: string;
  summary?: string;
  url?: string;
  /** Set on an occurrence of a series. */
  parent_url?: string;
  series_id?: string;
  num_children?: number;
  /** Local to `timezone`. */
  start_date?: string;
  start_time?: string;
  timezone?: string;
  is_online_event?: boolean;
  image_large?: EventImage;
  /** The details response may carry this instead of `image_large`. */
  image?: EventImage;
  images?: string[];
  video?: EventVideo;
  widgets?: { data?: { slides?: { image?: { url?: string } }[] } }[];
  primary_venue?: EventVenue;
  locations?: EventPlace[];
  primary_organizer?: { name?: string; num_followers?: number };
  ticket_availability?: TicketAvailability;
  /**
   * Without a `sales_status`, `getEventSignal` gives no signal, even if a message code is set.
   */
  event_sales_status?: { sales_status?: string; message_code?: string; end_sales_date?: { utc?: string } };
  /**
   * Either list may be absent here, whereas `DiscoveryEvent` requires both once the signals are
   * present.
   */
  urgency_signals?: Partial<UrgencySignals>;
  /**
   * Its ad and placement ids go into `FullEventId`, which keeps an ad apart from the same event's
   * ordinary listing.
   */
  promoted_listing_metadata?: PromotedListingMetadata;
  tickets_by?: string;
  tickets_url?: string;
  event_bucket_source?: string;
  /** Added by the app. */
  engagement_metadata?: EngagementMetadata;
  /** Added by the app. */
  distance?: string;
}

export interface EventImage {
  url?: string;
  aspect_ratio?: number;
  focal_point?: FocalPoint;
  original?: { url?: string; width?: number; height?: number };
}

export interface EventVideo {
  url?: string;
  thumbnail?: string;
  status?: VideoStatus;
}

export interface EventVenue {
  name?: string;
  /**
   * Coordinates arrive as text, while `calculateDistance` takes numbers.
   */
  address?: { city?: string; region?: string; country?: string; latitude?: string; longitude?: string };
}

export interface EventPlace {
  type?: string;
  name?: string;
}

export interface TicketAvailability {
  is_free?: boolean;
  is_sold_out?: boolean;
  has_available_tickets?: boolean;
  minimum_ticket_price?: TicketPrice;
  maximum_ticket_price?: TicketPrice;
}

/**
 * A price label needs both fields: 2550 stands for 25.50, and without a currency no label is made.
 */
export interface TicketPrice {
  currency?: string;
  /** In hundredths, for every currency. */
  value?: number;
}

/**
 * `getSignal` looks at the first entry only, and at `messages` only when `categories` is empty.
 */
export interface UrgencySignals {
  categories: string[];
  messages: string[];
}

export interface PromotedListingMetadata {
  ad_id?: string;
  placement_id?: string;
  is_promoted_event?: boolean;
  index_in_results?: number;
}
