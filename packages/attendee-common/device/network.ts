import { addEventListener, configure, refresh } from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { fireAndForget } from '../devTracker/fireAndForget';
import { Listeners } from '../listeners/Listeners';
import { settings } from '../settings';

/** Null: not known yet. */
export interface NetworkStatus {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

export interface Network {
  /** The same record until something changes. */
  status(): NetworkStatus;
  subscribe(onChange: () => void): () => void;
}

export const network: Network = {
  status() {
    watchOnce();
    return latest;
  },
  subscribe(onChange) {
    watchOnce();
    return listeners.subscribe(onChange);
  },
};

let latest: NetworkStatus = { isConnected: null, isInternetReachable: null };
let watching = false;
const listeners = new Listeners();

function watchOnce() {
  if (watching) return;
  watching = true;
  // iOS doesn't report reachability, so the library polls a URL: by default a third party's. A captive portal
  // can't respond over https, so any status proves the connection.
  configure({ reachabilityUrl: settings.reachabilityUrl, reachabilityTest: async () => true });
  addEventListener(({ isConnected, isInternetReachable }) => {
    if (isConnected === latest.isConnected && isInternetReachable === latest.isInternetReachable) return;
    latest = { isConnected, isInternetReachable };
    listeners.notify();
  });
  // iOS cuts off a request in the background, which then counts as unreachable until the next one.
  AppState.addEventListener('change', state => {
    if (state === 'active' && latest.isInternetReachable === false)
      fireAndForget('refreshNetworkStatus', refresh);
  });
}
