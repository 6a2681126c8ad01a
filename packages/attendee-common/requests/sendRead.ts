import { currentSession } from '../account/accountScope';
import { noticeAbsence } from '../device/userReturn';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
import { timeLimits } from '../timeLimits/timeLimits';
import { type Abortable, abortInTime, TimeoutError } from '../timeLimits/withTimeLimit';
import { hasResponse } from './RequestError';
import { repeatIfCutOff } from './repeatIfCutOff';

/**
 * Sends a read that its screen can't do without. A slow network may take long, so it waits until the user has had enough,
 * and sends the read once more meanwhile, in case the first was lost. With a `timeoutMs`, for those who have a fallback,
 * it is sent once and ends then. `send` reads the whole response: what is still under way after that is aborted.
 */
export function sendRead<Result>(
  send: (signal: AbortSignal) => Promise<Result>,
  { signal: callersSignal, timeoutMs }: Abortable = {},
): Promise<Result> {
  return abortInTime(
    (signal, abort) => {
      const sendOnce = () => repeatIfCutOff(() => send(signal), signal);
      return timeoutMs === undefined ? repeatIfLate(sendOnce, signal).finally(abort) : sendOnce();
    },
    { signal: callersSignal, timeoutMs: timeoutMs ?? timeLimits.read },
  );
}

/** Settles with the first response, also if it is an error. */
function repeatIfLate<Result>(send: () => Promise<Result>, signal: AbortSignal): Promise<Result> {
  const session = currentSession();
  let wasAway = noticeAbsence();
  let cancelLimit = () => {};
  let sent = 0;
  let lost = 0;

  return new Promise<Result>((resolve, reject) => {
    sendIfDue();

    function sendIfDue() {
      if (sent > 0 && signal.aborted) return;
      // First, because the sending may end by a limit of the host's at the same moment.
      cancelLimit = startTimeLimit(sendIfDue, timeLimits.request);
      // Twice, and again if the phone may have cut off both because the user was away.
      if (currentSession() !== session || (sent > 1 && !wasAway())) return;
      sent++;
      wasAway = noticeAbsence();
      send().then(resolve, error => {
        lost++;
        if (hasResponse(error)) reject(error);
        // After two the user has waited long enough, so no query is to repeat this by itself.
        else if (lost === sent) reject(sent > 1 ? new TimeoutError() : error);
      });
    }
  }).finally(() => cancelLimit());
}
