/*
 * Lists the map, transit and ride apps that can show a place or lead to it. Each entry has a
 * scheme per platform, for asking whether the app is installed, and a function that builds the
 * address to open once a place is known. An app without a scheme for a platform isn't offered
 * there. The order of the entries is the order in which the user sees them.
 */
import { withQuery } from '../requests/encodeQuery';

export interface MapPlace {
  latitude: number;
  longitude: number;
  title?: string;
}

interface KnownMapApp {
  id: string;
  name: string;
  /** An address that only this app opens. The host application must declare its scheme to be allowed to ask. */
  schemes: { ios?: string; android?: string };
  /**
   * May use another scheme than the one asked for: Google Maps is looked up by its own scheme but
   * opened through a web address.
   */
  address(place: MapPlace): string;
}

export const knownMapApps: KnownMapApp[] = [
  {
    id: 'apple-maps',
    name: 'Apple Maps',
    schemes: { ios: 'maps://' },
    // An empty title falls back to the coordinates as well, which `??` would not do.
    address: place => withQuery('maps://', { ll: at(place), q: place.title || at(place) }),
  },
  {
    id: 'google-maps',
    name: 'Google Maps',
    schemes: { ios: 'comgooglemaps://', android: 'google.navigation:q=0,0' },
    address: webMap,
  },
  {
    id: 'waze',
    name: 'Waze',
    schemes: everywhere('waze://'),
    address: place => withQuery('waze://', { ll: at(place), navigate: 'yes' }),
  },
  {
    id: 'citymapper',
    name: 'Citymapper',
    schemes: everywhere('citymapper://'),
    address: place => withQuery('citymapper://directions', { endcoord: at(place), endname: place.title }),
  },
  {
    id: 'moovit',
    name: 'Moovit',
    schemes: everywhere('moovit://'),
    address: ({ latitude, longitude, title }) =>
      withQuery('moovit://directions', { dest_lat: latitude, dest_lon: longitude, dest_name: title }),
  },
  {
    id: 'transit',
    name: 'Transit',
    schemes: everywhere('transit://'),
    address: place => withQuery('transit://directions', { to: at(place) }),
  },
  {
    id: 'uber',
    name: 'Uber',
    schemes: everywhere('uber://'),
    address: ({ latitude, longitude, title }) =>
      withQuery('uber://', {
        action: 'setPickup',
        pickup: 'my_location',
        'dropoff[latitude]': latitude,
        'dropoff[longitude]': longitude,
        'dropoff[nickname]': title,
      }),
  },
  {
    id: 'lyft',
    name: 'Lyft',
    schemes: everywhere('lyft://'),
    address: ({ latitude, longitude }) =>
      withQuery('lyft://ridetype', {
        id: 'lyft',
        'destination[latitude]': latitude,
        'destination[longitude]': longitude,
      }),
  },
];

/** Opens in the Google Maps app where there is one, else in the browser. */
export function webMap(place: MapPlace): string {
  // The title is left out, and the comma is encoded: 52.5 and -13.4 give "query=52.5%2C-13.4".
  return withQuery('https://www.google.com/maps/search/', { api: 1, query: at(place) });
}

const at = ({ latitude, longitude }: MapPlace) => `${latitude},${longitude}`;

/**
 * Called while the list above is being built, so it has to be a hoisted function. `at` can be a
 * constant because it runs only when an address is asked for.
 */
function everywhere(scheme: string) {
  return { ios: scheme, android: scheme };
}
