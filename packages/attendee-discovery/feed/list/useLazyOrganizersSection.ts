/*
 * Fetches one feed section when asked and puts it in the place of its placeholder. `load` keeps
 * the promise of its request in a ref, where it does two jobs: it blocks a second fetch, and it is
 * what a response must still match before `show` may write to the feed. `reset` clears the ref.
 * That happens on unmount, when the location or the sign-in state changes, when a placeholder
 * appears and when a request fails.
 */
import {
  AccountChangedError,
  Logger,
  type QVLocation,
  useStableCallback,
  whileSameAccount,
} from 'attendee-common';
import { useEffect, useRef } from 'react';
import { fetchOrganizersYouFollowInPersonBucket } from '../../data/feed/fetchOrganizersYouFollowInPersonBucket';
import { includeEngagementMetadataForFeed } from '../../events/model/engagementMetadata';
import { filterEvents } from '../../events/model/filterEvents';
import { processEventsWithDistances } from '../../events/model/processEventsWithDistances';
import { removeEmptySections } from '../buckets/removeEmptySections';
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../model/FeedSection';

export interface ShownFeed {
  buckets: FeedSection[];
  cached: boolean;
}

export type SetFeedData = (update: (feed: ShownFeed) => ShownFeed) => void;

interface Options {
  feedData: readonly FeedSection[];
  isAuthenticated: boolean;
  location: QVLocation | undefined;
  hiddenIds: readonly string[];
  shouldCalculateDistance: boolean;
  setFeedData: SetFeedData;
}

const MAX_EVENTS_SHOWN = 5;
const KEY = RecommendationsBucketKeys.FromOrganizersYouFollow;

/**
 * Fills the placeholder of "From organizers you follow" on demand, once until `reset`.
 * A change of tab remounts the list, which resets it too.
 */
export function useLazyOrganizersSection(options: Options) {
  const { feedData, isAuthenticated, location, setFeedData } = options;
  /** The request under way or done. Clearing it allows the next one, and drops a late response. */
  const request = useRef<Promise<unknown>>(undefined);

  const reset = useStableCallback(() => {
    request.current = undefined;
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place or user has another feed
  useEffect(() => reset, [reset, location, isAuthenticated]);
  // A refreshed feed comes with its placeholder.
  const hasPlaceholder = feedData.some(({ data }) => data.key === KEY && !data.events);
  // Depends on the flag and not on `feedData`, so it runs when a placeholder appears and not at
  // each update of the feed. Otherwise an update during a request would drop its response.
  useEffect(() => {
    if (hasPlaceholder) reset();
  }, [hasPlaceholder, reset]);

  const show = useStableCallback((bucket: FeedBucket | null) => {
    if (!bucket) console.warn('No additional data found for organizers followed.');
    const filled = bucket && toSection(bucket, options);
    // Without a filled section the index is -1 and nothing is replaced, but `removeEmptySections`
    // still goes over the feed.
    setFeedData(({ buckets }) => {
      const index = buckets.findIndex(each => each.data.key === filled?.data.key);
      // Called inside the update because only the current buckets tell the section's position. If
      // it has no place there, -1 becomes 0.
      if (filled) includeEngagementMetadataForFeed([filled], Math.max(index, 0));
      return {
        buckets: removeEmptySections(buckets.map((each, at) => (filled && at === index ? filled : each))),
        cached: false,
      };
    });
  });

  function load() {
    // A finished request blocks as well: after a success the ref stays set until `reset`.
    if (request.current || !isAuthenticated || !location) return;
    const started = whileSameAccount(fetchOrganizersYouFollowInPersonBucket(location));
    request.current = started;
    // Each response is compared with the ref. If A is requested, then `reset` runs and B is
    // requested, A's response finds B there and is ignored.
    started.then(
      bucket => request.current === started && show(bucket),
      error => {
        // The placeholder stays, for the next attempt to fill.
        if (request.current === started) reset();
        // A change of account frees the ref like any other failure, but is not logged as an error.
        if (error instanceof AccountChangedError) return;
        Logger.error('Error fetching additional feed data - organizers followed:', error);
      },
    );
  }

  return { load, reset };
}

/**
 * Of 8 events left after filtering, 5 go into `events` and all 8 into `eventsFullList`. With 5 or
 * fewer, `events` holds them all and no full list is added. Distances are worked out for the
 * shortened list only.
 */
function toSection(bucket: FeedBucket, { hiddenIds, location, shouldCalculateDistance }: Options) {
  const events = filterEvents(bucket.events, hiddenIds);
  if (!events) return undefined;
  if (events.length <= MAX_EVENTS_SHOWN) return getFeedSectionProps({ ...bucket, events });

  const first = events.slice(0, MAX_EVENTS_SHOWN);
  return getFeedSectionProps({
    ...bucket,
    events: shouldCalculateDistance ? processEventsWithDistances(first, location) : first,
    eventsFullList: events,
  });
}
