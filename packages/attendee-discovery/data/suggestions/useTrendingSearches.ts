import { keepPreviousData } from '@tanstack/react-query';
import { useAccountQuery } from 'attendee-common';
import { getTrendingSearches } from './getTrendingSearches';

const NONE: readonly string[] = [];

/** The trending terms at a location. Without a slug the last terms stay. */
export function useTrendingSearches(locationSlug = ''): readonly string[] {
  const { data } = useAccountQuery({
    queryKey: ['discovery', 'trendingSearches', locationSlug],
    queryFn: async () => (await getTrendingSearches(locationSlug)).map(search => search.term),
    enabled: Boolean(locationSlug),
    placeholderData: keepPreviousData,
  });
  return data ?? NONE;
}
