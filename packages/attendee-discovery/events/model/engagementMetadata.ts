import { includeEngagementMetadata } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';

// Both change the events in place. Call them after merging promoted events and before `mapEvent`.

export function includeEngagementMetadataForFeed(
  sections: readonly { data: { events?: DestinationEvent[] } }[],
) {
  sections.forEach((section, bucketIndex) => {
    includeEngagementMetadata(section.data.events ?? [], 0, bucketIndex);
  });
}

export function includeEngagementMetadataForSearch(
  { results }: { results: DestinationEvent[] },
  page: number,
) {
  includeEngagementMetadata(results, page, 0);
}
