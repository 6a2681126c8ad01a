import { asNumber, asRecord, asText } from 'attendee-common';
import { CircuitBreaker } from './CircuitBreaker';
import { SERVICE_DEFINITION } from './GuidesMobileBFFServiceDefinition';
import type { RetryConfig } from './ServiceClient';

/** Clients are built anew for each run; the breaker is one for the whole app. */
const breaker = new CircuitBreaker();

export function createGuidesRetryConfig(): RetryConfig {
  const rules = Object.values(SERVICE_DEFINITION).map(({ path, maxRetries }) => [
    path,
    { maxRetries, shouldRetry },
  ]);
  return { operationsConfig: { GET: Object.fromEntries(rules) } };
}

export const recordSuccess = () => breaker.recordSuccess();

export const resetCircuitBreaker = () => breaker.reset();

/** Only client errors and rate limits count against the breaker; server and network failures never open it. */
function shouldRetry(error: unknown): boolean {
  const { status, message } = asRecord(error) ?? {};
  const code = asNumber(status) ?? 0;
  const text = asText(message) || String(error ?? '');

  const isClientError = code >= 400 && code <= 499 && code !== 408;
  if (isClientError || /rate limit|429|too many requests/.test(text)) {
    breaker.recordFailure();
    return false;
  }
  if (!breaker.canAttempt()) return false;
  if (code === 0 || code === 408 || code >= 500) return true;
  return /timeout|network|ECONNRESET|ENOTFOUND|ETIMEDOUT/.test(text);
}
