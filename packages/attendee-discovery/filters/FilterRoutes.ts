/** From a link's query, so the flags are the texts "true" and "false". */
export interface FilterParams {
  /** The filters were opened over the search results rather than the feed. */
  isActiveSearch?: string | boolean;
  isLoggedIn?: string | boolean;
  /** The type of the section to bring to the top. */
  scrollTo?: string;
}

export type FilterRoutes = {
  FilterPanel: FilterParams | undefined;
  DatePickerPanel: FilterParams | undefined;
};

export const isFlagSet = (flag: unknown) => String(flag) === 'true';
