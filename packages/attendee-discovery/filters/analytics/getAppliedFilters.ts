/*
 * Turns the filter choices into flat text properties for analytics. Subcategories are resolved
 * first, because they decide which categories are left out. Neighbourhoods give a count of those
 * on offer and the names of those selected. Filters with nothing to say are omitted, except price
 * and online_events_only, which are always present.
 */
import type { QVLocation } from 'attendee-common';
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { MAX_PRICE_LIMIT, MID_PRICE_LIMIT } from '../../search/PriceRangeCriteria';
import { getScaleNeighborhoodNames } from '../getScaleNeighborhoodNames';
import { getDefaultNeighborhoodCount } from './parentLocations';

export interface FilterChoices {
  categories?: readonly { id: string; name?: string }[];
  /** Category ids or whole tags. */
  selectedCategories?: readonly string[];
  subcategories?: readonly CategoryItem[];
  selectedSubcategories?: readonly string[];
  /** Null means no list at all: the city's default neighbourhoods are counted instead. */
  neighborhoods?: readonly NeighborhoodItem[] | null;
  selectedNeighborhoods?: readonly string[];
  date?: string;
  price?: string;
  price_range?: { maximum_price?: number };
  sort?: string;
  online_events_only?: boolean | string;
  location?: Pick<QVLocation, 'name' | 'location_slug'> | null;
}

/** The filters in force as analytics properties. */
export function getAppliedFilters(choices: FilterChoices): Record<string, string> {
  // The default replaces undefined but not null. So an absent list counts 0 and drops location,
  // while null reaches the city's default count, such as 27 for ny--new-york.
  const { neighborhoods = [], selectedNeighborhoods = [], location, date, sort } = choices;
  const chosenSubcategories =
    choices.subcategories?.filter(({ tag }) => choices.selectedSubcategories?.includes(tag)) ?? [];
  const categories = describeCategories(choices, chosenSubcategories);
  const subcategories = chosenSubcategories.map(describeSubcategory).join(', ');
  const neighborhoodCount = neighborhoods?.length ?? getDefaultNeighborhoodCount(location?.location_slug);
  const places_or = getScaleNeighborhoodNames(neighborhoods ?? [], selectedNeighborhoods).join(', ');

  return {
    ...(categories && { categories }),
    ...(subcategories && { subcategories }),
    ...(neighborhoodCount > 0 && {
      location: location?.name ?? '',
      neighborhoods: String(neighborhoodCount),
    }),
    ...(places_or && { places_or }),
    ...(date && { date }),
    online_events_only: String(choices.online_events_only),
    price: describePrice(choices),
    ...(sort && { sort }),
  };
}

/** A chosen subcategory stands in for its category. */
function describeCategories(
  { categories = [], selectedCategories = [] }: FilterChoices,
  chosenSubcategories: CategoryItem[],
) {
  // The first item stands for the whole list: if it has no name, no category is described. An
  // empty list ends here too.
  if (categories[0]?.name === undefined) return '';
  // A parent tag ending in /103 puts 103 here, and the category with that id is then left out even
  // if it is selected itself.
  const covered = new Set(chosenSubcategories.map(({ parentCategoryTag }) => idOf(parentCategoryTag)));
  return categories
    .filter(({ id }) => !covered.has(id) && selectedCategories.some(chosen => chosen.endsWith(id)))
    .map(({ id, name }) => `${name} - ${id}`)
    .join(', ');
}

const describeSubcategory = ({ tag, displayName }: CategoryItem) =>
  `${displayName || `Subcategory ${idOf(tag)}`} - ${idOf(tag)}`;

const idOf = (tag: string | undefined) => tag?.split('/')[1];

function describePrice({ price, price_range }: FilterChoices): string {
  // The maximum is checked before price, so price "free" with a maximum of 2500 gives "$25 and
  // under". With a maximum that is neither limit, such as 10000, price decides.
  if (price_range?.maximum_price === MID_PRICE_LIMIT) return '$25 and under';
  if (price_range?.maximum_price === MAX_PRICE_LIMIT) return '$50 and under';
  if (!price) return 'any price';
  return price === 'free' ? 'free' : 'paid';
}
