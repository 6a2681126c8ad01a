import { RequestError, TimeoutError } from 'attendee-common';

/** A response of the search service with an error status, or none in time. */
export class SearchMobileBFFError extends Error {
  readonly isTimeout: boolean;
  /** The service doesn't accept the token or the chat, or no longer. */
  readonly isRefusal: boolean;

  constructor(
    message: string,
    readonly statusCode: number,
    /** The body of the response: JSON data or text. */
    readonly response: unknown,
  ) {
    super(message);
    this.name = 'SearchMobileBFFError';
    this.isTimeout = statusCode === 408;
    this.isRefusal = [401, 403, 404].includes(statusCode);
  }

  /** Any other failure stays as it is. */
  static from(error: unknown): unknown {
    if (error instanceof TimeoutError)
      return new SearchMobileBFFError('Request timeout: The server took too long to respond', error.status, {
        timeout: true,
      });
    if (!(error instanceof RequestError)) return error;
    const { status, body, raw } = error;
    return new SearchMobileBFFError(`API request failed: ${status} ${raw?.statusText}`, status, body);
  }
}
