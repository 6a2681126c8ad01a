/*
 * Reads the app-wide place into a query that runs once the user's id is known.
 */
import { useQuery } from '@tanstack/react-query';
import { UserLocation } from 'attendee-common';
import { useUserId } from './useUserId';

export const UNDEFINED_LOCATION = 'not defined';

export type ProfileLocation = { name: string } | typeof UNDEFINED_LOCATION;

/** The place that the user has chosen for the whole app. */
export function useUserLocation() {
  const { userId } = useUserId();
  return useQuery({ queryKey: ['userLocation'], queryFn: getCurrentLocation, enabled: userId !== null });
}

async function getCurrentLocation(): Promise<ProfileLocation> {
  const name = (await UserLocation.get())?.name;
  // A query function may not resolve to undefined, so a missing place or an empty name becomes
  // this marker.
  return name ? { name } : UNDEFINED_LOCATION;
}
