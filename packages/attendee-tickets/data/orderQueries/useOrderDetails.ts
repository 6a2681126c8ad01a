import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { statusOf, useIsInView, whileSameAccount } from 'attendee-common';
import { newestOrders } from '../orders/newestOrders';
import { useNewestOrder, useOpenedOrders } from '../orders/openedOrders';
import type { LoadedOrder } from '../orders/orderTypes';
import { useEnvironment } from '../session/TicketsConfigProvider';
import { useAttendeeTicketsBFF } from '../session/useAttendeeTicketsBFF';
import { loadLegacyOrder } from './loadLegacyOrder';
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

  // Screens retry by invalidating the first two parts.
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

  async function load(): Promise<LoadedOrder> {
    const isOpen = queryClient.getQueryData<LoadedOrder>(queryKey)?.order !== undefined;
    const loaded =
      flow === 'v2'
        ? await loadFromRepository(isOpen)
        : await loadLegacyOrder(orderId, { ...orderFlow, environment, fromTicketsService, isOpen }, show);
    const renewed = renew(queryClient.getQueryData(queryKey), loaded);
    return isOpen ? renewed : { ...loaded, order: renewed.order };
  }

  async function loadFromRepository(forceFetch: boolean) {
    const tickets = await orderFlow.requireUserTickets();
    const options = { isConnected, forceFetch, onRefreshed: show };
    return tickets.repository.getOrderDetail(tickets.userId, orderId, options);
  }

  function show(loaded: LoadedOrder) {
    queryClient.setQueryData<LoadedOrder>(queryKey, shown => renew(shown, loaded));
  }

  const { data, error, isLoading, isError, refetch } = query;
  const isInView = useIsInView();
  useRefreshOccasions('ticket', {
    queryKey,
    isEnabled: isEnabled && isInView,
    hasFailed: isError,
    refreshedAt: data?.refreshedAt,
    refetch: () => refetch({ cancelRefetch: false }),
  });

  // Responses overlap, and another screen or a list may have had a newer one, or the only one.
  const listed = useNewestOrder(orderId);
  const latest = useOpenedOrders().find(({ id }) => id === orderId);
  const copies = skip ? [] : [data?.order, listed, latest].filter(copy => !!copy);
  const [order] = newestOrders(copies);
  // The platform refuses it, and it is no longer saved because a complete list lacked it, too.
  const orderDetail = isRefusal(error) ? undefined : order;
  return {
    orderDetail,
    networkResult: data?.networkResult,
    storageResult: data?.storageResult,
    refreshedAt: data?.refreshedAt,
    flow,
    isConnected,
    // Also while the flow is undecided: there is no ticket to show yet, nor a reason to give up.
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
function renew(shown: LoadedOrder | undefined, loaded: LoadedOrder): LoadedOrder {
  if (!shown?.order) return loaded;
  if (!loaded.order) return shown;
  return { ...shown, order: loaded.order, refreshedAt: loaded.refreshedAt };
}

/** An overloaded service says nothing about the order; these two say that the user has none. */
const isRefusal = (error: unknown) => [403, 404].includes(statusOf(error) ?? 0);
