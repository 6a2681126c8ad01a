import { currentSession } from '../account/accountScope';
import { NETWORK_WAKES_MS, noticeAbsence, userIsHere } from '../device/userReturn';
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
    if (hasResponse(error) || !wasAway()) throw error;
    await userIsHere();
    await new Promise<void>(resolve => setTimeout(resolve, NETWORK_WAKES_MS));
    if (!isWanted()) throw error;
    return send();
  }
}
