/**
 * Holds the names under which the feature reports to analytics. Code refers to the keys, and the
 * values go out as they stand, odd spellings included. A key can be renamed freely, but a changed
 * value no longer matches what was recorded before.
 */
export const CATEGORY = 'guides';

/** Dashboards rely on these spellings. */
export const HEAP_EVENTS = {
  VIEW_SUGGESTED_GUIDES: 'ViewSuggestedGuides',
  VIEW_EVENT_CLICK: 'ViewEvent',
  VIEW_GUIDE_CLICK: 'ViewGuide',
  VIEW_AUTHOR_CLICK: 'ViewAuthor',
  AUTHOR_PROFILE_SOCIAL_NETWORK_CLICK: 'AuthorProfileSocialNetworkClick',
  IMMERSIVE_EVENT_MENU_CLICK: 'ImmersiveEventMenu',
  SHARE_GUIDE_ATTEMPT_CLICK: 'ShareGuideAttempt',
  SHARE_GUIDE_CLICK: 'ShareGuide',
  SAVE_GUIDE_CLICK: 'SavedGuide',
  UNSAVE_GUIDE_CLICK: 'UnsaveGuide',
  SHARE_ATTEMPT_CLICK: 'ShareAttempt',
  SHARE_CLICK: 'Share',
  MUTE_IMMERSIVE_EVENT_CLICK: 'MuteImmerseEvent',
  UNMUTE_IMMERSIVE_EVENT_CLICK: 'UnmmuteImmerseEvent',
  LIKE_EVENT_CLICK: 'LikeEvent',
  UNLIKE_EVENT_CLICK: 'UnlikeEvent',
  GET_INFO_CLICK: 'GetInfo',
  GET_TICKETS_CLICK: 'GetTickets',
  VIEW_GUIDES_LIST_CLICK: 'ViewGuidesList',
  BACK_TO_IMMERSIVE_PLAY_GUIDE_CLICK: 'BacktoImmersivePlayGuide',
} as const;

/**
 * The suggested carousel sends its entry as `pageArea`. The two carousels are spelled with spaces,
 * the other entries without.
 */
export const HEAP_SCREENS = {
  GUIDE: 'Guide',
  IMMERSIVE_EVENT: 'GuideImmersiveEvent',
  AUTHOR_PROFILE: 'GuideAuthorProfile',
  IMMERSIVE_VIEW: 'GuideImmersiveView',
  LIST_VIEW: 'GuideListView',
  SAVED_GUIDES_CAROUSEL: 'Saved Guides Carousel',
  DISCOVERY_GUIDES_CAROUSEL: 'Discovery Guides Carousel',
} as const;
