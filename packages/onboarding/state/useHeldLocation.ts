import { type QVLocation, UserLocation } from 'attendee-common';
import { useEffect, useState } from 'react';
import { getLocationFromIP } from '../data/getLocationFromIP';
import { useIsUserLoggedIn } from '../useIsUserLoggedIn';

/** Starts with the signed-in user's stored place, else with the platform's guess, unless a step sets one before. */
export function useHeldLocation() {
  const { loggedIn } = useIsUserLoggedIn();
  const [location, setLocation] = useState<QVLocation>();
  const isMissing = location === undefined;

  useEffect(() => {
    if (!loggedIn || !isMissing) return;
    let isCurrent = true;
    findLocation().then(found => {
      if (isCurrent) setLocation(found);
    });
    return () => {
      isCurrent = false;
    };
  }, [loggedIn, isMissing]);

  return { location, setLocation };
}

const findLocation = async () => (await UserLocation.get()) ?? getLocationFromIP();
