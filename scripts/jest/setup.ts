import './nativeDevice';
import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest'),
);

// React Native's own mock never reports a change.
jest
  .mocked(AppState.addEventListener)
  .mockImplementation((_event, listener) =>
    DeviceEventEmitter.addListener('appStateDidChange', ({ app_state }: { app_state: AppStateStatus }) =>
      listener(app_state),
    ),
  );

globalThis.fetch = backend.fetch;
host.install();

// Development logs would bury what a failing test has to say.
console.debug = () => {};

// Jest takes the timer for its limit next. On the fake clock, a test that hangs would never fail.
jest.useRealTimers();
