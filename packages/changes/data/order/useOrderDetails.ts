import { useAccountQuery } from 'attendee-common';
import { ONCE_PER_SCREEN, tracedRequest } from '../flowQueries';
import type { ChangesOrder } from './ChangesOrder';
import { fetchOrder, type OrderError } from './fetchOrder';

export function useOrderDetails(orderId: string) {
  const { data, error, isFetching, refetch } = useAccountQuery<ChangesOrder, OrderError>({
    ...ONCE_PER_SCREEN,
    queryKey: ['changes', 'order', orderId],
    queryFn: () => tracedRequest('GetOriginalOrder', 'id', () => fetchOrder(orderId)),
  });
  return {
    order: data ?? null,
    error: isFetching ? null : error,
    loading: isFetching,
    retry: () => void refetch(),
  };
}
