import { AppState } from 'react-native';

/**
 * Calls the listener when the user comes back to the app. Something on top of it, such as a call or the control centre,
 * is no leave.
 */
export function onUserReturn(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The returned function tells whether the user has been away at any time since this call. */
export function noticeAbsence(): () => boolean {
  const returnsBefore = returns;
  return () => isAway || returns !== returnsBefore;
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
let returns = 0;

// Followed from the start: who subscribes while the app is away has to hear of the return, too.
AppState.addEventListener('change', state => {
  if (state === 'background') isAway = true;
  if (state !== 'active' || !isAway) return;
  isAway = false;
  returns++;
  // One listener may remove another, who then must not hear of it any more.
  for (const listener of [...listeners]) if (listeners.has(listener)) listener();
});
