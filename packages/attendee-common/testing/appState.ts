import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { pass } from './pass';

export const leaveApp = () => act(() => setAppState('background'));

/**
 * The user comes back to an app that the phone has frozen meanwhile: the clock has moved on, then the app turns active,
 * then all overdue timers fire. What was asked before is answered only after that. Without `leaveApp` before it, only the
 * clock tells of the freeze.
 */
export async function returnToApp(sleptMs = 0) {
  await act(async () => {
    // An immediate comes before the timers that are due at the same time.
    setImmediate(() => setAppState('active'));
    (setTimeout as unknown as { clock: FakeClock }).clock.jump(sleptMs);
  });
  await pass();
}

function setAppState(state: AppStateStatus) {
  AppState.currentState = state;
  DeviceEventEmitter.emit('appStateDidChange', { app_state: state });
}

/** The one behind Jest's fake timers; its own functions have no jump. */
interface FakeClock {
  jump(milliseconds: number): void;
}
