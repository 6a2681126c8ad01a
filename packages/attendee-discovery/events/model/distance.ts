/*
 * Measures the distance between two points and words it for display in the units of the user's
 * locale.
 */
import { locales, t } from 'attendee-common';

const EARTH_RADIUS_KM = 6371.0087714;
const MILES_PER_KM = 0.621371;

/** The great-circle distance in kilometres between two points given in degrees. */
export function calculateDistance(lat1: number, lon1: number, lat2: number, lon2: number): number {
  // The haversine formula, where `a` runs from 0 for the same point to 1 for opposite ones. From
  // (0, 0) to (0, 1) it gives about 111.2 km.
  const a =
    Math.sin(toRad(lat2 - lat1) / 2) ** 2 +
    Math.cos(toRad(lat1)) * Math.cos(toRad(lat2)) * Math.sin(toRad(lon2 - lon1) / 2) ** 2;
  return EARTH_RADIUS_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}

/** Such as "2.9km from you" or "3mi from central Chicago". */
export function formatDistance(kilometres: number, cityName?: string | null, isMapPoint = false): string {
  // A city name takes precedence over `isMapPoint`.
  const place = cityName
    ? t('from central {cityName}', { cityName, _context: 'Distance from a specific city' })
    : isMapPoint
      ? t('from the chosen point', { _comment: 'Distance from a point on the map' })
      : t('from you', { _context: 'Distance from user location' });
  // Converts before rounding, so 3 km becomes 1.864 and then "1.9mi".
  const [value, unit] = locales.usesMetricSystem() ? [kilometres, 'km'] : [kilometres * MILES_PER_KM, 'mi'];
  // Rounds to one decimal and drops a trailing zero: 2.94 shows as 2.9 and 3.04 as 3.
  return `${Math.round(value * 10) / 10}${unit} ${place}`;
}

const toRad = (degrees: number) => (degrees * Math.PI) / 180;
