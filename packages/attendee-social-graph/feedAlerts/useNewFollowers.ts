import { Logger, storage, useMixedFocusEffect, useStableCallback } from 'attendee-common';
import { useState } from 'react';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { FOLLOWER_REQUEST_COUNT_KEY } from '../data/relationships/followerCounters';

const NO_REQUESTS = { hasNewFollowers: false, requestCount: 0 };

/** The pending follow requests, counted on every focus, and whether they are more than the user saw last. */
export function useNewFollowers() {
  const [requests, setRequests] = useState(NO_REQUESTS);

  useMixedFocusEffect(
    useStableCallback(() => {
      let hasFocus = true;
      countRequests().then(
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
