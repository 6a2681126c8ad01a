/*
 * Carries the simulator's state across a page reload in a single entry of the session storage. The
 * entry holds either a session as JSON or one of two markers that make the next start wipe the
 * app's storage. It is read and removed at the start, and written again when the page is hidden.
 */
import type { DeviceSettings } from './device/Device';
import type { HostState } from './host';
import type { Simulator } from './Simulator';
import type { Fault } from './services';

/** What outlives a reload beside the app's own storage, as it outlives a restart of the app on a phone. */
export interface Session {
  host: Partial<HostState>;
  device: Partial<DeviceSettings>;
  faults: Record<string, Fault>;
  backend: Record<string, unknown>;
}

const KEY = 'simulator';
/**
 * Neither marker can be confused with a saved session, which is a JSON object and so begins with a
 * brace.
 */
const FRESH = 'fresh';
const FIRST_RUN = 'first run';

/** Restores what the last run has saved, and saves the state again when the page closes. */
export async function resume(simulator: Simulator) {
  const kept = sessionStorage.getItem(KEY);
  if (kept === FRESH || kept === FIRST_RUN) {
    await forgetStorage();
    simulator.host.state.isFirstRun = kept === FIRST_RUN;
  } else if (kept) restore(simulator, JSON.parse(kept));
  sessionStorage.removeItem(KEY);
  addEventListener('pagehide', () => keep(simulator));
}

export function startFresh({ isFirstRun }: { isFirstRun: boolean }) {
  // Listeners run in the order they were added. This one comes after the one from resume, so its
  // marker replaces the session that was just saved.
  addEventListener('pagehide', () => sessionStorage.setItem(KEY, isFirstRun ? FIRST_RUN : FRESH));
  location.reload();
}

function keep({ host, device, faults, backend }: Simulator) {
  const session: Session = { host: host.state, device: device.settings, faults, backend: backend.snapshot() };
  sessionStorage.setItem(KEY, JSON.stringify(session));
}

function restore(simulator: Simulator, { host, device, faults = {}, backend = {} }: Partial<Session>) {
  Object.assign(simulator.host.state, host);
  Object.assign(simulator.device.settings, device);
  simulator.backend.restore(backend);
  // The settings must be assigned before this, since both setters are called with the restored
  // values.
  simulator.setOnline(simulator.device.settings.online);
  simulator.setFontScale(simulator.device.settings.fontScale);
  for (const [endpoint, fault] of Object.entries(faults)) simulator.fail(endpoint, fault);
}

/**
 * Ends only when every database is deleted, so that resume does not go on with old data. One
 * failed deletion rejects the whole.
 */
async function forgetStorage() {
  localStorage.clear();
  const databases = await indexedDB.databases();
  await Promise.all(
    databases.map(
      ({ name = '' }) =>
        new Promise<void>((resolve, reject) => {
          const deletion = indexedDB.deleteDatabase(name);
          deletion.onsuccess = () => resolve();
          deletion.onerror = () => reject(deletion.error);
        }),
    ),
  );
}
