export const DEFAULT_AGGREGATIONS = ['dates', 'tags'] as const;
export const NEIGHBORHOOD_AGGREGATIONS = ['places_neighborhood', 'places_borough'] as const;
export const DYNAMIC_CATEGORY_AGGREGATIONS = ['qv_category_tags'] as const;

/** The server-side counts that every search asks for. */
export const getAggregations = (): string[] => [
  ...DEFAULT_AGGREGATIONS,
  ...NEIGHBORHOOD_AGGREGATIONS,
  ...DYNAMIC_CATEGORY_AGGREGATIONS,
];
