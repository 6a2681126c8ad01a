import { AppState } from 'react-native';
import { Listeners } from '../listeners/Listeners';

/**
 * Calls the listener when the user comes back to the app. Something on top of it, such as a call or the control centre,
 * is no leave. A screen that loads something again uses `useUserReturn`, which also knows its root.
 */
export function onUserReturn(listener: () => void): () => void {
  return listeners.subscribe(listener);
}

export const isUserAway = (): boolean => isAway;

/** False also for a moment after the user's return. */
export const hasNetworkWoken = (): boolean => isNetworkAwake;

/**
 * The returned function tells whether the phone may have been without its network since this call, because the user was
 * away or had just come back.
 */
export function noticeAbsence(): () => boolean {
  const before = isNetworkAwake ? absences : undefined;
  return () => absences !== before;
}

/** Resolves once the user is back and the phone has its network, or at once if they weren't away. */
export async function networkIsAwake(): Promise<void> {
  if (!isNetworkAwake) await new Promise<void>(resolve => waiting.push(resolve));
}

/** What a phone needs for its network after it was put away. */
const NETWORK_WAKES_MS = 1000;

const listeners = new Listeners();
let isAway = false;
let absences = 0;
let isNetworkAwake = true;
let waiting: (() => void)[] = [];
let waking: ReturnType<typeof setTimeout> | undefined;

// Followed from the start: who subscribes while the app is away has to hear of the return, too.
AppState.addEventListener('change', state => {
  if (state === 'background') leave();
  if (state === 'active' && isAway) comeBack();
});

function leave() {
  absences++;
  isAway = true;
  isNetworkAwake = false;
  clearTimeout(waking);
}

function comeBack() {
  isAway = false;
  waking = setTimeout(() => {
    isNetworkAwake = true;
    const resolved = waiting;
    waiting = [];
    for (const resolve of resolved) resolve();
  }, NETWORK_WAKES_MS);
  listeners.notify();
}
