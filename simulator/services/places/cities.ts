/*
 * Describes the cities that hold events, with their neighbourhoods. The tables name a slug, some
 * facts and the streets by borough; `city` adds the id, name and coordinates from `places` and
 * derives the ids of boroughs and neighbourhoods from their positions. All this runs while the
 * module loads, so a slug without a usable place stops the program at once. The tables can call
 * `city` before its definition because function declarations are hoisted.
 */
import { places } from './places';

export interface Area {
  id: string;
  name: string;
}

/**
 * Neighbourhoods of the same borough share one `borough` object.
 */
export interface Neighborhood extends Area {
  borough: Area;
  latitude: number;
  longitude: number;
  street: string;
}

/** A place that has events and neighbourhoods. */
export interface City extends Area {
  /**
   * The key into `places`, spelled exactly as there, accents included, as in `brazil--são-paulo`.
   */
  slug: string;
  /**
   * The point that `places` gives for the city, not a mean of its neighbourhoods.
   */
  latitude: number;
  longitude: number;
  /**
   * An IANA time zone name, such as `America/New_York`.
   */
  zone: string;
  /**
   * An abbreviation for some cities, such as `NY`, and a full name for others, such as `England`.
   */
  region: string;
  country: string;
  /**
   * An ISO 4217 code, such as `EUR`.
   */
  currency: string;
  /**
   * Borough by borough, in the order of the table.
   */
  neighborhoods: Neighborhood[];
}

/**
 * Latitude comes before longitude; both are numbers, so the compiler can't notice a swap.
 */
type NeighborhoodRow = [name: string, latitude: number, longitude: number, street: string];

/**
 * Add boroughs and neighbourhoods at the end of their lists: their ids come from their positions,
 * so an entry put in between would shift the ids after it.
 */
export const cities = {
  newYork: city(
    'ny--new-york',
    { zone: 'America/New_York', region: 'NY', country: 'US', currency: 'USD' },
    {
      Brooklyn: [
        ['Williamsburg', 40.7143, -73.9571, 'Wythe Avenue'],
        ['Greenpoint', 40.7305, -73.9515, 'Franklin Street'],
        ['Bushwick', 40.6958, -73.9171, 'Wyckoff Avenue'],
        ['Park Slope', 40.671, -73.9814, 'Union Street'],
      ],
      Manhattan: [
        ['East Village', 40.7265, -73.9815, 'Avenue B'],
        ['Chelsea', 40.7465, -74.0014, 'West 22nd Street'],
        ['Harlem', 40.8116, -73.9465, 'Lenox Avenue'],
        ['SoHo', 40.7233, -74.003, 'Greene Street'],
      ],
      Queens: [
        ['Astoria', 40.7644, -73.9235, 'Ditmars Boulevard'],
        ['Long Island City', 40.7447, -73.9485, 'Jackson Avenue'],
        ['Rockaway Beach', 40.586, -73.8115, 'Shore Front Parkway'],
      ],
    },
  ),
  london: city(
    'united-kingdom--london',
    { zone: 'Europe/London', region: 'England', country: 'GB', currency: 'GBP' },
    {
      Hackney: [
        ['Shoreditch', 51.5265, -0.0799, 'Curtain Road'],
        ['Dalston', 51.5462, -0.0752, 'Kingsland Road'],
      ],
      Westminster: [['Covent Garden', 51.5117, -0.124, 'Long Acre']],
      Southwark: [
        ['Peckham', 51.4742, -0.0691, 'Rye Lane'],
        ['Bermondsey', 51.4986, -0.0757, 'Tanner Street'],
      ],
    },
  ),
};

/** The platform's other places, with one event of each kind. */
export const otherCities = [
  city(
    'la--california',
    { zone: 'America/Los_Angeles', region: 'CA', country: 'US', currency: 'USD' },
    {
      Eastside: [
        ['Arts District', 34.0412, -118.2331, 'Traction Avenue'],
        ['Echo Park', 34.0782, -118.2606, 'Sunset Boulevard'],
        ['Highland Park', 34.1157, -118.1854, 'York Boulevard'],
      ],
    },
  ),
  city(
    'dc--washington',
    { zone: 'America/New_York', region: 'DC', country: 'US', currency: 'USD' },
    {
      Northwest: [
        ['Adams Morgan', 38.9215, -77.0422, 'Columbia Road'],
        ['Georgetown', 38.9097, -77.0654, 'M Street'],
        ['Shaw', 38.9121, -77.0219, '9th Street'],
      ],
    },
  ),
  city(
    'il--chicago',
    { zone: 'America/Chicago', region: 'IL', country: 'US', currency: 'USD' },
    {
      'West Side': [
        ['Wicker Park', 41.9088, -87.6796, 'Milwaukee Avenue'],
        ['Pilsen', 41.8562, -87.6563, '18th Street'],
        ['West Loop', 41.8825, -87.6447, 'Randolph Street'],
      ],
    },
  ),
  city(
    'fl--miami',
    { zone: 'America/New_York', region: 'FL', country: 'US', currency: 'USD' },
    {
      'Central Miami': [
        ['Brickell', 25.7602, -80.1959, 'Brickell Avenue'],
        ['Wynwood', 25.8042, -80.1989, 'NW 2nd Avenue'],
        ['Little Havana', 25.7657, -80.2196, 'Calle Ocho'],
      ],
    },
  ),
  city(
    'germany--hamburg',
    { zone: 'Europe/Berlin', region: 'HH', country: 'DE', currency: 'EUR' },
    {
      Mitte: [
        ['St. Pauli', 53.5509, 9.9637, 'Talstraße'],
        ['St. Georg', 53.5568, 10.0128, 'Lange Reihe'],
        ['HafenCity', 53.5413, 9.9971, 'Am Sandtorkai'],
      ],
    },
  ),
  city(
    'germany--munich',
    { zone: 'Europe/Berlin', region: 'BY', country: 'DE', currency: 'EUR' },
    {
      Innenstadt: [
        ['Maxvorstadt', 48.1497, 11.5679, 'Türkenstraße'],
        ['Haidhausen', 48.1306, 11.5978, 'Wörthstraße'],
        ['Schwabing', 48.1642, 11.5861, 'Leopoldstraße'],
      ],
    },
  ),
  city(
    'brazil--são-paulo',
    { zone: 'America/Sao_Paulo', region: 'SP', country: 'BR', currency: 'BRL' },
    {
      'Zona Oeste': [
        ['Pinheiros', -23.5666, -46.6862, 'Rua dos Pinheiros'],
        ['Vila Madalena', -23.5539, -46.6908, 'Rua Harmonia'],
        ['Perdizes', -23.5376, -46.6741, 'Rua Turiassu'],
      ],
    },
  ),
  city(
    'japan--tokyo',
    { zone: 'Asia/Tokyo', region: 'Tokyo', country: 'JP', currency: 'JPY' },
    {
      Yamanote: [
        ['Shinjuku', 35.6938, 139.7034, 'Yasukuni-dori'],
        ['Shibuya', 35.6619, 139.7041, 'Meiji-dori'],
        ['Nakameguro', 35.6442, 139.6989, 'Yamate-dori'],
      ],
    },
  ),
];

/** Where the simulated phone is, and the place that the host starts with. */
export const homeCity = cities.newYork;

function city(
  slug: string,
  facts: Pick<City, 'zone' | 'region' | 'country' | 'currency'>,
  boroughs: Record<string, NeighborhoodRow[]>,
): City {
  const place = places.find(each => each.slug === slug);
  // A place may be listed without an id. It is refused as well, since the ids below all begin with
  // it.
  if (!place?.id) throw new Error(`The platform has no place ${slug}`);
  const { id, name, latitude, longitude } = place;
  const neighborhoods = Object.entries(boroughs).flatMap(([boroughName, rows], boroughIndex) => {
    // The 4 sets these ids apart from those that `hierarchy` in the place routes makes from the
    // same id with 1, 2 and 3. Harlem, third in New York's second borough, gets the city's id
    // followed by 412. Positions must stay below ten: borough 1 with row 11 and borough 11 with
    // row 1 would both end in 4111.
    const borough = { id: `${id}4${boroughIndex}`, name: boroughName };
    // The name and coordinates unpacked here are the neighbourhood's and hide the city's, which
    // the last line of the function returns.
    return rows.map(([name, latitude, longitude, street], index) => ({
      id: `${borough.id}${index}`,
      name,
      borough,
      latitude,
      longitude,
      street,
    }));
  });
  return { id, name, slug, latitude, longitude, ...facts, neighborhoods };
}
