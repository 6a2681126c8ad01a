export const ConnectivityMode = { Online: 'online', Offline: 'offline', Unknown: 'unknown' } as const;
export type ConnectivityMode = (typeof ConnectivityMode)[keyof typeof ConnectivityMode];

/** For analytics: whether the phone is connected, as far as it knows. */
export function getConnectivityMode(isConnected: boolean | null): ConnectivityMode {
  if (isConnected === null) return ConnectivityMode.Unknown;
  return isConnected ? ConnectivityMode.Online : ConnectivityMode.Offline;
}
