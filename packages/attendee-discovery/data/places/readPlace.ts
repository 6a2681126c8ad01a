import { asRecord, asText, asTextOrDigits, type Position } from 'attendee-common';

/** One of the platform's places, with the field names of a location. */
export interface Place {
  place_id?: string;
  name: string;
  coordinates?: Position;
  location_slug?: string;
}

/** The geo endpoints name a place's fields differently; each hands in its own. */
export function readPlace(fields: { id: unknown; name: unknown; slug: unknown; position: unknown }): Place {
  return {
    place_id: asTextOrDigits(fields.id) || undefined,
    name: asText(fields.name) ?? '',
    coordinates: readCoordinates(fields.position),
    location_slug: asText(fields.slug) || undefined,
  };
}

/** A search needs the place's id or its coordinates, which the platform reports as 0 when it doesn't know them. */
export const ifSearchable = (place: Place): Place | null =>
  place.place_id || (place.coordinates?.latitude && place.coordinates.longitude) ? place : null;

function readCoordinates(value: unknown): Position | undefined {
  const record = asRecord<Position>(value);
  const latitude = Number.parseFloat(asTextOrDigits(record?.latitude) ?? '');
  const longitude = Number.parseFloat(asTextOrDigits(record?.longitude) ?? '');
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? { latitude, longitude } : undefined;
}
