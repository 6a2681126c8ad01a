import { QueryClientProvider } from '@tanstack/react-query';
import { fireAndForget, onFrontChange, onUserReturn, whileSameAccount } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { OrderType } from '../orders/orderTypes';
import { listRequestedAt } from '../orders/requestOrderPage';
import { orderListClient } from './orderListClient';
import { useOrderPages } from './useOrderPages';
import { OLD_MS, useRefreshOccasions } from './useRefreshOccasions';

/** The ticket that a link has opened comes first. */
const TIME_FOR_TICKET_MS = 3000;

/**
 * Keeps the upcoming orders on the phone up to date, whatever the user looks at: at the door there may be no network for
 * what they have bought or changed elsewhere.
 */
export function UpcomingOrdersUpdate() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), TIME_FOR_TICKET_MS);
    return () => clearTimeout(timer);
  }, []);
  return <QueryClientProvider client={orderListClient}>{isDue && <Updates />}</QueryClientProvider>;
}

function Updates() {
  const { query, queryKey, canFetch, isConnected, refreshedAt, refresh } = useOrderPages(OrderType.UPCOMING);
  useRefreshOccasions('saved', {
    queryKey,
    isEnabled: canFetch,
    hasFailed: query.isError,
    refreshedAt,
    refetch: refresh,
  });

  const refreshIfOld = useEffectEvent(async (now: number) => {
    // Told by the request, so an overloaded platform isn't asked again with each page that the user opens.
    const isOld = now - listRequestedAt(OrderType.UPCOMING) >= OLD_MS;
    if (canFetch && isConnected && isOld) await refresh();
  });
  useEffect(() => {
    const update = () =>
      fireAndForget('updateUpcomingOrders', async () => {
        const now = Date.now();
        await whileSameAccount(refreshIfOld(now));
        // On a slow network that may have joined a request from before the purchase.
        await refreshIfOld(now);
      });
    const subscriptions = [onFrontChange(update), onUserReturn(update)];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);
  return null;
}
