import { useAccountQuery } from 'attendee-common';
import { useId } from 'react';
import { type Failure, isFailure } from './refundService/handleError';

interface Lookup<Result> {
  response?: Result;
  loading: boolean;
  error?: Failure;
  retry: () => void;
}

/** Asks once per mount and key, and again on `retry`. What may be refunded is never taken from an earlier visit. */
export function useLookup<Result>(
  key: string[],
  load: () => Promise<Result | Failure>,
  enabled = true,
): Lookup<Result> {
  const { data, isFetching, refetch } = useAccountQuery({
    queryKey: ['refunds', ...key, useId()],
    queryFn: load,
    enabled,
    gcTime: 0,
    staleTime: Number.POSITIVE_INFINITY,
  });
  return {
    response: isFailure(data) ? undefined : data,
    loading: isFetching,
    error: isFailure(data) && !isFetching ? data : undefined,
    retry() {
      if (enabled) refetch();
    },
  };
}
