import { fireAndForget, pause, whileSameAccount } from 'attendee-common';

/** How long a request may take until the user sees what is saved. */
const PATIENCE_MS = 1000;

/** In a crowd requests hang rather than fail. `showSaved` runs when this one takes long; its response still counts. */
export function withSavedMeanwhile<Answer>(
  request: Promise<Answer>,
  showSaved: () => Promise<void>,
  patienceMs = PATIENCE_MS,
): Promise<Answer> {
  let isWaiting = true;
  fireAndForget('withSavedMeanwhile', async () => {
    await whileSameAccount(pause(patienceMs));
    if (isWaiting) await showSaved();
  });
  return request.finally(() => {
    isWaiting = false;
  });
}
