import { Logger } from 'attendee-common';

const MAX_WAIT_MS = 2000;

/**
 * Takes a request that the feed can do without, and returns a function that waits briefly for its result.
 * Call that once the rest of the feed has loaded: a slow network then keeps the section, while a slow service
 * loses it.
 */
export function startOptionalRequest<Result>(
  name: string,
  request: Promise<Result>,
  fallback: Result,
): () => Promise<Result> {
  // A rejection counts when the result is waited for.
  request.catch(() => {});
  return () => {
    let timer: ReturnType<typeof setTimeout>;
    const timeout = new Promise<Result>(resolve => {
      timer = setTimeout(() => {
        Logger.log(`[HomeScreen] The request for ${name} timed out`);
        resolve(fallback);
      }, MAX_WAIT_MS);
    });
    return Promise.race([request, timeout]).finally(() => clearTimeout(timer));
  };
}
