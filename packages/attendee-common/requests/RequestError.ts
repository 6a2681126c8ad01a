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

/** The HTTP status of a failed request, wherever the host or a client has put it. */
export function statusOf(error: unknown): number | undefined {
  const { status, response } = (error ?? {}) as { status?: unknown; response?: { status?: unknown } };
  return [status, response?.status].find(value => typeof value === 'number');
}
