import { useMemo } from 'react';

/** What the host passes when it opens the tab from a link. */
export interface DeepLinkProps {
  /** "true" opens the results. */
  isSearchResults?: string;
  locationSlug?: string;
  filtersQuery?: string;
  query?: string;
  start_date?: string;
  end_date?: string;
  aff?: string;
  subcategories?: string;
}

/** Keeps its identity while the link is the same: a new value applies the link's criteria again. */
export function useDeepLinkValue(props: DeepLinkProps) {
  const { isSearchResults, locationSlug, filtersQuery, query, start_date, end_date, aff, subcategories } =
    props;
  return useMemo(
    // A native host passes null for a parameter that the link lacks.
    () => ({
      isSearchResults: isSearchResults == null ? undefined : isSearchResults === 'true',
      locationSlug: locationSlug ?? undefined,
      filtersQuery: filtersQuery ?? undefined,
      query: query ?? undefined,
      start_date: start_date ?? undefined,
      end_date: end_date ?? undefined,
      aff: aff ?? undefined,
      subcategories: subcategories ?? undefined,
    }),
    [isSearchResults, locationSlug, filtersQuery, query, start_date, end_date, aff, subcategories],
  );
}
