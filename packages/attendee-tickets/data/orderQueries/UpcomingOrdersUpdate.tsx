import { QueryClientProvider } from '@tanstack/react-query';
import { onFrontChange } from 'attendee-common';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { OrderType } from '../orders/orderTypes';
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

  const triedAt = useRef(0);
  const refreshIfOld = useEffectEvent(() => {
    const now = Date.now();
    // An overloaded platform isn't asked again with each page that the user opens.
    if (!canFetch || !isConnected || now - Math.max(refreshedAt ?? 0, triedAt.current) < OLD_MS) return;
    triedAt.current = now;
    refresh();
  });
  useEffect(() => onFrontChange(() => refreshIfOld()), []);
  return null;
}
