import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { createAccountQueryClient } from './createAccountQueryClient';
import { useRefreshQueriesOnReturn } from './useRefreshQueriesOnReturn';

/** The cache behind `useAccountQuery`, for mutations and for writing to its queries. */
export const accountQueryClient = createAccountQueryClient();

/**
 * A query on the account's cache: its data is dropped when somebody signs in or out. On the user's return it is refreshed
 * if it is older than a minute.
 */
export function useAccountQuery<Answer, Failure = Error, Data = Answer, Key extends QueryKey = QueryKey>(
  options: UseQueryOptions<Answer, Failure, Data, Key>,
) {
  useRefreshQueriesOnReturn(accountQueryClient, options.queryKey);
  return useQuery(options, accountQueryClient);
}
