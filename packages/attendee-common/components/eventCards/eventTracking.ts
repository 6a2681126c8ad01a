import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import type { EventCardProps } from './EventCardProps';

/** What the full card and the small card with ad engagement tell the tracking services about their event. */
export function eventTracking(props: EventCardProps, isAuthenticated: boolean): TrackEventBaseVars {
  const { id, title, video, badge, discountBadge, isPromoted = false, engagementMetadata } = props;
  return {
    screen: props.analyticsTrackable.screen,
    heapCategory: props.trackingCategory,
    isAuthenticated,
    bucketKey: props.bucketKey,
    customMetadata: {
      eventRecommendationSource: props.eventRecommendationSource ?? '',
      eventPosition: String(props.eventPosition ?? ''),
      socialGraph: String(props.showFriends === true),
      ...props.experimentTrackingMetadata,
    },
    eventMetadata: { id, title, videoURL: video?.url, badge, discountBadge, isPromoted, engagementMetadata },
  };
}
