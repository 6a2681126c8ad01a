import { useSyncExternalStore } from 'react';
import { onSessionChange } from '../account/accountScope';
import { Listeners } from '../listeners/Listeners';

interface CommonDataStore {
  /** A new function after every change, so that work which depends on it runs again. */
  get<Value = unknown>(key: string): Value | undefined;
  set(key: string, value: unknown): void;
}

/** Records that the screens of every mounted root share, until somebody signs in or out. */
export function useCommonDataStore(): CommonDataStore {
  return { get: useSyncExternalStore(listeners.subscribe, () => currentGet), set };
}

/** One of the records. The component renders only when it changes. */
export const useCommonData = <Value>(key: string) =>
  useSyncExternalStore(listeners.subscribe, () => records.get(key) as Value | undefined);

const records = new Map<string, unknown>();
const listeners = new Listeners();
let currentGet = newGet();

onSessionChange(() => {
  records.clear();
  refresh();
});

function set(key: string, value: unknown) {
  records.set(key, value);
  refresh();
}

/** Every one of them reads the live records: not even an old one answers what a former user left. */
function newGet(): CommonDataStore['get'] {
  return <Value>(key: string) => records.get(key) as Value | undefined;
}

/** For work that renders nothing. Its functions stay the same. */
export const commonDataStore: CommonDataStore = { get: currentGet, set };

function refresh() {
  currentGet = newGet();
  listeners.notify();
}
