import { AppState, type AppStateStatus } from 'react-native';

interface AppStateHandlers {
  /** Not called again while an earlier call is pending. Must not reject, nor must `onLeave`. */
  onReturn(): Promise<unknown>;
  onLeave(): Promise<unknown>;
  /** Gets the new state once its work is done, unless a newer state has come since. */
  onSettled(state: AppStateStatus): void;
}

/** Follows the app between foreground and background. Returns the function that stops. */
export function followAppState({ onReturn, onLeave, onSettled }: AppStateHandlers): () => void {
  let current = AppState.currentState;
  let isReturning = false;

  async function handleAppStateChange(next: AppStateStatus) {
    const previous = current;
    current = next;
    if (isAway(previous) && next === 'active' && !isReturning) {
      isReturning = true;
      await onReturn();
      isReturning = false;
    } else if (previous === 'active' && isAway(next)) {
      await onLeave();
    }
    if (current === next) onSettled(next);
  }

  const subscription = AppState.addEventListener('change', handleAppStateChange);
  return () => subscription.remove();
}

/** Unlike `onUserReturn`: a prompt about the permission makes the app on iOS no more than inactive. */
const isAway = (state: typeof AppState.currentState) => state === 'inactive' || state === 'background';
