import { queryOptions } from '@tanstack/react-query';
import { accountQueryClient, fireAndForget, Logger, storage, whileSameAccount } from 'attendee-common';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';

export interface FollowRequests {
  /** More requests are pending than the user has seen, or had when they closed the feed's alert. */
  hasNewFollowers: boolean;
  requestCount: number;
}

export const NO_REQUESTS: FollowRequests = { hasNewFollowers: false, requestCount: 0 };

export const followRequestsQuery = queryOptions({
  queryKey: ['followRequests'],
  queryFn: countRequests,
  refetchOnWindowFocus: 'always',
  // The feed's alert must still be there after a long search.
  gcTime: Infinity,
});

/** The feed's alert stays away until there are more requests than these. */
export function markRequestsSeen(count: number) {
  fireAndForget('Error storing the follow request count', () =>
    Promise.all([storage.setForSession(SEEN_COUNT, String(count)), storage.remove(CLOSED_COUNT)]),
  );
  forgetNews();
}

export async function closeRequests(count: number) {
  await fireAndForget('Error storing the closed follow request count', () =>
    storage.setForSession(CLOSED_COUNT, String(count)),
  );
  forgetNews();
}

const SEEN_COUNT = 'followerRequestCount';
const CLOSED_COUNT = 'followerRequestHiddenCount';

/** A count that is on its way may have been compared with the former numbers. */
function forgetNews() {
  const { queryKey } = followRequestsQuery;
  accountQueryClient.cancelQueries({ queryKey });
  accountQueryClient.setQueryData(queryKey, known => known && { ...known, hasNewFollowers: false });
}

async function countRequests(): Promise<FollowRequests> {
  const followers = await whileSameAccount(SocialGraphHttpClient.fetchFollowers()).catch(error =>
    Logger.log('Logger', 'Error fetching new followers:', error),
  );
  if (!followers) return NO_REQUESTS;
  const requestCount = followers.filter(({ relationship }) => relationship.in?.isPending).length;
  const stored = await whileSameAccount(storage.multiGet([SEEN_COUNT, CLOSED_COUNT]));
  const known = stored.map(([key, count]) => ({ key, count: Number(count) || 0 }));
  // The others are answered, and would silence the alert for new ones.
  const tooHigh = known.filter(({ count }) => count > requestCount);
  await Promise.all(tooHigh.map(({ key }) => storage.setForSession(key, String(requestCount))));
  return { hasNewFollowers: requestCount > Math.max(0, ...known.map(({ count }) => count)), requestCount };
}
