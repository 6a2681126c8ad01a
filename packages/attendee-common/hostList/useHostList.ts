import { useEffect, useSyncExternalStore } from 'react';
import { useRetryOnReturn } from '../navigation/useRetryOnReturn';
import type { HostList } from './HostList';

/** Shows the list in one root, and has it read whenever the user comes there. */
export function useHostList(list: HostList) {
  useEffect(() => list.refresh(), [list]);
  useRetryOnReturn(true, list.read);
  return {
    ids: useSyncExternalStore(list.subscribe, list.getIds),
    status: useSyncExternalStore(list.subscribe, list.getStatus),
  };
}
