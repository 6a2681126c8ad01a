import { useAccountQuery } from 'attendee-common';
import { useId } from 'react';
import { type Failure, isFailure } from './refundService/handleError';

interface Lookup<Result> {
  /** Stays while it is read again, and when that fails. */
  response?: Result;
  /** There is no response yet, and it is awaited. */
  loading: boolean;
  /** It has been answered, or has failed, at least once. */
  hasEnded: boolean;
  error?: Failure;
  /** Reads again and returns the response as it is then. */
  retry: () => Promise<Result | undefined>;
}

/** Asks once per mount and key, and again on `retry`. What may be refunded is never taken from an earlier visit. */
export function useLookup<Result>(
  key: string[],
  load: (former?: Result) => Promise<Result | Failure>,
  enabled = true,
): Lookup<Result> {
  const { data, isLoading, isFetched, error, refetch } = useAccountQuery<Result, Failure>({
    queryKey: ['refunds', ...key, useId()],
    async queryFn({ client, queryKey }) {
      const result = await load(client.getQueryData(queryKey));
      if (isFailure(result)) throw result;
      return result;
    },
    enabled,
    retry: false,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return {
    response: data,
    loading: isLoading,
    hasEnded: isFetched,
    error: error ?? undefined,
    retry: async () => (enabled ? (await refetch({ cancelRefetch: false })).data : undefined),
  };
}
