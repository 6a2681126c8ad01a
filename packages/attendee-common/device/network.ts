import { addEventListener, configure, refresh } from '@react-native-community/netinfo';
import { fireAndForget } from '../devTracker/fireAndForget';
import { Listeners } from '../listeners/Listeners';
import { settings } from '../settings';
import { hasNetworkWoken, networkIsAwake, onUserReturn } from './userReturn';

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
  addEventListener(({ type, ...reported }) => {
    const isConnected = type !== 'none';
    // Android's first report can come before it knows of any network, and on the user's return an overdue request of
    // the library fails, because the phone has no network yet.
    const isTooEarly = type === 'unknown' || !hasNetworkWoken();
    const answer = isTooEarly ? null : reported.isInternetReachable;
    // Offline stays offline while the library asks again.
    const wasUnreachable = latest.isConnected && latest.isInternetReachable === false;
    const isInternetReachable = isConnected && (answer ?? (wasUnreachable ? false : null));
    if (isConnected === latest.isConnected && isInternetReachable === latest.isInternetReachable) return;
    latest = { isConnected, isInternetReachable };
    listeners.notify();
  });
  onUserReturn(async () => {
    await networkIsAwake();
    if (!latest.isInternetReachable) fireAndForget('refreshNetworkStatus', refresh);
  });
}
