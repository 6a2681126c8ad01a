import { asNumber, asRecord, asText, asTextOrDigits } from '../../outsideData/readers';
import { LocationType, type QVLocation } from './QVLocation';

/**
 * A location of the storage or the host. Without a name there is none: screens show it as it is. A host that doesn't know
 * the place yet may give empty texts.
 */
export function readLocation(value: unknown): QVLocation | undefined {
  const stored = asRecord<QVLocation>(value);
  const place_id = asTextOrDigits(stored?.place_id);
  const name = asText(stored?.name);
  if (!stored || name === undefined || !(place_id || name)) return undefined;
  const latitude = asNumber(asRecord(stored.coordinates)?.latitude);
  const longitude = asNumber(asRecord(stored.coordinates)?.longitude);
  return {
    place_id,
    name,
    coordinates: latitude === undefined || longitude === undefined ? undefined : { latitude, longitude },
    location_slug: asText(stored.location_slug),
    timezone: asText(stored.timezone),
    // The host may know further types; they are kept as they come.
    location_type: (asText(stored.location_type) || LocationType.unknown) as LocationType,
  };
}
