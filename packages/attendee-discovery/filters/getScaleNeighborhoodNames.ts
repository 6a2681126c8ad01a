import type { NeighborhoodItem } from '../data/aggregations/extractSortedNeighborhoods';

/** The names of the chosen neighbourhoods, in the order chosen. Unknown keys are dropped. */
export const getScaleNeighborhoodNames = (
  neighborhoods: readonly NeighborhoodItem[],
  keys: readonly string[],
) => keys.flatMap(key => neighborhoods.find(item => item.key === key)?.display_name || []);
