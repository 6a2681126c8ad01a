import { places } from './places';

export interface Area {
  id: string;
  name: string;
}

export interface Neighborhood extends Area {
  borough: Area;
  latitude: number;
  longitude: number;
  street: string;
}

/** A place that has events and neighbourhoods. */
export interface City extends Area {
  slug: string;
  latitude: number;
  longitude: number;
  zone: string;
  region: string;
  country: string;
  currency: string;
  neighborhoods: Neighborhood[];
}

type NeighborhoodRow = [name: string, latitude: number, longitude: number, street: string];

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

/** Where the simulated phone is, and the place that the host starts with. */
export const homeCity = cities.newYork;

function city(
  slug: string,
  facts: Pick<City, 'zone' | 'region' | 'country' | 'currency'>,
  boroughs: Record<string, NeighborhoodRow[]>,
): City {
  const place = places.find(each => each.slug === slug);
  if (!place?.id) throw new Error(`The platform has no place ${slug}`);
  const { id, name, latitude, longitude } = place;
  const neighborhoods = Object.entries(boroughs).flatMap(([boroughName, rows], boroughIndex) => {
    const borough = { id: `${id}4${boroughIndex}`, name: boroughName };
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
