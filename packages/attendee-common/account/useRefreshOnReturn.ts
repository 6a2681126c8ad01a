import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { useRetryOnReturn } from '../navigation/useRetryOnReturn';
import { useUserReturn } from '../navigation/useUserReturn';

/**
 * Refreshes the queries in use when the user comes back to the app or to this root, and repeats those that have failed
 * once there is a network again. Which ones is up to their `refetchOnWindowFocus` and `refetchOnReconnect`.
 *
 * The library's own focus is one for the whole app, while several roots are mounted.
 */
export function useRefreshOnReturn(client: QueryClient, queryKey?: QueryKey) {
  const queriesInUse = () => client.getQueryCache().findAll({ queryKey, type: 'active' });
  useUserReturn(() => {
    for (const query of queriesInUse()) query.onFocus();
  });
  useRetryOnReturn(true, () => {
    for (const query of queriesInUse()) query.onOnline();
  });
}
