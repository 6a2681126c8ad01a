export interface FilterListItem {
  name: FilterKey;
  /** The labels of the values in force. Empty when the filter is not set. */
  selectedValues: string[];
}

/** The names of the pills, in their order. They are translated where they show. */
export const FilterKeys = {
  DATE: 'Date',
  CATEGORY: 'Categories',
  NEIGHBORHOOD: 'Neighborhood',
  PRICE: 'Price',
  ONLINE: 'Online',
  SORT: 'Sort',
} as const;

export type FilterKey = (typeof FilterKeys)[keyof typeof FilterKeys];

export type FilterSectionType = 'sort' | 'date' | 'neighborhood' | 'categories' | 'price' | 'format';

/** The section of the filter panel that each pill opens. */
export const filterLabelToTypeMap: Record<FilterKey, FilterSectionType> = {
  Date: 'date',
  Categories: 'categories',
  Neighborhood: 'neighborhood',
  Price: 'price',
  Online: 'format',
  Sort: 'sort',
};
