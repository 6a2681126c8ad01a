/*
 * Translates between the price fields of a search and the single choice shown in the panel. The
 * two directions must agree, or opening and applying an untouched draft would alter the search.
 */
import { MAX_PRICE_LIMIT, MID_PRICE_LIMIT, PriceRangeCriteria } from '../../search/PriceRangeCriteria';
import type { EventSearchState } from '../../search/state/EventSearchState';

type PriceFields = Pick<EventSearchState, 'price' | 'price_range'>;

export const PRICE_CURRENCY = 'USD';

export function getPriceRangeCriteriaFromEventSearchProps({
  price,
  price_range,
}: PriceFields): PriceRangeCriteria {
  // A known limit wins over the price field. Any other maximum is ignored, and the price field
  // decides.
  if (price_range?.maximum_price === MID_PRICE_LIMIT) return PriceRangeCriteria.MID_PRICE_FILTER;
  if (price_range?.maximum_price === MAX_PRICE_LIMIT) return PriceRangeCriteria.MAX_PRICE_FILTER;
  // A price of 'paid' also ends up as ANY_PRICE, so the draft needs isPaidOnly to keep it.
  return price === 'free' ? PriceRangeCriteria.FREE_EVENTS : PriceRangeCriteria.ANY_PRICE;
}

export function priceFieldsOf(choice: PriceRangeCriteria, isPaidOnly: boolean): PriceFields {
  switch (choice) {
    case PriceRangeCriteria.FREE_EVENTS:
      return { price: 'free' };
    case PriceRangeCriteria.MID_PRICE_FILTER:
      return upTo(MID_PRICE_LIMIT);
    case PriceRangeCriteria.MAX_PRICE_FILTER:
      return upTo(MAX_PRICE_LIMIT);
    case PriceRangeCriteria.ANY_PRICE:
      // isPaidOnly counts only here; with free or a limit chosen it has no effect.
      return isPaidOnly ? { price: 'paid' } : {};
  }
}

/**
 * The key order matters, because hasEqualValues compares this object as JSON text.
 */
const upTo = (maximum_price: number) => ({
  price_range: { minimum_price: 0, maximum_price, currency: PRICE_CURRENCY },
});
