import { onUserLeft } from 'attendee-common';
import * as Effect from 'effect/Effect';
import type { GuidesTask } from '../runtime/getDefaultContext';
import { followGuide } from './following';
import { addSavedEvent } from './savedEvents';

/* A guest's last follow and last save, held for all guide screens until they sign in. */
const pendingFollow = new Set<string>();
const pendingSave = new Set<string>();

// A press that failed for one user must not be applied to the next.
onUserLeft(() => {
  pendingFollow.clear();
  pendingSave.clear();
});

export const queueFollowGuide = (guideId: string) => hold(pendingFollow, guideId);

export const queueSaveEvent = (eventId: string) => hold(pendingSave, eventId);

export const applyPendingFollowGuide = (isAuthenticated: boolean, onFollow: (guideId: string) => void) =>
  apply(pendingFollow, isAuthenticated, guideId => Effect.map(followGuide(guideId), () => onFollow(guideId)));

export const applyPendingSaveEvent = (isAuthenticated: boolean) =>
  apply(pendingSave, isAuthenticated, addSavedEvent);

function hold(queue: Set<string>, id: string) {
  queue.clear();
  queue.add(id);
}

/** After a failure the id stays, for the next authentication update. */
const apply = (queue: Set<string>, isAuthenticated: boolean, press: (id: string) => GuidesTask<void>) =>
  Effect.gen(function* () {
    const [id] = queue;
    if (!isAuthenticated || !id) return;
    yield* press(id);
    queue.delete(id);
  });
