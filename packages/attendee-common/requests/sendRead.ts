import { currentSession } from '../account/accountScope';
import { timeLimits } from '../timeLimits/timeLimits';
import { type Abortable, abortInTime, TimeoutError, withTimeLimit } from '../timeLimits/withTimeLimit';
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

async function repeatIfLate<Result>(send: () => Promise<Result>, signal: AbortSignal): Promise<Result> {
  const session = currentSession();
  const first = send();
  try {
    return await withTimeLimit(first);
  } catch (error) {
    if (!(error instanceof TimeoutError)) throw error;
    const isWanted = !signal.aborted && currentSession() === session;
    return firstResponse(isWanted ? [first, send()] : [first]);
  }
}

/** Settles with the first response, also if it is an error. */
const firstResponse = <Result>(sendings: Promise<Result>[]) =>
  new Promise<Result>((resolve, reject) => {
    let lost = 0;
    for (const sending of sendings) {
      sending.then(resolve, error => {
        if (hasResponse(error)) reject(error);
        // The user has waited long enough, so no query is to repeat this by itself.
        else if (++lost === sendings.length) reject(new TimeoutError());
      });
    }
  });
