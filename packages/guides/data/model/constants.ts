/**
 * Holds the fixed values that the guides code shares. Several tables are paired with a type of the
 * same name, derived through ValueOf, so a value added to such a table widens its type as well.
 */
type ValueOf<Table> = Table[keyof Table];

export const CoverMediaType = { IMAGE: 'image', VIDEO: 'video' } as const;
export type CoverMediaType = ValueOf<typeof CoverMediaType>;

/**
 * FOLLOWING is 0 and therefore falsy, so test an optional feed type against undefined, not for
 * truth.
 */
export const FeedType = { FOLLOWING: 0, DISCOVERY: 1 } as const;
export type FeedType = ValueOf<typeof FeedType>;

export const GuideStatus = { PUBLIC: 'public', PRIVATE: 'private' } as const;

export const GuideStatusSignal = { NEW_EVENTS: 'New Events' } as const;
export type GuideStatusSignal = ValueOf<typeof GuideStatusSignal>;

export const SocialLinkOptions = {
  FACEBOOK: 'facebook',
  TWITTER: 'x',
  INSTAGRAM: 'instagram',
  SNAPCHAT: 'snapchat',
  TIKTOK: 'tiktok',
  YOUTUBE: 'youtube',
  OTHER: 'other',
} as const;
export type SocialLinkOptions = ValueOf<typeof SocialLinkOptions>;

/**
 * readGuide drops signals that aren't listed here, and getStatus ranks them by a list of its own,
 * where a signal without a place sorts last.
 */
export const UrgencyStatusSignal = {
  POPULAR: 'popular',
  NEW: 'new',
  FEW_TICKETS: 'few_tickets',
  SALES_END_SOON: 'sales_end_soon',
  GOING_FAST: 'going_fast',
  EARLY_BIRD: 'early_bird',
} as const;
export type UrgencyStatusSignal = ValueOf<typeof UrgencyStatusSignal>;

export const ToastActions = {
  SAVED_GUIDE_ACTION: 'Added to saved jubrels',
  SAVED_EVENT_ACTION: 'Added to saved events',
  REMOVED_EVENT_ACTION: 'Removed from saved events',
  REMOVED_GUIDE_ACTION: 'Removed from saved jubrels',
  ERROR_GUIDE_SAVED: 'Error saving jubrel',
  ERROR_EVENT_SAVED: 'Error saving event',
  ERROR_REMOVED: 'Error removing from saved',
} as const;

export const FeatureFlags = {
  enableShareCanonicalUrl: { name: 'enable_jubrel', defaultValue: false },
} as const;
