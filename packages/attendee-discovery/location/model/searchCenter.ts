import type { Position } from 'attendee-common';
import type { LocationState } from '../LocationProvider';
import { isGpsLocation } from './isGpsLocation';
import { isSamePlace } from './isSamePlace';

/**
 * Where distances and the next search start from. The selected location is as old as the feed, and the phone may have
 * moved through half a city since, so its own place counts from its latest position.
 */
export function searchCenter({
  location,
  userCurrentLocation,
}: Pick<LocationState, 'location' | 'userCurrentLocation'>): Position | undefined {
  const isOwnPlace = isPhonesPlace(location) && isSamePlace(location, userCurrentLocation);
  return (isOwnPlace && userCurrentLocation?.coordinates) || location?.coordinates;
}

export const isPhonesPlace = (location: LocationState['location']) =>
  isGpsLocation(location) && !location?.isMapPoint;
