import { type QVLocation, UserLocation } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { useLocation } from '../location/LocationProvider';
import { isGpsLocation } from '../location/model/isGpsLocation';
import { DEFAULT_ONLINE_LOCATION } from '../location/model/onlineLocation';
import { useDeepLink } from '../search/state/DeepLinkContext';

/** Selects the stored location whenever the host announces a change, unless a link has named the place. */
export function useHostLocationEvents() {
  const { locationSlug } = useDeepLink();
  const { initialLocationChecked, setLocation, setUserCurrentLocation } = useLocation();

  const follow = useEffectEvent((stored: QVLocation | undefined) => {
    if (locationSlug || !initialLocationChecked) return;
    setLocation(stored ?? DEFAULT_ONLINE_LOCATION);
    if (stored && isGpsLocation(stored)) setUserCurrentLocation(stored);
  });

  useEffect(() => UserLocation.subscribe(stored => follow(stored)), []);
}
