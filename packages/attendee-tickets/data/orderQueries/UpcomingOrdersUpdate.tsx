import { QueryClientProvider } from '@tanstack/react-query';
import { onFrontChange, onUserReturn } from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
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

  // A list that was requested before this may lack what the user has bought, however late it comes.
  const [outdatedBefore, setOutdatedBefore] = useState(0);
  const hasOrders = query.data?.pages.some(({ orders }) => orders.length > 0);
  const follow = useEffectEvent((isReturn: boolean) => {
    // Without a network the saved tickets are read again: last night's event is over. An empty list would only give way to an
    // error.
    if (isConnected || (isReturn && hasOrders)) setOutdatedBefore(Date.now());
  });
  useEffect(() => {
    const subscriptions = [onFrontChange(() => follow(false)), onUserReturn(() => follow(true))];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, []);

  const isIdle = canFetch && !query.isFetching;
  const refreshAgain = useEffectEvent(() => void refresh());
  useEffect(() => {
    const requestedAt = listRequestedAt(OrderType.UPCOMING);
    if (!isIdle || requestedAt >= outdatedBefore) return undefined;
    const timer = setTimeout(() => refreshAgain(), Math.max(0, requestedAt + MIN_INTERVAL_MS - Date.now()));
    // Timers sleep with a phone that is put away, and the next place may be the door.
    const askBeforeSleep = () => {
      if (AppState.currentState === 'background') refreshAgain();
    };
    askBeforeSleep();
    const leaving = AppState.addEventListener('change', askBeforeSleep);
    return () => {
      clearTimeout(timer);
      leaving.remove();
    };
  }, [isIdle, outdatedBefore]);
  return null;
}
