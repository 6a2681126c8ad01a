import {
  type InfiniteData,
  type QueryKey,
  type UseInfiniteQueryOptions,
  useInfiniteQuery,
} from '@tanstack/react-query';
import { accountQueryClient } from './useAccountQuery';
import { useRefreshQueriesOnReturn } from './useRefreshQueriesOnReturn';

/** A paged query on the account's cache: its pages are dropped when somebody signs in or out. */
export function useAccountInfiniteQuery<
  Page,
  Failure = Error,
  Data = InfiniteData<Page>,
  Key extends QueryKey = QueryKey,
  PageParam = unknown,
>(options: UseInfiniteQueryOptions<Page, Failure, Data, Key, PageParam>) {
  useRefreshQueriesOnReturn(accountQueryClient, options.queryKey);
  return useInfiniteQuery(options, accountQueryClient);
}
