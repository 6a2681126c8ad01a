import { currentSession } from '../account/accountScope';
import { onNetworkReturn } from '../device/onNetworkReturn';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
import { timeLimits } from '../timeLimits/timeLimits';
import { abortInTime, TimeoutError } from '../timeLimits/withTimeLimit';
import { hasResponse, statusOf } from './RequestError';
import { repeatIfCutOff } from './repeatIfCutOff';

export interface ReadOptions {
  /** The caller's own, which aborts the read as well. */
  signal?: AbortSignal;
  /** Somebody waits for the response, but can go on without it. So it counts for 15 seconds instead of 45. */
  hasFallback?: boolean;
}

/**
 * Sends a read, and again if it may be lost. Its response counts until the user has had enough, because some networks are
 * that slow. `send` reads the whole response: what is under way after that is aborted.
 */
export function sendRead<Result>(
  send: (signal: AbortSignal) => Promise<Result>,
  { signal: callersSignal, hasFallback = false }: ReadOptions = {},
): Promise<Result> {
  const patience = hasFallback ? timeLimits.request : timeLimits.read;
  return abortInTime(
    (signal, abort) =>
      repeatWhileLate(() => repeatIfCutOff(() => send(signal), signal), patience, signal).finally(abort),
    // However often the network comes and goes.
    { signal: callersSignal, timeoutMs: 2 * patience },
  );
}

/**
 * Sends again after each 15 seconds, and as soon as the network is back, in case the others were lost. The patience begins
 * anew when the network or the user is back. Settles with the first response. A failure of the service is none as long as
 * another sending is under way.
 */
function repeatWhileLate<Result>(send: () => Promise<Result>, patience: number, signal: AbortSignal) {
  const session = currentSession();
  let cancelEnd = () => {};
  let cancelRepeat = () => {};
  let stopListening = () => {};
  let sent = 0;
  let lost = 0;
  let sentBefore = 0;

  return new Promise<Result>((resolve, reject) => {
    begin();
    stopListening = onNetworkReturn(begin);

    function begin() {
      sentBefore = sent;
      cancelEnd();
      cancelEnd = startTimeLimit(() => reject(new TimeoutError()), patience);
      sendOnce();
    }

    function sendOnce() {
      const isWanted = !signal.aborted && currentSession() === session;
      if (sent > 0 && !isWanted) return;
      cancelRepeat();
      // First, because the sending may end by a limit of the host's at the same moment.
      cancelRepeat = startTimeLimit(sendOnce, timeLimits.request);
      sent++;
      send().then(resolve, error => {
        lost++;
        if (hasResponse(error) && Number(statusOf(error)) < 500) reject(error);
        // The user has waited long enough for a late one, so no query is to repeat this by itself.
        else if (lost === sent) reject(sent > sentBefore + 1 ? new TimeoutError() : error);
      });
    }
  }).finally(() => {
    cancelEnd();
    cancelRepeat();
    stopListening();
  });
}
