/** What was asked when a place service failed. The key of the service is not part of it. */
interface FailedLookup {
  error: unknown;
  url: string;
  params: Record<string, string>;
}

export interface LookupOptions {
  /** Hears of a failed request, beside the line in the console. */
  onFailure?: (failure: FailedLookup) => void;
  /** Whoever waits can go on without the place, so the request is given up sooner. */
  hasFallback?: boolean;
}
