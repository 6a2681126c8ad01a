import { t } from 'attendee-common';

export interface FilterListItem {
  /** One of the `FilterKeys`. */
  name: string;
  /** The labels of the values in force. Empty when the filter is not set. */
  selectedValues: string[];
}

export type FilterSectionType = 'sort' | 'date' | 'neighborhood' | 'categories' | 'price' | 'format';

const names = new Map<string, string>();

/** A pill is identified by its name, so the first translation holds even if the locale changes. */
function nameOf(source: string): string {
  const name = names.get(source) ?? t(source);
  names.set(source, name);
  return name;
}

/** Getters, because translations may arrive after this file has loaded. */
export const FilterKeys = {
  get SORT() {
    return nameOf('Sort');
  },
  get DATE() {
    return nameOf('Date');
  },
  get NEIGHBORHOOD() {
    return nameOf('Neighborhood');
  },
  get CATEGORY() {
    return nameOf('Categories');
  },
  get PRICE() {
    return nameOf('Price');
  },
  get ONLINE() {
    return nameOf('Online');
  },
};

/** The section of the filter panel that each pill opens. */
export const filterLabelToTypeMap = (): Record<string, FilterSectionType> => ({
  [FilterKeys.SORT]: 'sort',
  [FilterKeys.DATE]: 'date',
  [FilterKeys.NEIGHBORHOOD]: 'neighborhood',
  [FilterKeys.CATEGORY]: 'categories',
  [FilterKeys.PRICE]: 'price',
  [FilterKeys.ONLINE]: 'format',
});
