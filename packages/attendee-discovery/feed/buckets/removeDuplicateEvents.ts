import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { getFullEventId, isSameFullEventId } from '../../events/model/FullEventId';
import type { FeedBucket } from '../model/FeedBucket';

/** Copies of the buckets without `firstEvents`. An ad for one of them is not a duplicate. */
export function removeDuplicateEvents(
  firstEvents: readonly DestinationEvent[] | undefined,
  buckets: FeedBucket[],
): FeedBucket[] {
  if (!firstEvents?.length) return buckets;
  const shownIds = firstEvents.map(getFullEventId);
  const isNew = (event: DestinationEvent) =>
    !shownIds.some(id => isSameFullEventId(id, getFullEventId(event)));
  return buckets.map(bucket => ({ ...bucket, events: bucket.events?.filter(isNew) }));
}
