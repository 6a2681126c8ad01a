import { NativeModules } from 'react-native';
import type { HostModules } from './HostContract';

/** The host's modules under their names. Read a module when it is called: the host may add it late. */
export const hostModules = NativeModules as unknown as HostModules;
