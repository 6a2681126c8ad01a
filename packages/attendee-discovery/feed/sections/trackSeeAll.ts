import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  ExperimentsClient,
  fireAndForget,
} from 'attendee-common';
import { SCRIPT_SIDE_MARKER, trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';

export function trackSeeAll(label: string) {
  trackEvent({ action: HEAP_EVENTS.HOME_SEE_ALL, category: HEAP_CATEGORIES.HOME_FEED, params: { label } });
}

/** A see-all that opens a screen of its own is also reported to the experiments service. */
export function trackSeeAllScreen(label: string) {
  trackSeeAll(label);
  fireAndForget('logSeeAll', () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.HOMEPAGE,
      AnalyticsArea.ALL,
      AnalyticsAction.VIEW,
      AnalyticsObject.EVENT_LIST,
      { ...SCRIPT_SIDE_MARKER, label },
    ),
  );
}
