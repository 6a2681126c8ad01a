/*
 * Turns a record that has been read from a response into the event used by the app, with a smaller
 * listing nested inside it. The listing is built first, and the event takes its name, link,
 * images, start date and urgency signals from there, so the two can't disagree. Missing fields get
 * a neutral default or stay undefined. The helpers below settle which image, place label and
 * ticketing kind apply when a record offers several candidates or none.
 */
import { asNumber, formatDateAndTimeToUtc } from 'attendee-common';
import type { DestinationEvent, EventImage, EventPlace } from './DestinationEvent';
import type { DiscoveryEvent, PartialEventListing } from './DiscoveryEvent';
import { getEventSignal } from './EventSignal';
import { getFullEventId } from './FullEventId';
import { sortUrgencyCategorySignals, sortUrgencyMessageSignals } from './urgencySignals';

/**
 * The limit itself is hidden too: 10 followers give undefined and 11 are shown.
 */
const MAX_HIDDEN_FOLLOWERS = 10;

export function mapEvent(event: DestinationEvent, isBookmarked: boolean): DiscoveryEvent {
  const listing = mapPartialEventListing(event, isBookmarked);
  const image = event.image_large;
  const followers = event.primary_organizer?.num_followers ?? 0;
  // The listing holds the start as ISO text, which is parsed back here. The check before parsing
  // matters, because a Date made from undefined is an invalid date and not a missing one.
  // `imageURL` accepts a single entry of `images`, which the list of images passes over.
  return {
    id: getFullEventId(event),
    eventId: event.eid,
    name: listing.name,
    summary: event.summary,
    url: listing.url,
    imageURL: event.images?.[0] ?? image?.url,
    imageURLOriginal: image?.original?.url,
    images: listing.images,
    focalPoint: image?.focal_point,
    aspectRatio: image?.aspect_ratio,
    aspectRatioOriginal: getAspectRatio(image?.original),
    video: event.video,
    startDate: listing.startDate ? new Date(listing.startDate) : undefined,
    startTimezone: event.timezone,
    isOnline: listing.isOnline,
    isFree: event.ticket_availability?.is_free ?? false,
    isBookmarked,
    isExternalTicketing: isExternalTicketing(event.tickets_by),
    ticketsUrl: event.tickets_url,
    ticket_availability: event.ticket_availability,
    venue: event.primary_venue,
    distance: event.distance,
    locationLabel: getBestLocationLabel(event.locations),
    creatorFollowersCount: followers > MAX_HIDDEN_FOLLOWERS ? followers : undefined,
    eventSignal: getEventSignal(event),
    urgencySignals: listing.urgencySignals,
    promotedListingMetadata: event.promoted_listing_metadata,
    engagementMetadata: event.engagement_metadata,
    numChildren: event.num_children,
    eventRecommendationSource: event.event_bucket_source,
    partialEventListing: listing,
  };
}

export function mapPartialEventListing(event: DestinationEvent, isBookmarked: boolean): PartialEventListing {
  const { primary_venue: venue, video } = event;
  // An empty `parent_url` falls back to `url`, as does a missing one. A video without an address
  // is left out whole. The signal is converted with `?.` and not after a truth test, so 0 becomes
  // '0' and isn't lost.
  return {
    eventId: event.eid,
    isBookmarked,
    isOnline: event.is_online_event ?? false,
    isSeries: Boolean(event.series_id),
    images: getImages(event),
    name: event.name ?? '',
    summary: event.summary ?? '',
    startDate: formatDateAndTimeToUtc(event.start_date, event.start_time, event.timezone)?.toISOString(),
    startTimezone: event.timezone,
    url: event.parent_url || event.url,
    venue: {
      name: venue?.name ?? '',
      city: venue?.address?.city ?? '',
      region: venue?.address?.region ?? '',
      country: venue?.address?.country ?? '',
    },
    video: video?.url ? { thumbnail: video.thumbnail, url: video.url } : undefined,
    urgencySignals: {
      categories: sortUrgencyCategorySignals(event.urgency_signals?.categories ?? []),
      messages: sortUrgencyMessageSignals(event.urgency_signals?.messages ?? []),
    },
    eventSignal: getEventSignal(event)?.toString(),
  };
}

/**
 * A missing seller counts as external, because undefined differs from the one accepted name.
 */
export const isExternalTicketing = (ticketsBy: string | undefined) => ticketsBy !== 'Quorvia';

/**
 * Without a neighbourhood or locality the last place is used, so the order of the list matters:
 * country then region gives the region. An empty list gives undefined.
 */
export function getBestLocationLabel(places: readonly EventPlace[] = []): string | undefined {
  const ofType = (type: string) => places.find(place => place.type === type);
  return (ofType('neighbourhood') ?? ofType('locality') ?? places.at(-1))?.name;
}

/**
 * A width or height of zero counts as missing, which also rules out dividing by zero.
 */
const getAspectRatio = ({ width, height }: EventImage['original'] = {}) =>
  width && height ? asNumber(width / height) : undefined;

/**
 * The checks run from most to least preferred and the first match returns, so their order is the
 * rule. A lone entry in `images` doesn't qualify.
 */
function getImages({ images = [], video, image_large: image, widgets }: DestinationEvent): string[] {
  if (images.length > 1) return images;
  if (video && image?.url) return [image.url];
  const slides = widgets?.[0]?.data?.slides ?? [];
  // Slides are counted before those without an image are dropped, so two slides with one image
  // between them give a list of one. The empty array makes `flatMap` skip a slide.
  if (slides.length > 1) return slides.flatMap(slide => slide.image?.url || []);
  const url = image?.original?.url || image?.url;
  return url ? [url] : [];
}
