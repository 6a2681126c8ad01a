/**
 * Lists the layouts that a feed section can have. A bucket that names none gets
 * `LargeEventListSection` from `getFeedSectionProps`.
 */
export const FeedSectionDisplayStyle = {
  LargeEventListSection: 'large_card_list',
  SingleEventSection: 'single_large_card',
  SmallEventListSection: 'small_card_list',
  VibeListSection: 'vibe_list',
  InfoItemListSection: 'info_item_list',
  GuidesSection: 'guides',
  PeopleYouMayKnow: 'people_you_may_know',
} as const;

export type FeedSectionDisplayStyle = (typeof FeedSectionDisplayStyle)[keyof typeof FeedSectionDisplayStyle];
