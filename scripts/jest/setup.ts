import './nativeDevice';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest'),
);

globalThis.fetch = backend.fetch;
host.install();

// Development logs would bury what a failing test has to say.
console.debug = () => {};
