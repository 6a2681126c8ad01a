import { LocationType, phoneTimeZone, type QVLocation, UserLocation } from 'attendee-common';
import { getPlaceFromRequest } from '../../data/places/startPlaces';
import { DEFAULT_ONLINE_LOCATION } from '../model/onlineLocation';

/** The stored location, else the platform's guess, else online events. Stores none of them and never fails. */
export async function chooseInitialLocation(): Promise<QVLocation> {
  return (await UserLocation.get()) ?? (await guessLocation()) ?? DEFAULT_ONLINE_LOCATION;
}

async function guessLocation(): Promise<QVLocation | undefined> {
  const place = await getPlaceFromRequest();
  if (!place) return undefined;
  const { coordinates } = place;
  return {
    ...place,
    // The platform reports unknown coordinates as 0.
    coordinates: coordinates?.latitude && coordinates.longitude ? coordinates : undefined,
    timezone: phoneTimeZone(),
    location_type: LocationType.ip,
  };
}
