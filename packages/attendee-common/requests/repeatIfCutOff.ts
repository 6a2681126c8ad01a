import { currentSession } from '../account/accountScope';
import { networkIsAwake, noticeAbsence } from '../device/userReturn';
import { hasResponse } from './RequestError';

/**
 * Sends a read once more if it got no response because the user had left the app: the phone cuts off what is under way,
 * and needs a second for its network afterwards. Not for writes, which may have gone through.
 */
export async function repeatIfCutOff<Result>(
  send: () => Promise<Result>,
  signal?: AbortSignal,
): Promise<Result> {
  const wasAway = noticeAbsence();
  const session = currentSession();
  const isWanted = () => !signal?.aborted && currentSession() === session;
  try {
    return await send();
  } catch (error) {
    if (hasResponse(error) || !wasAway() || !isWanted()) throw error;
    await networkIsAwake();
    if (!isWanted()) throw error;
    // The user may leave again while it is under way.
    return repeatIfCutOff(send, signal);
  }
}
