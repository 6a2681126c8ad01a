import { currentSession, whileSameAccount } from '../account/accountScope';
import { isOutcomeUnknown } from './RequestError';

/** Makes a write. If its response was lost, `wasMade` tells whether it went through; otherwise its failure counts. */
export async function confirmWrite(
  write: () => Promise<unknown>,
  wasMade: () => Promise<boolean>,
): Promise<void> {
  const session = currentSession();
  try {
    await write();
  } catch (error) {
    // After a change of user the check would ask about the next one.
    if (session !== currentSession() || !isOutcomeUnknown(error)) throw error;
    if (!(await whileSameAccount(wasMade()).catch(() => false))) throw error;
  }
}
