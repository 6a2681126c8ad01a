import type { AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();
let current: AppStateStatus = 'active';

/** Foreground and background, as the simulator's controls decide. */
export const AppState = {
  isAvailable: true,
  get currentState() {
    return current;
  },
  addEventListener(event: string, listener: (state: AppStateStatus) => void) {
    if (event === 'change') listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  },
};

export function setAppState(state: AppStateStatus) {
  if (state === current) return;
  current = state;
  for (const listener of [...listeners]) listener(state);
}
