import type { CoverMediaType, UrgencyStatusSignal } from './constants';

export interface Guide {
  guideId: string;
  name: string;
  status?: string;
  /** In display order. */
  events: GuideEvent[];
  owner: GuideProfile;
  followerCount: number;
  collaborators?: GuideProfile[];
  /** A `GuideStatus` value. */
  privacy?: string;
  coverImage: CoverMedia;
  /** ISO 8601 with a numeric offset, such as "2024-07-17T00:32:00+0000". */
  eventsLastAddedAt?: string;
  followersInNetwork?: GuideProfile[];
  /** The known types are "canonical" and "share". */
  urls?: { type: string; url: string }[];
  startDate?: string | null;
  endDate?: string | null;
  /** Both are text, but not necessarily valid colours. */
  titleBackgroundGradient?: TitleGradient;
}

export interface DisplayGuide extends Guide {
  userIsFollowing: boolean;
}

export interface TitleGradient {
  startColor: string;
  endColor: string;
}

export interface GuideEvent {
  eventId: string;
  name: string;
  summary?: string;
  coverMedia: CoverMedia;
  location: { isOnline?: boolean; name?: string; localizedAddress?: string };
  /** Amounts are in minor units. */
  ticketPricing: {
    isFree?: boolean;
    currencyCode?: string;
    minPriceAmount?: number;
    maxPriceAmount?: number;
  };
  startDateTime: { timeZone?: string; dateLocal?: string; dateUtc?: string };
  friendsGoing?: GuideProfile[];
  statuses?: UrgencyStatusSignal[];
  isLiked?: boolean;
}

export interface GuideProfile {
  profileId?: string;
  accountType?: string;
  displayName?: string;
  imageUrl?: string;
  location?: string;
  description?: string;
  verified?: boolean;
  socials?: SocialLink[];
}

export interface SocialLink {
  url?: string;
  /** Usually a `SocialLinkOptions` value. */
  platform?: string;
}

export interface CoverMedia {
  type?: CoverMediaType;
  mediaUrl: string;
  /** A still of a video. */
  thumbnailUrl?: string;
  /** In milliseconds; 0 for pictures. */
  duration?: number;
}

export interface GuidesPage {
  pageSize: number;
  totalSize: number;
  items: Guide[];
}

export interface FollowingIds {
  items: { guideId: string }[];
}

export interface Coordinates {
  latitude: number;
  longitude: number;
}
