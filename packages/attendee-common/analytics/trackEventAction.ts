import { fireAndForget } from '../devTracker/fireAndForget';
import { ExperimentsClient } from '../experiments/ExperimentsClient';
import { AnalyticsArea, AnalyticsCategory, type AnalyticsObject } from '../experiments/taxonomy';
import { getHeapMetadata, getStatsigMetadata, type TrackEventBaseVars } from './getAnalyticsMetadata';
import type { HEAP_EVENTS } from './heapEvents';
import { trackEvent } from './trackEvent';

type HeapEvent = (typeof HEAP_EVENTS)[keyof typeof HEAP_EVENTS];

/** Tells the analytics service what has happened to an event that the app shows. */
export function trackEventAction(action: HeapEvent, vars: TrackEventBaseVars, category?: string) {
  fireAndForget(action, () => trackEvent({ action, category, params: getHeapMetadata(vars) }));
}

/** Tells the experiment service: a click is the press, a success what came of it. */
export function logEventAction(
  action: 'View' | 'Click' | 'Success',
  object: AnalyticsObject,
  vars: TrackEventBaseVars,
) {
  fireAndForget(object, () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      action,
      object,
      getStatsigMetadata(vars),
    ),
  );
}
