/*
 * Turns the filter part of a link into a price, a date option and category tags. The text is split
 * at double hyphens, and each reader then picks its own tokens from the same list, so their order
 * matters only for the tags.
 */
import { DateOption } from '../DateOption';
import { SearchCategoriesSlugRepresentation } from './SearchCategoriesSlugRepresentation';

interface DeepLinkFilterValues {
  price?: 'free' | 'paid';
  dates?: DateOption;
  tags?: string[];
}

/** Reads a link's filter tokens, such as "free--this-weekend--music". Unknown tokens are ignored. */
export function getFilterValuesFromDeeplinkFiltersQuery(
  filtersQuery: string | undefined,
): DeepLinkFilterValues | undefined {
  if (!filtersQuery) return undefined;
  const tokens = filtersQuery.split('--');
  return {
    price: PRICES.find(price => tokens.includes(price)),
    dates: getSelectedDateOptionFromDeepLink(tokens),
    tags: getCategoriesIdentifierFromDeepLink(tokens),
  };
}

/**
 * The order sets precedence: "paid--free" gives `free`.
 */
const PRICES = ['free', 'paid'] as const;

export function getSelectedDateOptionFromDeepLink(tokens: readonly string[]): DateOption | undefined {
  // Single hyphens become underscores to match the option values: "this-weekend" turns into
  // `this_weekend`.
  const values = tokens.map(token => token.replaceAll('-', '_'));
  return Object.values(DateOption).find(option => values.includes(option));
}

export function getCategoriesIdentifierFromDeepLink(tokens: readonly string[]): string[] | undefined {
  const { categoriesID } = SearchCategoriesSlugRepresentation;
  // Own keys only: a link may say "constructor".
  const tags = tokens.flatMap(token => (Object.hasOwn(categoriesID, token) && categoriesID[token]) || []);
  // No match gives undefined, not an empty list.
  return tags.length > 0 ? tags : undefined;
}
