import type { QVLocation } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { FeedBucket } from './FeedBucket';
import { FeedSectionDisplayStyle } from './FeedSectionDisplayStyle';

export interface FeedSection {
  displayStyle: FeedSectionDisplayStyle;
  title: string;
  subtitle?: string;
  data: FeedBucket;
  /** The search that the header's "View all" starts. */
  cityBrowseBucketSearch?: CityBrowseBucketSearch;
  /** The place that the guides section was made for. */
  location?: QVLocation;
  /** Switches the home screen to the search results. */
  didTapSeeAllButton?: () => void;
}

export interface CityBrowseBucketSearch {
  displayTitle: string;
  /** A category tag, or "this_weekend". */
  searchKey: string;
  isActive: boolean;
}

export const getFeedSectionProps = (bucket: FeedBucket): FeedSection => ({
  displayStyle: bucket.display_style || FeedSectionDisplayStyle.LargeEventListSection,
  title: bucket.name ?? '',
  subtitle: bucket.subtitle,
  data: bucket,
});

/** A copy of the section with other events. A section without an event list is returned as it is. */
export function updateEvents(
  section: FeedSection,
  update: (events: DestinationEvent[]) => DestinationEvent[],
): FeedSection {
  const { events } = section.data;
  return events ? { ...section, data: { ...section.data, events: update(events) } } : section;
}
