import { Logger, timeLimits, withTimeLimit } from 'attendee-common';

/**
 * Takes a request that its list can do without, and returns a function that waits briefly for its result.
 * Call that once the rest of the list has loaded: a slow network then keeps the section, while a slow service
 * loses it. The request must never reject.
 */
export function startOptionalRequest<Result>(
  name: string,
  request: Promise<Result>,
  fallback: Result,
): () => Promise<Result> {
  return () =>
    withTimeLimit(request, timeLimits.optional).catch(() => {
      Logger.log(`[HomeScreen] The request for ${name} timed out`);
      return fallback;
    });
}
