import { asNumber, asRecord, asText, asTextOrDigits } from '../../outsideData/readers';
import { LocationType, type QVLocation } from './QVLocation';

/** A stored location. Without a name there is none: screens show it as it is. */
export function readLocation(value: unknown): QVLocation | undefined {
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
    // The host may know further types; they are kept as they come.
    location_type: (asText(stored.location_type) || LocationType.unknown) as LocationType,
  };
}
