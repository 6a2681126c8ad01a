import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { getFeatureFlagWithAttributes, useIsOffline } from 'attendee-common';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useTicketsConfig } from './TicketsConfigProvider';

interface OfflineTicketAccess {
  /** Orders come from the repository over the offline cache; otherwise from the legacy fetch. */
  enabled: boolean;
  /** The choice of the last run has been read. Until then neither flow starts. */
  ready: boolean;
}

const OfflineTicketAccessContext = createContext<OfflineTicketAccess | undefined>(undefined);

/**
 * Chooses the flow of the orders. The last choice holds from the start, also without a network; the feature flag can
 * change it while the screens are shown.
 */
export function OfflineTicketAccessFeatureFlagProvider({ children }: { children: ReactNode }) {
  const { isConnected, isInternetReachable } = useTicketsConfig().netInfo;
  const isOffline = useIsOffline();
  /** Undefined until the choice of the last run has been read. */
  const [enabled, setEnabled] = useState<boolean>();
  const ready = enabled !== undefined;
  useEffect(() => {
    readLastKnown().then(setEnabled);
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: every change of the connection may bring a new answer.
  useEffect(() => {
    // Without a network the choice stands: the other flow could not load what it has not saved.
    if (!ready || isOffline) return undefined;
    let current = true;
    const take = (answer: boolean) => {
      if (!current) return;
      setEnabled(answer);
      keepLastKnown(answer);
    };
    askFeatureFlag(enabled, take).then(take);
    return () => {
      current = false;
    };
  }, [ready, isConnected, isInternetReachable]);

  return (
    <OfflineTicketAccessContext value={{ enabled: enabled === true, ready }}>
      {children}
    </OfflineTicketAccessContext>
  );
}

export function useOfflineTicketAccessV2(): OfflineTicketAccess {
  const access = useContext(OfflineTicketAccessContext);
  if (!access) {
    throw new Error('useOfflineTicketAccessV2 must be used within OfflineTicketAccessFeatureFlagProvider');
  }
  return access;
}

const LAST_KNOWN = '@ff/offline_ticket_access_v2/lastKnown';
/** Not through `storage`: the choice belongs to the phone and outlives everybody's sign-out. */
const deviceStore = createAsyncStorage('attendee');

async function readLastKnown(): Promise<boolean> {
  try {
    return (await deviceStore.getItem(LAST_KNOWN)) === '1';
  } catch {
    return false;
  }
}

/** A failed write costs the next start one answer. */
const keepLastKnown = (enabled: boolean) =>
  deviceStore.setItem(LAST_KNOWN, enabled ? '1' : '0').catch(() => undefined);

const askFeatureFlag = (held: boolean, onLate: (answer: boolean) => void) =>
  getFeatureFlagWithAttributes(
    'enable_offline_ticket_access_v2',
    'user',
    held,
    { platform: Platform.OS === 'ios' ? 'ios' : 'android' },
    onLate,
  );
