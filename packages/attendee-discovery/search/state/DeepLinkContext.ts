import { createContext, use } from 'react';

/** The launch parameters of the Discover root. Each is absent unless the host gave it. */
export interface DeepLink {
  isSearchResults?: boolean;
  locationSlug?: string;
  /** Filter tokens joined by "--". */
  filtersQuery?: string;
  query?: string;
  start_date?: string;
  end_date?: string;
  /** The affiliate code. */
  aff?: string;
  /** Comma-separated ids, possibly URI-encoded. */
  subcategories?: string;
}

export const DeepLinkContext = createContext<DeepLink>({});

export const useDeepLink = () => use(DeepLinkContext);
