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
  return { get: useSyncExternalStore(listeners.subscribe, () => latestGet), set };
}

/** One of the records. The component renders only when it changes. */
export const useCommonData = <Value>(key: string) =>
  useSyncExternalStore(listeners.subscribe, () => get<Value>(key));

const records = new Map<string, unknown>();
const listeners = new Listeners();
let latestGet: CommonDataStore['get'] = get;

onSessionChange(() => {
  records.clear();
  refresh();
});

function set(key: string, value: unknown) {
  records.set(key, value);
  refresh();
}

function get<Value>(key: string) {
  return records.get(key) as Value | undefined;
}

/** For work that renders nothing. Its functions stay the same. */
export const commonDataStore: CommonDataStore = { get, set };

function refresh() {
  latestGet = key => get(key);
  listeners.notify();
}
