import { onUserLeft } from 'attendee-common';

/** The guides with a request under way, each with what the user pressed last. */
const changes = new Map<string, { isWanted: boolean }>();
onUserLeft(() => changes.clear());

interface Callbacks {
  /** Resolves to whether the change was made. */
  send(isFollowed: boolean): Promise<boolean | undefined>;
  /** Gets the change that failed, unless the user has taken it back. */
  onFailure(isFollowed: boolean): void;
}

/**
 * Sends a change of the followed state, and a press that follows it only once its request has ended: a retried save
 * would otherwise overtake its undo.
 */
export async function followAsPressed(guideId: string, isWanted: boolean, { send, onFailure }: Callbacks) {
  const underWay = changes.get(guideId);
  if (underWay) {
    underWay.isWanted = isWanted;
    return;
  }

  const change = { isWanted };
  changes.set(guideId, change);
  let isFollowed = !isWanted;
  while (change.isWanted !== isFollowed) {
    const next = change.isWanted;
    const hasSucceeded = await send(next);
    // The user has left, and the next one may have pressed since.
    if (changes.get(guideId) !== change) return;
    if (hasSucceeded) isFollowed = next;
    else if (change.isWanted === next) {
      onFailure(next);
      break;
    }
  }
  changes.delete(guideId);
}
