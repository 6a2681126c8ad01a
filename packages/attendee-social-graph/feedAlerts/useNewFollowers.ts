import {
  accountQueryClient,
  Logger,
  storage,
  useMixedFocusEffect,
  useStableCallback,
  useUserReturn,
  whileSameAccount,
} from 'attendee-common';
import { useRef, useState } from 'react';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { FOLLOWER_REQUEST_COUNT_KEY, forgetAnsweredRequests } from '../data/relationships/followerCounters';

export interface NewFollowers {
  hasNewFollowers: boolean;
  requestCount: number;
}

const NO_REQUESTS: NewFollowers = { hasNewFollowers: false, requestCount: 0 };
/** Long enough for an alert that takes the place of another to go without a request of its own. */
const FRESH_MS = 5000;
/** Kept for good: a late count waits for the user's return. */
const COUNT = { queryKey: ['newFollowers'], queryFn: () => countRequests(), gcTime: Infinity };

/** Counts ahead, so that the alert stands before the feed does, and doesn't push it down. */
export function countNewFollowersAhead() {
  accountQueryClient.prefetchQuery({ ...COUNT, staleTime: FRESH_MS });
}

/**
 * The pending follow requests, counted whenever the user is back, and whether they are more than the user saw last.
 * `whenLate` says when new ones may show, unless they are known already and an alert stands in their place.
 */
export function useNewFollowers(whenLate?: (show: () => void) => void, isPlaceTaken?: boolean) {
  const [requests, setRequests] = useState(() => (whenLate && !isPlaceTaken ? NO_REQUESTS : getLastCount()));
  const isFirstCount = useRef(true);
  const hasFocus = useRef(false);

  function count() {
    const staleTime = isFirstCount.current ? FRESH_MS : 0;
    isFirstCount.current = false;
    const show = () => setRequests(getLastCount());
    accountQueryClient.fetchQuery({ ...COUNT, staleTime }).then(
      ({ hasNewFollowers }) => {
        if (!hasFocus.current) return;
        if (hasNewFollowers && whenLate) whenLate(show);
        else show();
      },
      error => Logger.log('Logger', 'Error reading the follow request count', error),
    );
  }

  useMixedFocusEffect(
    useStableCallback(() => {
      hasFocus.current = true;
      count();
      return () => {
        hasFocus.current = false;
      };
    }),
  );
  useUserReturn(() => {
    // The same count again, to be compared with what the user has seen meanwhile.
    setRequests(known => ({ ...known }));
    count();
  });

  return requests;
}

const getLastCount = () => accountQueryClient.getQueryData<NewFollowers>(COUNT.queryKey) ?? NO_REQUESTS;

async function countRequests(): Promise<NewFollowers> {
  const followers = await whileSameAccount(SocialGraphHttpClient.fetchFollowers()).catch(error =>
    Logger.log('Logger', 'Error fetching new followers:', error),
  );
  if (!followers) return NO_REQUESTS;
  const requestCount = followers.filter(({ relationship }) => relationship.in?.isPending).length;
  await forgetAnsweredRequests(requestCount);
  const seenCount = Number(await storage.get(FOLLOWER_REQUEST_COUNT_KEY)) || 0;
  return { hasNewFollowers: requestCount > Math.max(seenCount, 0), requestCount };
}
