import { onUserLeft } from 'attendee-common';

/** The guides with a request under way, each with what the user pressed last. */
const changes = new Map<string, { isWanted: boolean }>();
onUserLeft(() => changes.clear());

interface Callbacks {
  /** Resolves to whether the change was made. */
  send(isFollowed: boolean): Promise<boolean | undefined>;
  /** Gets the change that failed, unless it only took back another one that did. */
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
  let sent: boolean;
  // A change that failed may have gone through all the same, so the press after it is sent in any case.
  do {
    sent = change.isWanted;
    const hasSucceeded = await send(sent);
    // The user has left, and the next one may have pressed since.
    if (changes.get(guideId) !== change) return;
    if (hasSucceeded) isFollowed = sent;
  } while (change.isWanted !== sent);
  changes.delete(guideId);
  if (isFollowed !== sent) onFailure(sent);
}
