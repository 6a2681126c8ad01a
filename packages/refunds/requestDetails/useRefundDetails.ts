import { accountQueryClient, useAccountQuery } from 'attendee-common';
import { mapToRefundRequestDetails } from '../data/refundService/mapToRefundRequestDetails';
import { getRefundDetails } from '../data/refundService/refundService';
import { withoutAbsent } from '../data/withoutAbsent';
import type { RefundDetails } from '../refundRecords';

/** The request as the opener knows it, with whatever the service adds on top. */
export function useRefundDetails(initial: RefundDetails) {
  const queryKey = ['refund-details', initial.order, initial.id];
  const merged = (changes: RefundDetails): RefundDetails => ({
    ...(accountQueryClient.getQueryData<RefundDetails>(queryKey) ?? initial),
    ...withoutAbsent(changes),
  });

  const { data, isLoading, error, refetch } = useAccountQuery({
    queryKey,
    queryFn: async () => merged(mapToRefundRequestDetails(await getRefundDetails(initial.order, initial.id))),
    // Not `initialData`: that would stay in the cache when it is reset at sign-out.
    placeholderData: initial,
    staleTime: 0,
  });

  return {
    state: data ?? initial,
    loading: isLoading,
    error,
    refetch,
    updatePartial: (changes: RefundDetails) =>
      void accountQueryClient.setQueryData(queryKey, merged(changes)),
  };
}
