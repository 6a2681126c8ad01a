import { DateOption } from '../DateOption';
import { getFilterValuesFromDeeplinkFiltersQuery } from './filtersQuery';

interface DeepLinkCriteria {
  categoryTags: string[];
  subcategoryTags: string[];
  price?: 'free' | 'paid';
  dates: DateOption;
  date_range?: { from: string; to: string };
  queryValue: string;
}

/** The search criteria in a link's parameters. Its location slug is the location bootstrap's to apply. */
export function retrieveDeeplinkParams(
  filtersQuery?: string,
  startDate?: string,
  endDate?: string,
  isSearchResults?: boolean,
  query?: string,
  subcategories?: string,
): DeepLinkCriteria {
  const filters = getFilterValuesFromDeeplinkFiltersQuery(filtersQuery);
  const dateRange = startDate && endDate ? { from: startDate, to: endDate } : undefined;
  return {
    categoryTags: filters?.tags ?? [],
    subcategoryTags: parseSubcategoryIds(subcategories),
    price: filters?.price,
    // With any other option, neither the pill nor the filter panel would show the range.
    dates: dateRange ? DateOption.CHOOSE_A_DATE : (filters?.dates ?? DateOption.CURRENT_FUTURE),
    date_range: dateRange,
    queryValue: (isSearchResults && query) || '',
  };
}

/** The tags for a comma-separated list of ids, which may be percent-encoded. */
export function parseSubcategoryIds(subcategories: string | undefined): string[] {
  return decodeOrKeep(subcategories ?? '')
    .split(',')
    .map(id => id.trim())
    .filter(id => id !== '')
    .map(id => `QuorviaSubCategory/${id}`);
}

function decodeOrKeep(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
