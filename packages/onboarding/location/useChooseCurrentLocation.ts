/*
 * Builds a handler that looks up the device's place, stores it if there is one, and goes on to the
 * notifications. If the user has left the screen or is searching by the time the lookup ends, the
 * result is dropped.
 */
import {
  findCurrentLocation,
  LOCATION_PICK_METHOD_PARAMS,
  setSelectedLocation,
  useIsCurrentScreen,
  useStableCallback,
} from 'attendee-common';
import { useNavigationToNotificationScreen } from '../nextStep/useNavigationToNotificationScreen';
import { useLocation } from '../state/OnboardingProvider';
import { EVENTS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';

/** Leads on with the device's place, or without one. A position that comes late finds the user elsewhere. */
export function useChooseCurrentLocation({ isSearching }: { isSearching: boolean }) {
  const { setLocation } = useLocation();
  const navigateToNotificationScreen = useNavigationToNotificationScreen();
  const isCurrentScreen = useIsCurrentScreen();
  // Asked after the wait, so it needs the isSearching of that moment, not the one from the press.
  const isInFront = useStableCallback(() => isCurrentScreen() && !isSearching);

  return async () => {
    trackEvent({
      action: EVENTS.SELECT_CITY,
      params: { locationPickMethod: LOCATION_PICK_METHOD_PARAMS.NEARBY },
    });
    const location = await findCurrentLocation({ offersSettings: false });
    if (!isInFront()) return;
    if (location) {
      setSelectedLocation(location);
      setLocation(location);
    }
    // Reached without a place as well, so a refused permission doesn't hold the user up.
    await navigateToNotificationScreen();
  };
}
