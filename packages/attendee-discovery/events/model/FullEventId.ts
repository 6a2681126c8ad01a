import type { DestinationEvent } from './DestinationEvent';

/** One appearance of an event in a list. Links and bookmarks use `organicId` alone. */
export interface FullEventId {
  organicId: string;
  adId?: string;
  placementId?: string;
}

export const getFullEventId = ({ eid, promoted_listing_metadata: ad }: DestinationEvent): FullEventId => ({
  organicId: eid,
  adId: ad?.ad_id,
  placementId: ad?.placement_id,
});

export const isSameFullEventId = (a: FullEventId, b: FullEventId) =>
  a.organicId === b.organicId && a.adId === b.adId && a.placementId === b.placementId;
