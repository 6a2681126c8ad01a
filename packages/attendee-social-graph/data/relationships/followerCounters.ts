import { fireAndForget, storage, whileSameAccount } from 'attendee-common';

/** How many follow requests the user saw last. Cleared at sign-out. */
export const FOLLOWER_REQUEST_COUNT_KEY = 'followerRequestCount';
/** How many there were when the user closed the feed's alert. Cleared at sign-out. */
export const FOLLOWER_REQUEST_HIDDEN_COUNT_KEY = 'followerRequestHiddenCount';

/** Silences the feed's new-follower alert until there are more requests than these. */
export function markRequestsSeen(count: number) {
  fireAndForget('Error storing the follow request count', () =>
    Promise.all([
      storage.setForSession(FOLLOWER_REQUEST_COUNT_KEY, String(count)),
      storage.remove(FOLLOWER_REQUEST_HIDDEN_COUNT_KEY),
    ]),
  );
}

/** Fewer pending requests than were seen or hidden: the others are answered, and would silence the alert for new ones. */
export async function forgetAnsweredRequests(pendingCount: number) {
  const known = await whileSameAccount(
    storage.multiGet([FOLLOWER_REQUEST_COUNT_KEY, FOLLOWER_REQUEST_HIDDEN_COUNT_KEY]),
  );
  const tooHigh = known.filter(([, count]) => Number(count) > pendingCount);
  await Promise.all(tooHigh.map(([key]) => storage.setForSession(key, String(pendingCount))));
}
