import { useNetworkStatus } from './useNetworkStatus';

/** A connection that leads nowhere, as in a crowd, is none. */
export function useIsOffline(): boolean {
  const { isConnected, isInternetReachable } = useNetworkStatus();
  return isConnected === false || isInternetReachable === false;
}
