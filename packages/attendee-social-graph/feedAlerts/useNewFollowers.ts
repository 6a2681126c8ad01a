import { useAccountQuery, useMixedFocusEffect, useStableCallback } from 'attendee-common';
import { type FollowRequests, followRequestsQuery, NO_REQUESTS } from '../data/relationships/followRequests';

/** The pending follow requests, counted whenever the user is back, and whether some are new to them. */
export function useNewFollowers(): FollowRequests {
  const { data = NO_REQUESTS, refetch } = useAccountQuery(followRequestsQuery);
  useMixedFocusEffect(useStableCallback(() => refetch({ cancelRefetch: false })));
  return data;
}
