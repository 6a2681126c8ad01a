import { useIsInView, useIsOffline, useT } from 'attendee-common';
import { Alert, AlertIcon, AlertText, announce, icons } from 'pellucine';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOfflineTicketAccessV2 } from '../data/session/OfflineTicketAccessFeatureFlagProvider';

/** What the upcoming list has to show. */
export type ListState = 'loading' | 'empty' | 'one' | 'multi';

export interface ShownTickets {
  state: ListState;
  /** When the platform gave the tickets below; missing for saved ones. */
  refreshedAt?: number;
}

/** Tells that the tickets below are saved ones, and for a moment that the network has brought new ones. */
export function OfflineBanner({ state, refreshedAt }: ShownTickets) {
  const { enabled } = useOfflineTicketAccessV2();
  const offline = useIsOffline();
  const wasRefreshed = useWasJustRefreshed(offline, refreshedAt);
  const text = useBannerText(enabled ? state : 'loading', offline, wasRefreshed);
  useSpokenChanges(text, offline);
  if (!text) return null;
  return (
    <Alert variant="outline" action="muted" mx="$4" mb="$3">
      <AlertIcon as={icons.custom.SymbolAlertCircle} color="$red600" stroke="transparent" />
      <AlertText size="sm" color="$fgLightBase">
        {text}
      </AlertText>
    </Alert>
  );
}

function useBannerText(state: ListState, offline: boolean, wasRefreshed: boolean): string | undefined {
  const t = useT();
  if (state === 'loading') return undefined;
  if (!offline) return wasRefreshed ? t('You’re back online. We’ve refreshed your tickets.') : undefined;
  switch (state) {
    case 'empty':
      return t('You’re offline. Your tickets are safe, connect to view them.');
    case 'one':
      return t('You’re offline. Showing saved ticket, some details may be out of date.');
    case 'multi':
      return t('You’re offline. Showing saved tickets, some details may be out of date.');
  }
}

/**
 * Reads out when the network goes or comes back, but not where a screen opens without one. Several screens show the
 * text at once; only the one in view speaks.
 */
function useSpokenChanges(text: string | undefined, offline: boolean) {
  const isInView = useIsInView();
  const hasBeenOnline = useRef(false);
  useEffect(() => {
    if (!offline) hasBeenOnline.current = true;
  }, [offline]);
  const readOut = useEffectEvent((change: string) => {
    if (isInView && hasBeenOnline.current) announce(change);
  });
  useEffect(() => {
    if (text) readOut(text);
  }, [text]);
}

const RETURN_MESSAGE_MS = 3000;

/** Later nobody thinks of it any more, and the message would only move what is below it. */
const RETURN_IS_NEWS_MS = 20_000;

/** True for a while after the first refresh since the network is back. */
function useWasJustRefreshed(offline: boolean, refreshedAt = 0): boolean {
  const backAt = useRef<number>(undefined);
  const [wasRefreshed, setWasRefreshed] = useState(false);
  useEffect(() => {
    if (!offline) return;
    setWasRefreshed(false);
    return () => {
      backAt.current = Date.now();
    };
  }, [offline]);
  useEffect(() => {
    if (backAt.current === undefined || refreshedAt < backAt.current) return;
    setWasRefreshed(refreshedAt - backAt.current < RETURN_IS_NEWS_MS);
    backAt.current = undefined;
  }, [refreshedAt]);
  useEffect(() => {
    if (!wasRefreshed) return;
    const timer = setTimeout(() => setWasRefreshed(false), RETURN_MESSAGE_MS);
    return () => clearTimeout(timer);
  }, [wasRefreshed]);
  return wasRefreshed;
}
