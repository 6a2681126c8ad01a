import type { RequestError } from 'attendee-common';

/** A response of the search service with an error status, or none in time. */
export class SearchMobileBFFError extends Error {
  readonly isTimeout: boolean;

  constructor(
    message: string,
    readonly statusCode: number,
    /** The body of the response: JSON data or text. */
    readonly response: unknown,
  ) {
    super(message);
    this.name = 'SearchMobileBFFError';
    this.isTimeout = statusCode === 408;
  }

  static from({ status, body, raw }: RequestError) {
    if (raw) return new SearchMobileBFFError(`API request failed: ${status} ${raw.statusText}`, status, body);
    // Only our own timeout has no response.
    return new SearchMobileBFFError('Request timeout: The server took too long to respond', status, {
      timeout: true,
    });
  }
}
