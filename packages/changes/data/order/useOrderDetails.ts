import { accountQueryClient, useAccountQuery, whileSameAccount } from 'attendee-common';
import { ONCE_PER_SCREEN, tracedRequest } from '../flowQueries';
import type { ChangesOrder } from './ChangesOrder';
import { fetchOrder, fetchOrderFromNetwork, type OrderError } from './fetchOrder';

export function useOrderDetails(orderId: string) {
  const { data, error, isFetching, refetch } = useAccountQuery<ChangesOrder, OrderError>({
    ...ONCE_PER_SCREEN,
    queryKey: orderKey(orderId),
    queryFn: () => tracedRequest('GetOriginalOrder', 'id', () => fetchOrder(orderId)),
  });
  return {
    order: data ?? null,
    error: isFetching ? null : error,
    loading: isFetching,
    retry: () => void refetch(),
  };
}

/** After what may have changed the order: the saved copy doesn't know of it. */
export async function refreshOrder(orderId: string) {
  const order = await whileSameAccount(fetchOrderFromNetwork(orderId)).catch(() => undefined);
  if (order && 'id' in order) accountQueryClient.setQueryData<ChangesOrder>(orderKey(orderId), order);
}

const orderKey = (orderId: string) => ['changes', 'order', orderId];
