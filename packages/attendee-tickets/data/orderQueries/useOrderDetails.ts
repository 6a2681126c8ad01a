import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { statusOf, whileSameAccount } from 'attendee-common';
import { newestOrders } from '../orders/newestOrders';
import { useOpenedOrders } from '../orders/openedOrders';
import { useEnvironment } from '../session/TicketsConfigProvider';
import { useAttendeeTicketsBFF } from '../session/useAttendeeTicketsBFF';
import { legacyOrder } from './orderSources/legacyOrder';
import type { FetchedOrder } from './orderSources/OrderSource';
import { repositoryOrder } from './orderSources/repositoryOrder';
import { failureText, keepInOtherFlow, useOrderFlow } from './useOrderFlow';
import { useRefreshOccasions } from './useRefreshOccasions';

/** One order. `skip`: the screen has it from elsewhere, as for gifted tickets. */
export function useOrderDetails({ order: orderId, skip = false }: { order: string; skip?: boolean }) {
  const orderFlow = useOrderFlow();
  const { flow, isConnected, userId, authLoading, isUndecided, canFetch } = orderFlow;
  const { environment } = useEnvironment();
  const fromTicketsService = useAttendeeTicketsBFF();
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();

  // Screens try again by the first two parts.
  const queryKey = ['orderDetail', orderId, flow, userId];
  const isEnabled = canFetch && isFocused && !skip;
  const query = useQuery({
    queryKey,
    queryFn: () => whileSameAccount(load()),
    enabled: isEnabled,
    // Saved tickets need no network, and a failure offline has to come to its end.
    networkMode: 'always',
    staleTime: 10_000,
    refetchOnWindowFocus: false,
    placeholderData: keepInOtherFlow(queryKey),
  });

  async function load(): Promise<FetchedOrder> {
    const source =
      flow === 'v2'
        ? repositoryOrder(orderId, orderFlow, show)
        : legacyOrder(orderId, { ...orderFlow, environment, fromTicketsService }, show);
    const isOpen = queryClient.getQueryData<FetchedOrder>(queryKey)?.order !== undefined;
    const fetched = await (isOpen ? source.refreshed() : source.opened());
    const renewed = renew(queryClient.getQueryData(queryKey), fetched);
    return isOpen ? renewed : { ...fetched, order: renewed.order };
  }

  function show(fetched: FetchedOrder) {
    queryClient.setQueryData<FetchedOrder>(queryKey, shown => renew(shown, fetched));
  }

  const { data, error, isLoading, isError, refetch } = query;
  const refreshedAt = data?.refreshedAt;
  useRefreshOccasions('ticket', {
    queryKey,
    isEnabled,
    hasFailed: isError,
    refreshedAt,
    refetch: () => refetch({ cancelRefetch: false }),
  });

  // Responses overlap, and another screen or a list may have had a newer one.
  const latest = useOpenedOrders().find(({ id }) => id === orderId);
  const order = data?.order && newestOrders([data.order, latest ?? data.order])[0];
  // Refused, and no longer saved since a complete list lacked it, too.
  const orderDetail = isRefusal(error) ? undefined : order;
  return {
    orderDetail,
    networkResult: data?.networkResult,
    storageResult: data?.storageResult,
    refreshedAt,
    flow,
    isConnected,
    // Also while it is still open where to look: there is no ticket to show yet, nor a reason to give up.
    loading: !orderDetail && (isLoading || authLoading || (!skip && isUndecided)),
    error: failureText(error),
    /** The platform says that the user has no such order, and the phone has none saved. */
    isRefused: !skip && isRefusal(error),
    free: orderDetail?.costs.gross.value === 0,
    /** After something was done to the order. */
    refresh: () => refetch(),
  };
}

/** The results go on telling how the order was opened: a change would report the screen as viewed again. */
function renew(shown: FetchedOrder | undefined, fetched: FetchedOrder): FetchedOrder {
  if (!shown?.order) return fetched;
  if (!fetched.order) return shown;
  return { ...shown, order: fetched.order, refreshedAt: fetched.refreshedAt };
}

/** An overloaded service says nothing about the order; these two say that the user has none. */
const isRefusal = (error: unknown) => [403, 404].includes(statusOf(error) ?? 0);
