/*
 * React compares snapshots by identity, so this relies on `status` returning the same record until
 * a change.
 */
import { useSyncExternalStore } from 'react';
import { type NetworkStatus, network } from './network';

export function useNetworkStatus(): NetworkStatus {
  return useSyncExternalStore(network.subscribe, network.status);
}
