import { t } from '../../../translations/t';
import { LocationType, type QVLocation } from '../QVLocation';

/** What the place search offers before anything is typed. */
export const POPULAR_CITIES: readonly QVLocation[] = [
  city('85977539', () => t('New York City, New York'), [40.73061, -73.935242], 'ny--new-york'),
  city('85923517', () => t('Los Angeles, California'), [34.052235, -118.243683], 'la--california'),
  city('85931779', () => t('Washington, District of Columbia'), [38.9072, -77.0369], 'dc--washington'),
  city('85940195', () => t('Chicago, Illinois'), [41.881832, -87.623177], 'il--chicago'),
  city('85933669', () => t('Miami, Florida'), [25.761681, -80.191788], 'fl--miami'),
];

/** The name is translated once, when it is first read: at the app's start the translations are still on their way. */
function city(
  place_id: string,
  translate: () => string,
  [latitude, longitude]: [number, number],
  location_slug: string,
): QVLocation {
  let name: string | undefined;
  return {
    place_id,
    get name() {
      name ??= translate();
      return name;
    },
    coordinates: { latitude, longitude },
    location_slug,
    location_type: LocationType.google_place_selection,
  };
}
