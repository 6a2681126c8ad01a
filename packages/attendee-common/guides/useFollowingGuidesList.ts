import { useSyncExternalStore } from 'react';
import { onUserLeft } from '../account/accountScope';
import { LONGEST_TASK } from '../interaction/useOneAtATime';
import { Listeners } from '../listeners/Listeners';

let guideIds: readonly string[] = [];
/** What the user last pressed for each guide. */
const presses = new Map<string, { isFollowed: boolean; at: number }>();
const readers = new Listeners();
onUserLeft(() => {
  presses.clear();
  publish([]);
});

/** The guides that the user follows: one list for all roots, so that a change shows everywhere at once. */
export function useFollowingGuidesList() {
  return { guideIds: useSyncExternalStore(readers.subscribe, () => guideIds), ...changes };
}

const changes = {
  /** Takes the service's list, without undoing what the user has just pressed. */
  setGuidesList(ids: readonly string[]) {
    publish(withPresses(ids));
  },
  appendGuidesList(ids: readonly string[]) {
    publish([...guideIds, ...ids]);
  },
  addGuide(id: string) {
    presses.set(id, { isFollowed: true, at: Date.now() });
    publish([...guideIds, id]);
  },
  removeGuide(id: string) {
    presses.set(id, { isFollowed: false, at: Date.now() });
    publish(guideIds.filter(followed => followed !== id));
  },
};

/** The service's list can have been requested before a press, and lags behind one. */
function withPresses(ids: readonly string[]): readonly string[] {
  const followed = new Set(ids);
  for (const [id, { isFollowed, at }] of presses) {
    if (Date.now() - at > LONGEST_TASK) presses.delete(id);
    else if (isFollowed) followed.add(id);
    else followed.delete(id);
  }
  return [...followed];
}

function publish(ids: readonly string[]) {
  guideIds = [...new Set(ids)];
  readers.notify();
}
