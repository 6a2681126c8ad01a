/** Also the list's item types: rows of one type are recycled among themselves. */
export enum FeedEntryType {
  /**
   * Numbering starts at 0, so this member is falsy: compare types with ===, not by truthiness.
   */
  EventFull,
  EventSmall,
  Header,
  MediumHeader,
  Guides,
  Separator,
  SocialGraph,
  VibeList,
  PeopleYouMayKnow,
  InfoItemCarousel,
  CheckAllVibes,
}

export type HeaderType = FeedEntryType.Header | FeedEntryType.MediumHeader;

/**
 * The Record type demands a height for every member, so a new row type doesn't compile until it
 * has one here.
 */
const ESTIMATED_HEIGHTS: Record<FeedEntryType, number> = {
  [FeedEntryType.EventFull]: 300,
  [FeedEntryType.EventSmall]: 120,
  [FeedEntryType.Header]: 50,
  [FeedEntryType.MediumHeader]: 40,
  [FeedEntryType.Guides]: 350,
  [FeedEntryType.Separator]: 25,
  [FeedEntryType.SocialGraph]: 85,
  [FeedEntryType.VibeList]: 250,
  [FeedEntryType.PeopleYouMayKnow]: 235,
  [FeedEntryType.InfoItemCarousel]: 240,
  [FeedEntryType.CheckAllVibes]: 60,
};

/**
 * An estimate by type alone, whatever the row contains.
 */
export const getEstimatedHeight = (type: FeedEntryType) => ESTIMATED_HEIGHTS[type];
