import { accountQueryClient, Logger, storage, useMixedFocusEffect, useStableCallback } from 'attendee-common';
import { useRef, useState } from 'react';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { FOLLOWER_REQUEST_COUNT_KEY } from '../data/relationships/followerCounters';

const NO_REQUESTS = { hasNewFollowers: false, requestCount: 0 };
/** Long enough for an alert that takes the place of another to go without a request of its own. */
const FRESH_MS = 5000;
const COUNT = { queryKey: ['newFollowers'], queryFn: () => countRequests() };

/** Counts ahead, so that the alert stands before the feed does, and doesn't push it down. */
export function countNewFollowersAhead() {
  accountQueryClient.prefetchQuery({ ...COUNT, staleTime: FRESH_MS });
}

/** The pending follow requests, counted on every focus, and whether they are more than the user saw last. */
export function useNewFollowers() {
  const [requests, setRequests] = useState(
    () => accountQueryClient.getQueryData<typeof NO_REQUESTS>(COUNT.queryKey) ?? NO_REQUESTS,
  );

  const isFirstCount = useRef(true);

  useMixedFocusEffect(
    useStableCallback(() => {
      let hasFocus = true;
      const staleTime = isFirstCount.current ? FRESH_MS : 0;
      isFirstCount.current = false;
      accountQueryClient.fetchQuery({ ...COUNT, staleTime }).then(
        counted => {
          if (hasFocus) setRequests(counted);
        },
        error => Logger.log('Logger', 'Error reading the follow request count', error),
      );
      return () => {
        hasFocus = false;
      };
    }),
  );

  return requests;
}

async function countRequests() {
  const followers = await SocialGraphHttpClient.fetchFollowers().catch(error =>
    Logger.log('Logger', 'Error fetching new followers:', error),
  );
  if (!followers) return NO_REQUESTS;
  const requestCount = followers.filter(({ relationship }) => relationship.in?.isPending).length;
  const seenCount = Number(await storage.get(FOLLOWER_REQUEST_COUNT_KEY)) || 0;
  return { hasNewFollowers: requestCount > Math.max(seenCount, 0), requestCount };
}
