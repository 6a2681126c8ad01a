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
  const { status, response } = (error ?? {}) as { status?: unknown; response?: { status?: unknown } };
  return [status, response?.status].find(value => typeof value === 'number');
}

/**
 * Whether a write that failed may have gone through all the same, because no response of the service arrived. Say so
 * where the user would otherwise repeat it, and load again what the write changes.
 */
export function isOutcomeUnknown(error: unknown): boolean {
  if (error instanceof OfflineError) return false;
  const status = statusOf(error);
  return status === undefined || NO_RESPONSE.includes(status);
}

/** Our own time limit, and a gateway whose service failed to respond. */
const NO_RESPONSE = [408, 502, 504];
