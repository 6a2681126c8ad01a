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
  /** Somebody waits for the response, but can go on without it. So it is sent once, and given up sooner. */
  hasFallback?: boolean;
}

/**
 * Sends a read, and again if the phone has cut it off. Without a fallback its response counts until the user has had
 * enough, because some networks are that slow. `send` reads the whole response: what is under way after that is aborted.
 */
export function sendRead<Result>(
  send: (signal: AbortSignal) => Promise<Result>,
  { signal: callersSignal, hasFallback = false }: ReadOptions = {},
): Promise<Result> {
  return abortInTime(
    (signal, abort) => {
      const sendOnce = () => repeatIfCutOff(() => send(signal), signal);
      return hasFallback ? sendOnce() : repeatWhileLate(sendOnce, signal).finally(abort);
    },
    { signal: callersSignal, timeoutMs: timeLimits.request + (hasFallback ? 0 : timeLimits.read) },
  );
}

/**
 * Sends again after each 15 seconds, and as soon as the network is back, in case the others were lost. After 45 seconds it
 * gives up, unless the network has just come back: then the last sending has its 15 seconds, too. Settles with the first
 * response. A failure of the service is none as long as another sending is under way.
 */
function repeatWhileLate<Result>(send: () => Promise<Result>, signal: AbortSignal): Promise<Result> {
  const session = currentSession();
  let isLate = false;
  const cancelRead = startTimeLimit(() => {
    isLate = true;
  }, timeLimits.read);
  let cancelLimit = () => {};
  let stopListening = () => {};
  let sent = 0;
  let lost = 0;

  return new Promise<Result>((resolve, reject) => {
    sendOnce();
    stopListening = onNetworkReturn(sendAgain);

    function sendAgain() {
      if (!signal.aborted && currentSession() === session) sendOnce();
    }

    function sendOnce() {
      cancelLimit();
      // First, because the sending may end by a limit of the host's at the same moment.
      cancelLimit = startTimeLimit(
        () => (isLate ? reject(new TimeoutError()) : sendAgain()),
        timeLimits.request,
      );
      sent++;
      send().then(resolve, error => {
        lost++;
        if (hasResponse(error) && Number(statusOf(error)) < 500) reject(error);
        // The user has waited long enough for a late one, so no query is to repeat this by itself.
        else if (lost === sent) reject(sent > 1 ? new TimeoutError() : error);
      });
    }
  }).finally(() => {
    cancelRead();
    cancelLimit();
    stopListening();
  });
}
