import { currentSession } from '../account/accountScope';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
import { timeLimits } from '../timeLimits/timeLimits';
import { type Abortable, abortInTime, TimeoutError } from '../timeLimits/withTimeLimit';
import { hasResponse } from './RequestError';
import { repeatIfCutOff } from './repeatIfCutOff';

/**
 * Sends a read that its screen can't do without. On a slow network its response counts however late it comes, until the
 * user may try again; it is sent once more meanwhile, in case the first was lost. A caller with a fallback sets a limit
 * of its own: its read ends then, and is not sent again.
 */
export function sendRead<Result>(
  send: (signal: AbortSignal) => Promise<Result>,
  { signal: callersSignal, timeoutMs }: Abortable = {},
): Promise<Result> {
  return abortInTime(
    (signal, abort) => {
      const sendOnce = () => repeatIfCutOff(() => send(signal), signal);
      // The other sending has nothing more to tell.
      return timeoutMs === undefined ? repeatIfLate(sendOnce, signal).finally(abort) : sendOnce();
    },
    { signal: callersSignal, timeoutMs: timeoutMs ?? timeLimits.read },
  );
}

/** Settles with the first response, also if it is an error. */
function repeatIfLate<Result>(send: () => Promise<Result>, signal: AbortSignal): Promise<Result> {
  const session = currentSession();
  return new Promise<Result>((resolve, reject) => {
    let sent = 0;
    let lost = 0;

    // Before the sending, so that the second is under way when the host's own limits end the first.
    const cancel = startTimeLimit(() => {
      if (!signal.aborted && currentSession() === session) sendOnce();
    }, timeLimits.request);
    sendOnce();

    function sendOnce() {
      sent++;
      send()
        .then(resolve, error => {
          if (hasResponse(error)) return reject(error);
          lost++;
          // After both, the user has waited long enough: nobody is to repeat this by itself.
          if (lost === sent) reject(sent === 1 ? error : new TimeoutError());
        })
        .finally(cancel);
    }
  });
}
