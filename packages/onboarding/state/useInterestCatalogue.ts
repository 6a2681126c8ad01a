/*
 * Loads the interests for the steps and tells them when there is nothing to show, along with a way
 * to load again. A loaded catalogue never goes stale, and a failed load waits for reloadCatalogue
 * instead of being retried by the query.
 */
import { useAccountQuery } from 'attendee-common';
import { fetchAllInterests } from '../data/fetchAllInterests';
import type { Interest } from '../data/Interest';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useIsUserLoggedIn } from '../useIsUserLoggedIn';

/** The categories to choose from. Only a signed-in user has a use for them. */
export function useInterestCatalogue() {
  const { loggedIn } = useIsUserLoggedIn();
  const { data, isFetched, isFetching, refetch } = useAccountQuery({
    queryKey: ['onboardingInterests'],
    queryFn: loadInterests,
    enabled: loggedIn,
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
  });
  const allInterests = data ?? NO_INTERESTS;
  // Missing covers a failed load and an empty answer alike, but not the time before the first
  // answer or during a reload.
  return {
    allInterests,
    isCatalogueMissing: isFetched && !isFetching && allInterests.length === 0,
    reloadCatalogue: () => void refetch(),
  };
}

/**
 * One shared array keeps the reference the same between renders while there is no data.
 */
const NO_INTERESTS: Interest[] = [];

async function loadInterests() {
  try {
    return await fetchAllInterests();
  } catch (error) {
    trackEvent({ action: EVENTS.INTERESTS_LOAD_ERROR });
    // Thrown again so that the query fails; a swallowed error would count as a successful load
    // that never goes stale.
    throw error;
  }
}
