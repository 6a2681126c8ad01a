export const PriceRangeCriteria = {
  FREE_EVENTS: 'free_events',
  MID_PRICE_FILTER: 'mid_price_filter',
  MAX_PRICE_FILTER: 'max_price_filter',
  ANY_PRICE: 'any_price',
} as const;

export type PriceRangeCriteria = (typeof PriceRangeCriteria)[keyof typeof PriceRangeCriteria];

/** The upper bounds of the two price ranges, in US cents. */
export const MID_PRICE_LIMIT = 2500;
export const MAX_PRICE_LIMIT = 5000;
