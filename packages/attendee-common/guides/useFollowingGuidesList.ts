import { useSyncExternalStore } from 'react';
import { onAccountChange } from '../account/accountScope';

let guideIds: readonly string[] = [];
const readers = new Set<() => void>();
onAccountChange(() => publish([]));

/** The guides that the user follows: one list for all roots, so that a change shows everywhere at once. */
export function useFollowingGuidesList() {
  return { guideIds: useSyncExternalStore(subscribe, () => guideIds), ...changes };
}

const changes = {
  setGuidesList(ids: readonly string[]) {
    publish(ids);
  },
  appendGuidesList(ids: readonly string[]) {
    publish([...guideIds, ...ids]);
  },
  addGuide(id: string) {
    publish([...guideIds, id]);
  },
  removeGuide(id: string) {
    publish(guideIds.filter(followed => followed !== id));
  },
};

function publish(ids: readonly string[]) {
  guideIds = [...new Set(ids)];
  for (const notify of [...readers]) notify();
}

function subscribe(notify: () => void) {
  readers.add(notify);
  return () => {
    readers.delete(notify);
  };
}
