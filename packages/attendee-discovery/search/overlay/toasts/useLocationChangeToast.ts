import { useT } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocation } from '../../../location/LocationProvider';
import { useShowToast } from './useShowToast';

const DURATION = 5000;

/**
 * Announces a place that the user has chosen, once. It reaches the location context together with the
 * choice or, for the current position, seconds later.
 */
export function useLocationChangeToast() {
  const t = useT();
  const { showLocationToast } = useShowToast();
  const locationName = useLocation().location?.name ?? '';
  const [nameBefore, setNameBefore] = useState(locationName);
  const [hasChosen, setHasChosen] = useState(false);

  const announce = useEffectEvent(() => {
    setHasChosen(false);
    showLocationToast(
      t('Location changed to {locationName}', { locationName, _context: 'Change of the location' }),
      DURATION,
    );
  });

  const isDue = hasChosen && locationName !== nameBefore;
  useEffect(() => {
    if (isDue) announce();
  }, [isDue]);

  return {
    beginChoice() {
      setNameBefore(locationName);
      setHasChosen(false);
    },
    announceChoice: () => setHasChosen(true),
  };
}
