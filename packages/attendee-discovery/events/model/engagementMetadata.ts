import { includeEngagementMetadata } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';

// Both change the events in place. Call them after merging promoted events and before `mapEvent`.

export function includeEngagementMetadataForFeed(
  sections: readonly { data: { events?: DestinationEvent[] } }[],
  firstIndex = 0,
) {
  sections.forEach((section, index) => {
    includeEngagementMetadata(section.data.events ?? [], 0, firstIndex + index);
  });
}

export function includeEngagementMetadataForSearch(
  { results }: { results: DestinationEvent[] },
  page: number,
) {
  includeEngagementMetadata(results, page, 0);
}
