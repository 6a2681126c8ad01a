import { LocationType, Logger, type QVLocation, UserLocation } from 'attendee-common';
import { getCoordsAndLocationName } from '../../data/places/getCoordsAndLocationName';
import { getPlaceFromLocationSlug } from '../../data/places/startPlaces';
import { beginLocationChoice } from '../beginLocationChoice';
import type { LocationState } from '../LocationProvider';
import { isGpsLocation } from '../model/isGpsLocation';
import { isSamePlace } from '../model/isSamePlace';
import {
  DEFAULT_DEEPLINK_ONLINE_LOCATION,
  DEFAULT_ONLINE_LOCATION,
  isDeeplinkOnlineLocation,
} from '../model/onlineLocation';
import { checkLocationPermission } from '../position/locationPermission';
import { chooseInitialLocation } from './chooseInitialLocation';

interface LocationCheck {
  locationSlug: string | undefined;
  /** The location state as it is now: the user can choose a place while the check waits. */
  getState(): LocationState;
  /** False once another link has arrived, or the user has gone back from this one. */
  isLatest(): boolean;
  /** A link to a place that doesn't exist is no failure. Its results show where the user is. */
  onLinkLookedUp(hasFailed: boolean): void;
}

/** Selects the link's place. Without one, and while the tab is nowhere, it selects the initial location. */
export async function checkLocation({
  locationSlug,
  getState,
  isLatest,
  onLinkLookedUp,
}: LocationCheck): Promise<void> {
  const { setLocation, setUserCurrentLocation, setInitialLocationChecked } = getState();
  setInitialLocationChecked(true);

  if (locationSlug) {
    // To open a link is to choose its place, and the user's last choice wins.
    const choice = beginLocationChoice();
    const linked = await locationOfSlug(locationSlug).catch(() => undefined);
    if (!isLatest()) return;
    onLinkLookedUp(linked === undefined);
    if (linked && !choice.aborted) return setLocation(linked);
  }
  if (!isNowhere(getState())) return;

  const chosen = await chooseInitialLocation();
  if (!isLatest()) return;
  if (isNowhere(getState())) setLocation(chosen);
  if (isGpsLocation(chosen)) setUserCurrentLocation(chosen);
  if (await refreshPermission(getState())) await refreshGpsPlace(chosen, getState);
}

/** Online events only stand in for a place that couldn't be found. */
const isNowhere = ({ location }: LocationState) => !location || location === DEFAULT_ONLINE_LOCATION;

async function locationOfSlug(slug: string): Promise<QVLocation | null> {
  if (isDeeplinkOnlineLocation(slug)) return DEFAULT_DEEPLINK_ONLINE_LOCATION;
  const place = await getPlaceFromLocationSlug(slug);
  return place && { ...place, location_type: LocationType.deep_link };
}

/** Returns whether access is granted. A failed check leaves the state as it is. */
export async function refreshPermission({ setLocationPermissionGranted }: LocationState): Promise<boolean> {
  try {
    const granted = await checkLocationPermission();
    setLocationPermissionGranted(granted);
    return granted;
  } catch (error) {
    Logger.log('Error checking location permission:', error);
    return false;
  }
}

async function refreshGpsPlace(chosen: QVLocation, getState: () => LocationState) {
  const place = await getCoordsAndLocationName();
  if (!place) return;
  // The host echoes a stored location, and the home screen follows that echo.
  if (isGpsLocation(chosen) && (await isStillChosen(chosen, getState))) UserLocation.set(place);
  getState().setUserCurrentLocation(place);
  getState().setPositionFresh(true);
}

/** A choice in this tab changes only the selected location; one in another root, only the stored one. */
async function isStillChosen(chosen: QVLocation, getState: () => LocationState) {
  const stored = await UserLocation.get();
  return [stored, getState().location].every(
    location => !location || (isGpsLocation(location) && isSamePlace(location, chosen)),
  );
}
