import { asText } from 'attendee-common';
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
    // A native host passes null for a parameter that the link lacks, and may pass a list for a repeated one.
    () => ({
      isSearchResults: isSearchResults == null ? undefined : isSearchResults === 'true',
      locationSlug: asText(locationSlug),
      filtersQuery: asText(filtersQuery),
      query: asText(query),
      start_date: asText(start_date),
      end_date: asText(end_date),
      aff: asText(aff),
      subcategories: asText(subcategories),
    }),
    [isSearchResults, locationSlug, filtersQuery, query, start_date, end_date, aff, subcategories],
  );
}
