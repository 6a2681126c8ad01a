/*
 * Turns a `DiscoveryEvent` into the props of one event card. What belongs to the event is copied
 * or derived through `getPrice`, `getSignal` and the shared formatters, while what depends on the
 * list or the user comes in as arguments. It reads no state of its own, so callers must call it
 * again when such an argument changes.
 */
import { type EventCardProps, formatEventDateTime, getEngagementMetadata, t } from 'attendee-common';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';
import { getPrice } from '../model/getPrice';
import { getSignal } from '../model/getSignal';

/**
 * `isBookmarked` comes from the argument and not from the event's own flag, so leaving it out
 * gives false.
 */
export function getEventCardProps(
  event: DiscoveryEvent,
  isAuthenticated: boolean | undefined,
  trackingCategory: string,
  onPressEventCard: (event: DiscoveryEvent) => void,
  onPressBookmark: EventCardProps['onPressBookmark'],
  analyticsTrackable: EventCardProps['analyticsTrackable'],
  isActive = false,
  withVideo = false,
  bucketKey?: string,
  isBookmarked = false,
  experimentTrackingMetadata?: Record<string, string>,
  eventPosition?: number,
): EventCardProps {
  // A named venue wins over the "Online event" label, even for an online event.
  const { video, isOnline } = event;
  return {
    id: event.id.organicId,
    title: event.name,
    imageUrl: event.imageURL,
    imageUrlOriginal: event.imageURLOriginal,
    focalPoint: event.focalPoint,
    aspectRatio: event.aspectRatio,
    aspectRatioOriginal: event.aspectRatioOriginal,
    images: event.images,
    video: withVideo && isComplete(video) ? video : undefined,
    isActive,
    dateTime: formatEventDateTime(event.startDate, event.startTimezone, { isOnline }) ?? null,
    venue: event.venue?.name ?? (isOnline ? t('Online event') : undefined),
    distance: event.distance,
    numChildren: event.numChildren,
    price: getPrice(event),
    badge: getSignal(event) ?? undefined,
    isPromoted: event.promotedListingMetadata?.is_promoted_event,
    engagementMetadata: getEngagementMetadata(event),
    eventUrl: event.url,
    // Binds the event, so the card can call this without knowing its data. Each call creates a new
    // closure.
    onPressEventCard: () => onPressEventCard(event),
    onPressBookmark,
    isAuthenticated: isAuthenticated ?? false,
    isBookmarked,
    trackingCategory,
    bucketKey,
    analyticsTrackable,
    experimentTrackingMetadata,
    eventRecommendationSource: event.eventRecommendationSource,
    eventPosition,
  };
}

/**
 * Both a URL and a status are required. With either missing, the card gets no video even if
 * `withVideo` is true.
 */
const isComplete = (video: DiscoveryEvent['video']): video is NonNullable<EventCardProps['video']> =>
  Boolean(video?.url && video.status);
