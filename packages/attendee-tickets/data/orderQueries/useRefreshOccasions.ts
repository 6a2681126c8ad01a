import { hashKey, type QueryKey } from '@tanstack/react-query';
import { onUserReturn, useIsOffline, useNetworkStatus } from 'attendee-common';
import { useEffect, useEffectEvent, useRef } from 'react';

/** What is refreshed by itself, and when. Beside this there is the user's pull. */
const REFRESHES = {
  upcoming: { comesIntoView: 'always', userIsBack: 'when old', userStays: 'always', networkIsBack: 'always' },
  past: {
    comesIntoView: 'never',
    userIsBack: 'when failed',
    userStays: 'never',
    networkIsBack: 'when failed',
  },
  ticket: { comesIntoView: 'when old', userIsBack: 'when old', userStays: 'always', networkIsBack: 'always' },
  /** The upcoming list, whether it is in view or not. `UpcomingOrdersUpdate` itself sees to the user's return. */
  saved: { comesIntoView: 'when old', userIsBack: 'never', userStays: 'never', networkIsBack: 'always' },
} as const;

type Occasion = keyof (typeof REFRESHES)['ticket'];

const OLD_MS = 10_000;

/** What the user has just paid for or claimed may take the platform some seconds. */
const STAY_MS = 15_000;

interface RefreshedQuery {
  queryKey: QueryKey;
  /** For what is refreshed only in view: while it is. */
  isEnabled: boolean;
  hasFailed: boolean;
  /** When the platform gave what is shown; missing for what was saved. */
  refreshedAt: number | undefined;
  /** Joins a request that is on its way. */
  refetch: () => void;
}

export function useRefreshOccasions(
  subject: keyof typeof REFRESHES,
  { queryKey, isEnabled, hasFailed, refreshedAt, refetch }: RefreshedQuery,
) {
  const { isConnected } = useNetworkStatus();
  const isOffline = useIsOffline();
  // Some networks lead to the platform although the phone finds no internet in them.
  const canRefresh = isEnabled && isConnected === true;
  // Another flow brings another query into view.
  const refreshableQuery = canRefresh ? hashKey(queryKey) : undefined;

  const refreshIfDue = useEffectEvent((occasion: Occasion) => {
    const isDue = {
      always: true,
      // By the clock: a timer sleeps with the phone.
      'when old': hasFailed || refreshedAt === undefined || Date.now() - refreshedAt >= OLD_MS,
      'when failed': hasFailed,
      never: false,
    };
    if (!canRefresh || !isDue[REFRESHES[subject][occasion]]) return;
    refetch();
  });

  const wasOffline = useRef(isOffline);
  useEffect(() => {
    const isBack = wasOffline.current && !isOffline;
    wasOffline.current = isOffline || (wasOffline.current && !refreshableQuery);
    if (refreshableQuery) refreshIfDue(isBack ? 'networkIsBack' : 'comesIntoView');
  }, [refreshableQuery, isOffline]);
  useEffect(() => onUserReturn(() => refreshIfDue('userIsBack')), []);

  useEffect(() => {
    if (!refreshableQuery) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => refreshIfDue('userStays'), STAY_MS);
    };
    wait();
    const unsubscribe = onUserReturn(wait);
    return () => {
      clearTimeout(timer);
      unsubscribe();
    };
  }, [refreshableQuery]);
}
