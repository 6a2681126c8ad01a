import { useT } from 'attendee-common';
import { useLocation } from '../../location/LocationProvider';
import { searchCenter } from '../../location/model/searchCenter';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';
import { getDistanceLabel } from '../model/processEventsWithDistances';

/** The label of an event that came with one. Measured here, because a feed can be older than the phone's position. */
export function useDistance({ distance, venue }: DiscoveryEvent): string | undefined {
  // The compiler would keep the former language.
  'use no memo';
  useT();
  const locationState = useLocation();
  const { location } = locationState;
  if (!distance || !location) return distance;
  return getDistanceLabel(venue, { ...location, coordinates: searchCenter(locationState) }) ?? distance;
}
