import type { AnalyticsCategory, AnalyticsScreen } from '../../experiments/taxonomy';
import type { EngagementMetadata } from '../adEngagement/EngagementMetadata';
import type { BadgeType } from '../badges/BadgeType';
import type { DiscountBadgeData } from '../badges/DiscountBadgeType';
import type { FocalPoint } from '../images/cropAround';
import type { VideoStatus } from './VideoStatus';

/** An event as the cards show it. Each kind of card takes a part of it. */
export interface EventCardProps {
  id: string;
  title: string;
  imageUrl?: string;
  /** Width over height, as everywhere here. */
  aspectRatio?: number;
  /** The picture as the organizer gave it; shown before the other. */
  imageUrlOriginal?: string;
  aspectRatioOriginal?: number;
  focalPoint?: FocalPoint;
  /** Two or more make a carousel. */
  images?: readonly string[];
  video?: { url: string; status: VideoStatus };
  /** The card is the current one of its list, so that its video plays by itself. */
  isActive?: boolean;

  /** Also read out, and shared on Android. */
  dateTime?: string | null;
  venue?: string;
  distance?: string;
  neighborhood?: string;
  /** The dates of a series; a card with more than one is a series card. */
  numChildren?: number;
  price?: string;
  badge?: BadgeType;
  /** Takes the place of the badge. */
  discountBadge?: DiscountBadgeData;
  /** Shown with `enabledSummary`, on a raised panel. */
  summary?: string;
  enabledSummary?: boolean;
  /** Shows two buttons to rate the event with. */
  enabledFeedback?: boolean;
  /** Needs an `EventFriendsProvider` around the card. */
  showFriends?: boolean;
  /** Shows the way to find friends in place of those who go. Needs a `FriendsGoingProvider`. */
  showSocialGraphIntro?: boolean;
  /** The width of the picture, which is half as high. */
  itemWidth?: number;

  /** A paid listing. Needs a `HiddenEventsProvider`. */
  isPromoted?: boolean;
  engagementMetadata?: EngagementMetadata;
  /** The event's public page, for sharing. */
  eventUrl?: string;

  onPressEventCard: () => void;
  /** Runs beside the heart, which saves the event by itself. Told whether the event is going to be saved. */
  onPressBookmark?: (isSaved: boolean) => void;

  analyticsTrackable: { screen: AnalyticsScreen; category: AnalyticsCategory };
  trackingCategory?: string;
  bucketKey?: string;
  /** Which recommender proposed the event. */
  eventRecommendationSource?: string;
  /** From 0, in the list that shows the card. */
  eventPosition?: number;
  experimentTrackingMetadata?: Record<string, string>;

  /** For the cards that don't call `useAuthentication`. */
  isAuthenticated?: boolean;
  /** For analytics; the heart finds out by itself. */
  isBookmarked?: boolean;
}
