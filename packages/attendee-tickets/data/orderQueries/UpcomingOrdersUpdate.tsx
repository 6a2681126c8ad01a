import { QueryClientProvider } from '@tanstack/react-query';
import { onFrontChange, onUserReturn } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { OrderType } from '../orders/orderTypes';
import { listRequestedAt } from '../orders/requestOrderPage';
import { orderListClient } from './orderListClient';
import { useOrderPages } from './useOrderPages';
import { useRefreshOccasions } from './useRefreshOccasions';

/** The ticket that a link has opened comes first. */
const TIME_FOR_TICKET_MS = 3000;

/** An overloaded platform isn't asked again with each page of a checkout. */
const MIN_INTERVAL_MS = 5000;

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
  const canAsk = canFetch && isConnected === true;

  // The next place may be the door. This joins no request: the platform lists some orders seconds after they were paid for.
  const askBeforeSleep = useEffectEvent((state: AppStateStatus) => {
    if (state === 'background' && canAsk) void query.refetch();
  });

  // A list that was requested before this may lack what the user has bought, however late it comes.
  const [outdatedBefore, setOutdatedBefore] = useState(0);
  useEffect(() => {
    const outdate = () => setOutdatedBefore(Date.now());
    const leaving = AppState.addEventListener('change', state => askBeforeSleep(state));
    const subscriptions = [onFrontChange(outdate), onUserReturn(outdate), () => leaving.remove()];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);

  const isIdle = canAsk && !query.isFetching;
  const refreshAgain = useEffectEvent(() => void refresh());
  useEffect(() => {
    const requestedAt = listRequestedAt(OrderType.UPCOMING);
    if (!isIdle || requestedAt >= outdatedBefore) return undefined;
    const timer = setTimeout(() => refreshAgain(), Math.max(0, requestedAt + MIN_INTERVAL_MS - Date.now()));
    return () => clearTimeout(timer);
  }, [isIdle, outdatedBefore]);
  return null;
}
