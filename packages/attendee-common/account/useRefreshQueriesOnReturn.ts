import type { QueryClient, QueryKey } from '@tanstack/react-query';
import { useRetryOnReturn } from '../navigation/useRetryOnReturn';
import { useUserReturn } from '../navigation/useUserReturn';

/**
 * Refreshes the queries in use, or one by its key, when the user comes back to the app or to this root, and repeats what
 * has failed once there is a network again. Each query says so by its `refetchOnWindowFocus` and `refetchOnReconnect`.
 *
 * The library's own focus is one for the whole app, while several roots are mounted.
 */
export function useRefreshQueriesOnReturn(client: QueryClient, queryKey?: QueryKey) {
  const queriesInUse = () => client.getQueryCache().findAll({ queryKey, exact: true, type: 'active' });
  useUserReturn(() => {
    for (const query of queriesInUse()) query.onFocus();
  });
  useRetryOnReturn(true, () => {
    for (const query of queriesInUse()) query.onOnline();
  });
}
