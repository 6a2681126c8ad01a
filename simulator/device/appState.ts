import type { AppStateStatus } from 'react-native';
import { watched } from './watched';

const state = watched<AppStateStatus>('active');

/** Foreground and background, as the simulator's controls decide. */
export const AppState = {
  isAvailable: true,
  get currentState() {
    return state.get();
  },
  addEventListener(event: string, listener: (state: AppStateStatus) => void) {
    return { remove: event === 'change' ? state.subscribe(() => listener(state.get())) : () => {} };
  },
};

export const setAppState = state.set;
