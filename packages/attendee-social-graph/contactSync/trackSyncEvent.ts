/*
 * Sends a contact sync event to telemetry by its key in `HEAP_EVENTS`, so a misspelt name fails to
 * compile.
 */
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

export function trackSyncEvent(name: keyof typeof HEAP_EVENTS, params?: Record<string, string>) {
  trackEvent({ action: HEAP_EVENTS[name], params });
}
