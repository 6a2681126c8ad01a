/** For requests through the host, which promises no time limit of its own. The user waits no longer than this. */
const TIME_LIMIT_MS = 15_000;

/** Settles like the request, but rejects if that takes too long. */
export function withTimeLimit<Result>(request: Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('The request timed out')), TIME_LIMIT_MS);
    request.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
