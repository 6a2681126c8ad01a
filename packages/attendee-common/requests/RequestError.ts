/** A service answered, but with a failure. `body` is what it said about it, decoded where it was JSON. */
export class RequestError extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly body?: unknown,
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
