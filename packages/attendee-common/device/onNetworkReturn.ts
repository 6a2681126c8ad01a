import { network } from './network';

/** A connection that leads nowhere, as in a crowd, is none. */
export function isOffline(): boolean {
  const { isConnected, isInternetReachable } = network.status();
  return isConnected === false || isInternetReachable === false;
}

/** Calls the listener each time that a phone that was offline has its network again. */
export function onNetworkReturn(listener: () => void): () => void {
  let wasOffline = isOffline();
  return network.subscribe(() => {
    const isBack = wasOffline && !isOffline();
    wasOffline = isOffline();
    if (isBack) listener();
  });
}
