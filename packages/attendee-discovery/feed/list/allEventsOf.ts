import type { FeedBucket } from '../model/FeedBucket';

/** Includes the events that the feed has cut off. */
export const allEventsOf = (bucket: FeedBucket) => bucket.eventsFullList ?? bucket.events ?? [];
