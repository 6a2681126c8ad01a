import {
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  LocationType,
  Logger,
  type QVLocation,
} from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';
import { createRecentList } from './createRecentList';

const locations = createRecentList<QVLocation>({
  key: StorageKeys.RECENT_LOCATION_TERMS,
  parse: parseLocations,
  serialize: list => JSON.stringify(list),
  isSame: (a, b) => a.place_id === b.place_id,
});

export const getLocationQueriesFromStorage = locations.read;
export const saveLocationQueryToStorage = locations.save;
export const removeLocationQueryFromStorage = locations.remove;

function parseLocations(text: string): QVLocation[] {
  try {
    return asList(JSON.parse(text), readLocation) ?? [];
  } catch (error) {
    Logger.log('Logger', 'The recent locations are damaged', error);
    return [];
  }
}

function readLocation(value: unknown): QVLocation | undefined {
  const stored = asRecord<QVLocation>(value);
  const name = asText(stored?.name);
  if (!stored || name === undefined) return undefined;
  const latitude = asNumber(asRecord(stored.coordinates)?.latitude);
  const longitude = asNumber(asRecord(stored.coordinates)?.longitude);
  return {
    place_id: asTextOrDigits(stored.place_id),
    name,
    coordinates: latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
    location_slug: asText(stored.location_slug),
    timezone: asText(stored.timezone),
    location_type:
      Object.values(LocationType).find(type => type === stored.location_type) ?? LocationType.unknown,
  };
}
