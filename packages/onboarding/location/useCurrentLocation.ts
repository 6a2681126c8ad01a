/*
 * Finds the device's place for the location step, stores it and leads on to the notifications.
 * Each press starts an attempt, and stopping or leaving the screen drops it; the attempt checks
 * after each wait whether it still counts.
 */
import { useFocusEffect } from '@react-navigation/native';
import {
  findCurrentLocation,
  LOCATION_PICK_METHOD_PARAMS,
  setSelectedLocation,
  useLatest,
  useStableCallback,
} from 'attendee-common';
import { useState } from 'react';
import { useNavigationToNotificationScreen } from '../nextSteps';
import { useLocation } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';

/** Leads on with the device's place, or without one. */
export function useCurrentLocation() {
  const { setLocation } = useLocation();
  const navigateToNotificationScreen = useNavigationToNotificationScreen();
  const [isLocating, setIsLocating] = useState(false);
  const attempts = useLatest();

  /** A position that is found only now would undo what the user has decided since. */
  function stopLocating() {
    attempts.drop();
    setIsLocating(false);
  }
  // Returned as the clean-up of the focus effect, so it runs when the screen loses focus, not when
  // it gains it.
  useFocusEffect(useStableCallback(() => stopLocating));

  async function chooseCurrentLocation() {
    const attempt = attempts.start();
    setIsLocating(true);
    trackEvent({
      action: EVENTS.SELECT_CITY,
      params: { locationPickMethod: LOCATION_PICK_METHOD_PARAMS.NEARBY },
    });
    const location = await findCurrentLocation({ offersSettings: false });
    // Whoever dropped the attempt has already reset isLocating.
    if (!attempt.isLatest()) return;
    if (location) {
      setSelectedLocation(location);
      setLocation(location);
    }
    // Finding the next step may take time, so the check goes along and can still call off the
    // navigation.
    await navigateToNotificationScreen({ isWanted: attempt.isLatest });
    if (attempt.isLatest()) stopLocating();
  }

  return { isLocating, chooseCurrentLocation, stopLocating };
}
