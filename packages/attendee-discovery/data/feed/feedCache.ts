import { Logger, storage } from 'attendee-common';
import { prepareForCache } from '../../feed/buckets/prepareForCache';
import type { FeedSection } from '../../feed/model/FeedSection';
import { readCachedFeed } from '../../feed/model/readCachedFeed';
import type { SelectedLocation } from '../../location/LocationProvider';

interface FeedOwner {
  isAuthenticated: boolean;
  location: SelectedLocation;
}

const AUTHENTICATED = 'FEED_CACHED_AUTHENTICATED';
const UNAUTHENTICATED = 'FEED_CACHED_UNAUTHENTICATED';
const TIME_TO_LIVE_MS = 24 * 60 * 60 * 1000;

/** The last feed of a user and of a guest, each with its place. Nothing here rejects: the feed works without it. */
export const feedCache = {
  /** Empty unless a feed of this place is stored. */
  async read({ isAuthenticated, location }: FeedOwner): Promise<FeedSection[]> {
    const key = feedKey(isAuthenticated);
    const [feed, place] = await storage.multiGet([key, placeKey(key)]).catch(logFailure);
    return place?.[1] === placeId(location) ? readCachedFeed(feed?.[1]) : [];
  },

  async write({ isAuthenticated, location }: FeedOwner, sections: readonly FeedSection[]) {
    const key = feedKey(isAuthenticated);
    const entries = [
      [key, JSON.stringify(prepareForCache(sections))],
      [placeKey(key), placeId(location)],
    ] as const;
    await storage
      .multiSet(entries, { timeToLive: TIME_TO_LIVE_MS, clearAtSignOut: isAuthenticated })
      .catch(logFailure);
  },

  async clear() {
    const keys = [AUTHENTICATED, UNAUTHENTICATED].flatMap(key => [key, placeKey(key)]);
    await storage.multiRemove(keys).catch(logFailure);
  },
};

const feedKey = (isAuthenticated: boolean) => (isAuthenticated ? AUTHENTICATED : UNAUTHENTICATED);
const placeKey = (key: string) => `${key}_PLACE`;
/** The feed around a point on the map isn't that of its town. */
const placeId = ({ place_id, coordinates, isMapPoint }: SelectedLocation) =>
  (!isMapPoint && place_id) || (coordinates ? `${coordinates.latitude},${coordinates.longitude}` : 'online');

function logFailure(error: unknown) {
  Logger.log('[HomeScreen] Feed cache failed', error);
  return [];
}
