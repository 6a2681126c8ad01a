import type { EngagementMetadata } from './EngagementMetadata';

/** The fields of the platform's event that are read here. */
interface ListedEvent {
  eid: string;
  urgency_signals?: { categories?: readonly string[] | null; messages?: readonly string[] | null } | null;
  promoted_listing_metadata?: { ad_id?: string; placement_id?: string } | null;
  engagement_metadata?: EngagementMetadata;
}

/** More than any list has, so that no two listings of a feed or a search share an absolute rank. */
const RANKS_PER_LIST = 100;
/** A search has its results and a promoted bucket on each page; a feed is one page of any number of buckets. */
const LISTS_PER_PAGE = 2;

/** Writes into each event of a list where it is listed: the page, and the bucket's position on it. */
export function includeEngagementMetadata(events: readonly ListedEvent[], page: number, bucketIndex: number) {
  events.forEach((event, rank) => {
    const { categories, messages } = event.urgency_signals ?? {};
    const { ad_id, placement_id } = event.promoted_listing_metadata ?? {};
    event.engagement_metadata = {
      event_id: event.eid,
      absolute_rank: (page * LISTS_PER_PAGE + bucketIndex) * RANKS_PER_LIST + rank,
      rank,
      page,
      urgency_signals: [...(messages ?? []), ...(categories ?? [])],
      ...(ad_id !== undefined && { ad_id, placement_id }),
    };
  });
}

export const getEngagementMetadata = (event: { engagementMetadata?: EngagementMetadata }) =>
  event.engagementMetadata;
