import { hashKey, type QueryKey } from '@tanstack/react-query';
import { onUserReturn, startTimeLimit, useIsOffline, useNetworkStatus } from 'attendee-common';
import { useEffect, useEffectEvent, useReducer, useRef } from 'react';

/** What is refreshed by itself, and when. Beside this there is the user's pull. */
const REFRESHES = {
  upcoming: { comesIntoView: 'always', staysInView: 'unless failed', networkIsBack: 'always' },
  past: { comesIntoView: 'when failed', staysInView: 'never', networkIsBack: 'when failed' },
  ticket: { comesIntoView: 'when old', staysInView: 'unless failed', networkIsBack: 'always' },
  /** The upcoming list, whether it is in view or not. */
  saved: { comesIntoView: 'when old', staysInView: 'never', networkIsBack: 'always' },
} as const;

type Occasion = keyof (typeof REFRESHES)['ticket'];

const OLD_MS = 10_000;

/** What the user has just paid for or claimed may take the platform some seconds. An error stays, with its button. */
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
  const [returns, countReturn] = useReducer((count: number) => count + 1, 0);
  useEffect(() => onUserReturn(countReturn), []);
  // Another flow brings another query into view.
  const visit = canRefresh ? hashKey([queryKey, returns]) : undefined;

  const refreshIfDue = useEffectEvent((occasion: Occasion) => {
    const isDue = {
      always: true,
      // By the clock: a timer sleeps with the phone.
      'when old': hasFailed || refreshedAt === undefined || Date.now() - refreshedAt >= OLD_MS,
      'when failed': hasFailed,
      'unless failed': !hasFailed,
      never: false,
    };
    if (!canRefresh || !isDue[REFRESHES[subject][occasion]]) return;
    refetch();
  });

  const wasOffline = useRef(isOffline);
  useEffect(() => {
    const isBack = wasOffline.current && !isOffline;
    wasOffline.current = isOffline || (wasOffline.current && !visit);
    if (visit) refreshIfDue(isBack ? 'networkIsBack' : 'comesIntoView');
  }, [visit, isOffline]);
  useEffect(() => (visit ? startTimeLimit(() => refreshIfDue('staysInView'), STAY_MS) : undefined), [visit]);
}
