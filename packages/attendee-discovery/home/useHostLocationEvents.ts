import { LocationType, type QVLocation, UserLocation } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from '../location/LocationProvider';
import { isGpsLocation } from '../location/model/isGpsLocation';
import { isSamePlace } from '../location/model/isSamePlace';
import { DEFAULT_ONLINE_LOCATION } from '../location/model/onlineLocation';
import { useDeepLink } from '../search/state/DeepLinkContext';

/** Selects the stored location whenever the host announces a change, unless a link has named the place. */
export function useHostLocationEvents() {
  const { locationSlug } = useDeepLink();
  const { location, initialLocationChecked, setLocation, setUserCurrentLocation } = useLocation();
  const [hasLinkedPlace, setHasLinkedPlace] = useState(false);
  if (!hasLinkedPlace && location?.location_type === LocationType.deep_link) setHasLinkedPlace(true);
  // After a slug that led nowhere, the tab is at its initial location as if there were no link.
  const isHeldByLink = Boolean(locationSlug) && (hasLinkedPlace || !location);

  const follow = useEffectEvent((stored: QVLocation | undefined) => {
    if (isHeldByLink || !initialLocationChecked) return;
    const delivered = stored ?? DEFAULT_ONLINE_LOCATION;
    // A fix some metres on is no reason to start the feed and the results over.
    const isNews = !isSamePlace(delivered, location) || isGpsLocation(delivered) !== isGpsLocation(location);
    if (isNews) setLocation(delivered);
    if (stored && isGpsLocation(stored)) setUserCurrentLocation(stored);
  });

  useEffect(() => UserLocation.subscribe(stored => follow(stored)), []);
}
