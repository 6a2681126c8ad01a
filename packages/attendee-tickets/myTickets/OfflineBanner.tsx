import { useT } from 'attendee-common';
import { Alert, AlertIcon, AlertText, icons } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { isOffline } from '../data/session/connectivity';
import { useOfflineTicketAccessV2 } from '../data/session/OfflineTicketAccessFeatureFlagProvider';
import { useTicketsConfig } from '../data/session/TicketsConfigProvider';
import type { ListState } from './listState';

/** Tells that the tickets below are saved ones, and for a moment that the network is back. */
export function OfflineBanner({ state }: { state: ListState }) {
  const { enabled, ready } = useOfflineTicketAccessV2();
  const offline = isOffline(useTicketsConfig().netInfo);
  const text = useBannerText(state, offline, useHasReturned(offline));
  if (!enabled || !ready || state === 'loading' || !text) return null;
  return (
    <Alert variant="outline" action="muted" mx="$4" mb="$3">
      <AlertIcon as={icons.custom.SymbolAlertCircle} color="$red600" stroke="transparent" />
      <AlertText size="sm" color="$fgLightBase">
        {text}
      </AlertText>
    </Alert>
  );
}

function useBannerText(state: ListState, offline: boolean, hasReturned: boolean): string | undefined {
  const t = useT();
  if (!offline) return hasReturned ? t('You’re back online. We’ve refreshed your tickets.') : undefined;
  switch (state) {
    case 'empty':
      return t('You’re offline. Your tickets are safe, connect to view them.');
    case 'one':
      return t('You’re offline. Showing saved ticket, some details may be out of date.');
    case 'multi':
      return t('You’re offline. Showing saved tickets, some details may be out of date.');
    case 'loading':
      return undefined;
  }
}

const RETURN_MESSAGE_MS = 3000;

/** True for a while after the network has come back. */
function useHasReturned(offline: boolean): boolean {
  const wasOffline = useRef(offline);
  const [hasReturned, setHasReturned] = useState(false);
  useEffect(() => {
    const isBack = wasOffline.current && !offline;
    wasOffline.current = offline;
    if (!isBack) return undefined;
    setHasReturned(true);
    const timer = setTimeout(() => setHasReturned(false), RETURN_MESSAGE_MS);
    return () => {
      clearTimeout(timer);
      setHasReturned(false);
    };
  }, [offline]);
  return hasReturned;
}
