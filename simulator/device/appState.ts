import type { AppStateStatus } from 'react-native';
import { phonePlatform } from './phone';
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

export function leaveApp() {
  if (phonePlatform === 'ios') state.set('inactive');
  state.set('background');
}

export const returnToFront = () => state.set('active');

/** While a prompt of the system covers the app, iOS reports it as inactive and Android as in the background. */
export async function underPrompt<Answer>(ask: () => Answer): Promise<Answer> {
  state.set(phonePlatform === 'ios' ? 'inactive' : 'background');
  await Promise.resolve();
  const answer = ask();
  returnToFront();
  return answer;
}
