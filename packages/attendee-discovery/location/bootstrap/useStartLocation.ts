import { useLatest, useStableCallback } from 'attendee-common';
import { useEffect, useState } from 'react';
import { type DeepLink, useDeepLink } from '../../search/state/DeepLinkContext';
import { useSearchStatus } from '../../search/state/SearchProvider';
import { useLocation } from '../LocationProvider';
import { checkLocation } from './checkLocation';

/** Selects the tab's location at start and for each link. `linkLookup` is set while a link's results wait for its place. */
export function useStartLocation() {
  const locationState = useLocation();
  const getState = useStableCallback(() => locationState);
  const link = useDeepLink();
  const { isLinkWaiting, stopWaitingForPlace } = useSearchStatus();
  const [failedLink, setFailedLink] = useState<DeepLink>();
  const checks = useLatest();

  const stopWaitingForLink = useStableCallback(() => {
    if (isLinkWaiting) stopWaitingForPlace();
  });

  const check = useStableCallback((locationSlug?: string) => {
    checkLocation({
      locationSlug,
      getState,
      isLatest: checks.start().isLatest,
      onLinkLookedUp: hasFailed => (hasFailed ? setFailedLink(link) : stopWaitingForLink()),
    });
  });

  // Each link starts a check, also one to the same place.
  useEffect(() => check(link.locationSlug), [link, check]);

  function retryLink() {
    setFailedLink(undefined);
    check(link.locationSlug);
  }

  const linkLookup = failedLink === link ? 'failed' : 'pending';
  return { linkLookup: isLinkWaiting ? linkLookup : undefined, retryLink, checkWithoutLink: () => check() };
}
