/*
 * Both ways of loading ask the repository for the same order and differ in `forceFetch`: false to
 * open, true to refresh; `show` goes along as `onRefreshed` in both.
 */
import type { useOrderFlow } from '../useOrderFlow';
import type { OrderSource, ShowOrder } from './OrderSource';

/** Flow "v2": the repository over the offline cache. */
export function repositoryOrder(
  orderId: string,
  { isConnected, requireUserTickets }: ReturnType<typeof useOrderFlow>,
  show: ShowOrder,
): OrderSource {
  async function getOrder(forceFetch: boolean) {
    const { repository, userId } = await requireUserTickets();
    return repository.getOrderDetail(userId, orderId, { isConnected, forceFetch, onRefreshed: show });
  }
  return { opened: () => getOrder(false), refreshed: () => getOrder(true) };
}
