/** A response with an error status. `body` is its parsed JSON, or its text where it is not JSON. */
export class RequestError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body?: unknown,
    /** Present for direct requests: the host does not pass these on. */
    readonly raw?: { statusText: string; text: string },
  ) {
    super(message);
    this.name = 'RequestError';
  }
}

/** There was no connection, so nothing was sent. */
export class OfflineError extends Error {
  constructor() {
    super('The phone is offline');
    this.name = 'OfflineError';
  }
}

/** The HTTP status of a failed request, wherever the host or a client has put it. */
export function statusOf(error: unknown): number | undefined {
  const { status, response, code } = (error ?? {}) as {
    status?: unknown;
    response?: { status?: unknown };
    code?: unknown;
  };
  // A native module can reject with a code, such as "404", but not with a status.
  if (/^\d{3}$/.test(String(code))) return Number(code);
  return [status, response?.status].find(value => typeof value === 'number');
}

/** Whether a failed request was answered at all; 408 is our own time limit. */
export const hasResponse = (error: unknown): boolean => ![undefined, 408].includes(statusOf(error));

/**
 * Whether a write that failed may have gone through all the same: there was no response, or the service failed after it
 * had begun. Say so where the user would otherwise repeat it, and load again what the write changes.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  if (error instanceof OfflineError) return false;
  return !hasResponse(error) || Number(statusOf(error)) >= 500;
}
