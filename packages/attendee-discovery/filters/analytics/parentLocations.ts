/*
 * Looks up default neighbourhoods in a fixed table, by city or by key. A location slug leads to
 * one city and the number of its entries, which getAppliedFilters reports when its own list is
 * null. Neighbourhood keys are looked up across all the cities at once, after each entry has been
 * turned into the item shape that getScaleNeighborhoodNames takes. The table is a const set up
 * after the functions, so they can be called only once this module has loaded.
 */
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import { getScaleNeighborhoodNames } from '../getScaleNeighborhoodNames';

interface ParentLocation {
  /**
   * The start that a location's slug must have. None of the four is the start of another, so their
   * order does not matter. The search takes the first match, so a new slug that extends an
   * existing one would have to stand before it.
   */
  parentSlug: string;
  /** Names by neighbourhood key. */
  sublocalities: Readonly<Record<string, string>>;
}

/**
 * A deeper slug finds its city: il--chicago--loop starts with il--chicago. A missing slug matches
 * nothing and gives undefined, as does an unknown city.
 */
export const getParentLocationForSlug = (slug?: string | null) =>
  parentLocations.find(({ parentSlug }) => slug?.startsWith(parentSlug));

/**
 * Counts the entries in the table, so adding or removing one changes the number sent to analytics,
 * which is 15 for ca--los-angeles. An unknown city gives 0, with which getAppliedFilters leaves
 * out location and neighborhoods.
 */
export const getDefaultNeighborhoodCount = (slug?: string | null) =>
  Object.keys(getParentLocationForSlug(slug)?.sublocalities ?? {}).length;

/**
 * Needs no city, since keys tell entries apart where names do not: Financial District stands under
 * both New York and San Francisco. A key that is not in the table gives no name, so "unknown" and
 * "borough/421205771" together give just Manhattan.
 */
export function getDefaultNeighborhoodNames(keys: readonly string[]): string[] {
  return getScaleNeighborhoodNames(parentLocations.flatMap(convertParentLocationToNeighborhoods), keys);
}

/**
 * The items keep the order in which the table lists them, because keys with a slash are not
 * integer-like and Object.entries returns such keys in insertion order.
 */
export const convertParentLocationToNeighborhoods = ({ sublocalities }: ParentLocation): NeighborhoodItem[] =>
  Object.entries(sublocalities).map(([key, display_name]) => ({ key, display_name }));

/** The default neighbourhoods and boroughs of four large cities. */
export const parentLocations: readonly ParentLocation[] = [
  {
    parentSlug: 'ca--los-angeles',
    sublocalities: {
      'neighbourhood/85865811': 'Downtown',
      'neighbourhood/85826037': 'Hollywood',
      'neighbourhood/1092456411': 'Beverly Grove',
      'neighbourhood/85865827': 'East Hollywood',
      'neighbourhood/85856747': 'Westchester',
      'neighbourhood/85865837': 'Historic Core',
      'neighbourhood/85865847': 'Silver Lake',
      'neighbourhood/85832373': 'Mar Vista',
      'neighbourhood/85851717': 'Sylmar',
      'neighbourhood/85857293': 'Westwood',
      'neighbourhood/85837735': 'North Hollywood',
      'neighbourhood/85866825': 'Chinatown',
      'neighbourhood/85853579': 'Venice',
      'neighbourhood/85865829': 'Hollywood Studio District',
      'neighbourhood/85865821': 'Westlake',
    },
  },
  {
    parentSlug: 'il--chicago',
    sublocalities: {
      'borough/957999223': 'Central',
      'borough/958020405': 'North Side',
      'borough/957979099': 'West Side',
      'neighbourhood/85831409': 'The Loop',
      'borough/958036681': 'South Side',
      'neighbourhood/85865755': 'Maplewood',
      'neighbourhood/85866935': 'West Town',
      'neighbourhood/85865743': 'Kinzies Addition',
      'neighbourhood/85829473': 'Lakeview',
      'neighbourhood/85836443': 'Near North Side',
      'neighbourhood/85865737': 'South Loop',
      'neighbourhood/85866931': 'River North',
      'neighbourhood/420783539': 'Wrightwood Neighbors',
      'neighbourhood/1024497033': 'Grant Park',
      'neighbourhood/85826681': 'Hyde Park',
      'neighbourhood/85869277': 'Goose Island',
      'neighbourhood/420518923': 'Wicker Park',
      'neighbourhood/1024496909': 'Dearborn Park',
      'neighbourhood/1024496983': 'Sheffield Neighbors',
      'neighbourhood/85867527': 'Bronzeville',
      'neighbourhood/85865759': 'Ravenswood',
    },
  },
  {
    parentSlug: 'ny--new-york',
    sublocalities: {
      'borough/421205771': 'Manhattan',
      'borough/421205765': 'Brooklyn',
      'neighbourhood/85831563': 'Lower East Side',
      'borough/421205767': 'Queens',
      'neighbourhood/85882233': 'Midtown West',
      'neighbourhood/85865713': 'Tribeca',
      'neighbourhood/85857853': 'Williamsburg',
      'neighbourhood/85831303': 'Long Island City',
      'neighbourhood/85810589': 'Chelsea',
      'neighbourhood/85868041': 'Kips Bay',
      'neighbourhood/85865569': 'City Hall Area',
      'neighbourhood/907215785': 'Midtown East',
      'neighbourhood/85816887': 'East Village',
      'neighbourhood/420529189': 'Greenwich Village',
      'borough/421205773': 'The Bronx',
      'neighbourhood/85865711': 'Financial District',
      'neighbourhood/85808635': 'Bushwick',
      'neighbourhood/85803821': 'Astoria',
      'neighbourhood/85853285': 'West Side',
      'neighbourhood/85865691': 'Upper East Side',
      'neighbourhood/85856577': 'West Village',
      'neighbourhood/85869191': 'Downtown Brooklyn',
      'neighbourhood/85892907': 'Bedford-Stuyvesant',
      'neighbourhood/85869245': 'Flatiron District',
      'neighbourhood/85865687': 'SoHo',
      'neighbourhood/85868039': "Hell's Kitchen",
      'neighbourhood/85865555': 'Central Harlem',
    },
  },
  {
    parentSlug: 'ca--san-francisco',
    sublocalities: {
      'neighbourhood/85865939': 'Soma',
      'neighbourhood/85834637': 'Inner Mission',
      'neighbourhood/85866841': 'Civic Center',
      'neighbourhood/85865899': 'Financial District',
      'neighbourhood/85887435': 'Lower Nob Hill',
      'neighbourhood/85866851': 'Union Square',
      'neighbourhood/85837317': 'North Beach',
      'neighbourhood/85866847': 'Lower Haight',
      'neighbourhood/85865905': 'Downtown',
      'neighbourhood/85865941': 'Mission Bay',
      'neighbourhood/85882195': 'Rincon Hill',
      'neighbourhood/85865947': 'Duboce Triangle',
      'neighbourhood/85865951': 'Mission Dolores',
      'neighbourhood/1108831803': 'Showplace Square',
      'neighbourhood/85865991': 'Presidio',
      'neighbourhood/85865945': 'Bernal Heights',
    },
  },
];
