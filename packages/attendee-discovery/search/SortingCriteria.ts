/**
 * Lists the sort orders of a search; relevance has the value `default`.
 */
export const SortingCriteria = {
  RELEVANCE: 'default',
  DATE_AND_TIME: 'date_and_time',
  DISTANCE: 'distance',
  PRICE: 'price',
} as const;

export type SortingCriteria = (typeof SortingCriteria)[keyof typeof SortingCriteria];
