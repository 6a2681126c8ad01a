import type { FeedBucket } from '../model/FeedBucket';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';

const MIN_EVENTS = 5;
const MAX_CAROUSELS = 2;

/** The lists worth showing. The first two get a carousel each, the others a card in a shared one. */
export const filterVibeBuckets = (buckets: readonly FeedBucket[]): FeedBucket[] =>
  buckets
    .filter(
      ({ display_style, events = [] }) =>
        display_style === FeedSectionDisplayStyle.VibeListSection && events.length >= MIN_EVENTS,
    )
    .map((bucket, index) =>
      index < MAX_CAROUSELS
        ? bucket
        : { ...bucket, display_style: FeedSectionDisplayStyle.InfoItemListSection },
    );
