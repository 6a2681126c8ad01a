import { Logger, type QVLocation } from 'attendee-common';
import { hasSuggestedGuides } from 'guides';

const MAX_WAIT_MS = 2000;

/**
 * Starts checking for guides near the location, and returns a function that waits briefly for the result.
 * Call that once the rest of the feed has loaded: a slow network then keeps the guides section, while a slow
 * guides service loses it.
 */
export function startGuidesCheck(location: QVLocation): () => Promise<boolean> {
  const check = hasSuggestedGuides(location);
  return () => {
    let timer: ReturnType<typeof setTimeout>;
    const timeout = new Promise<boolean>(resolve => {
      timer = setTimeout(() => {
        Logger.log('[HomeScreen] The guides check timed out');
        resolve(false);
      }, MAX_WAIT_MS);
    });
    return Promise.race([check, timeout]).finally(() => clearTimeout(timer));
  };
}
