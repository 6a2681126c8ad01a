import { AppState } from 'react-native';

/**
 * Calls the listener when the user comes back to the app. Something on top of it, such as a call or the control centre,
 * is no leave.
 */
export function onUserReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** What a phone needs for its network after it was put away. */
export const NETWORK_WAKES_MS = 1000;

/**
 * The returned function tells whether the phone may have been without its network since this call, because the user was
 * away or had just come back.
 */
export function noticeAbsence(): () => boolean {
  const start = Date.now();
  return () => isAway || lastReturn > start - NETWORK_WAKES_MS;
}

/** Resolves once the user is back, or at once if they are here. */
export async function userIsHere(): Promise<void> {
  if (!isAway) return;
  await new Promise<void>(resolve => {
    const stop = onUserReturn(() => {
      stop();
      resolve();
    });
  });
}

const listeners = new Set<() => void>();
let isAway = false;
let lastReturn = Number.NEGATIVE_INFINITY;

// Followed from the start: who subscribes while the app is away has to hear of the return, too.
AppState.addEventListener('change', state => {
  if (state === 'background') isAway = true;
  if (state !== 'active' || !isAway) return;
  isAway = false;
  lastReturn = Date.now();
  // One listener may remove another, who then must not hear of it any more.
  for (const listener of [...listeners]) if (listeners.has(listener)) listener();
});
