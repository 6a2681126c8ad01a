/*
 * Looks at the message first, then the code, then the HTTP status, and the first match wins: a
 * message that names a timeout outweighs a 503.
 */
import { statusOf } from 'attendee-common';

export type ErrorClass = 'timeout' | 'network' | 'auth' | '4xx' | '5xx' | 'unknown';

/** Sorts a failed request for the telemetry. */
export function classifyError(error: unknown): ErrorClass {
  const message = error instanceof Error ? error.message.toLowerCase() : '';
  const { code } = (error ?? {}) as { code?: unknown };
  if (message.includes('timeout')) return 'timeout';
  if (message.includes('network')) return 'network';
  if (code === 'ECONNABORTED' || code === 'ETIMEDOUT') return 'timeout';
  if (code === 'ERR_NETWORK' || code === 'ENOTFOUND' || code === 'ECONNREFUSED') return 'network';

  const status = statusOf(error) ?? 0;
  // Has to precede the range checks, or a 403 would come out as 4xx.
  if (status === 401 || status === 403) return 'auth';
  if (status >= 500) return '5xx';
  return status >= 400 ? '4xx' : 'unknown';
}
