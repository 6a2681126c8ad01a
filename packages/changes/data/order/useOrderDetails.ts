/*
 * Shares one cached order between the screens of an account. `useOrderDetails` loads it through
 * `fetchOrder`, which may answer with the saved copy, whereas `refreshOrder` goes straight to the
 * network and writes its result under the same key, so a mounted screen shows the newer order.
 */
import { accountQueryClient, useAccountQuery, whileSameAccount } from 'attendee-common';
import { ONCE_PER_SCREEN, tracedRequest } from '../flowQueries';
import type { ChangesOrder } from './ChangesOrder';
import { fetchOrder, fetchOrderFromNetwork, type LoadOptions, type OrderError } from './fetchOrder';

export function useOrderDetails(orderId: string) {
  const { data, error, isFetching, refetch } = useAccountQuery<ChangesOrder, OrderError>({
    ...ONCE_PER_SCREEN,
    queryKey: orderKey(orderId),
    queryFn: () => tracedRequest('GetOriginalOrder', 'id', () => fetchOrder(orderId)),
  });
  // A failed query keeps its error while it is fetched again, so the error is hidden until the
  // retry has ended.
  return {
    order: data ?? null,
    error: isFetching ? null : error,
    loading: isFetching,
    retry: () => void refetch(),
  };
}

/** Shows and returns the order as the platform has it now: the saved copy can be old. Undefined if it can't be loaded. */
export async function refreshOrder(
  orderId: string,
  options?: LoadOptions,
): Promise<ChangesOrder | undefined> {
  const order = await whileSameAccount(fetchOrderFromNetwork(orderId, options)).catch(() => undefined);
  // A rejection and an `OrderError` both stop here, before the cache is written, so a failed
  // refresh leaves the order on screen as it was.
  if (!order || !('id' in order)) return undefined;
  accountQueryClient.setQueryData<ChangesOrder>(orderKey(orderId), order);
  return order;
}

const orderKey = (orderId: string) => ['changes', 'order', orderId];
