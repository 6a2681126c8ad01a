/*
 * Turns the simulator's changing state into React state. One function gathers what the rows show
 * into a new object, and the hook replaces the last object with it, which renders the panel again.
 * The snapshot's type is derived from that function, so a field added there is known to every row.
 */
import { useEffect, useState } from 'react';
import type { Simulator } from '../Simulator';
import { requestedExperiments, requestedFlags } from './requestedFlags';

/** What every row of the panel gets. */
export interface SnapshotProps {
  simulator: Simulator;
  snapshot: Snapshot;
}

type Snapshot = ReturnType<typeof read>;

/**
 * The slices keep the last 100 entries as a copy, so reversing them leaves the simulator's own
 * lists in order. Listener calls are filtered out first and use up no lines.
 */
const SHOWN_LOG_LINES = 100;

/** The phone's state as the panel shows it, read anew twice a second and after each change in the panel. */
export function useSnapshot(simulator: Simulator): Snapshot {
  const [snapshot, setSnapshot] = useState(() => read(simulator));
  // Another simulator ends the old timer and listener before new ones start.
  useEffect(() => {
    const update = () => setSnapshot(read(simulator));
    const timer = setInterval(update, 500);
    addEventListener('change', update);
    return () => {
      clearInterval(timer);
      removeEventListener('change', update);
    };
  }, [simulator]);
  return snapshot;
}

/**
 * Permissions are copied, so that a later change in the settings does not alter a snapshot already
 * taken.
 */
function read(simulator: Simulator) {
  const { host, device, faults, calls, requests, inBackground, keyboardShown, registeredRoots } = simulator;
  return {
    registeredRoots,
    userId: host.state.user?.id,
    flags: requestedFlags(host),
    experiments: requestedExperiments(host),
    online: device.settings.online,
    inBackground,
    keyboard: keyboardShown,
    locales: device.settings.locales.join(', '),
    fontScale: device.settings.fontScale,
    apiLevel: device.settings.apiLevel,
    permissions: { ...device.settings.permissions },
    failing: Object.keys(faults),
    calls: calls
      .filter(({ method }) => method !== 'addListener')
      .slice(-SHOWN_LOG_LINES)
      .reverse(),
    requests: requests.slice(-SHOWN_LOG_LINES).reverse(),
  };
}
