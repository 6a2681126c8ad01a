/*
 * Requests the events of followed organizers and reads them from a loosely typed response.
 * `readEvents` drops the items that aren't events before the model reader sees them, and throws
 * inside the traced request, so that an unusable response is logged like a failed one.
 */
import { asRecord, asText, platformApi } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvents } from '../../events/model/readDestinationEvent';
import { feedTelemetry } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { expandDestinationEvent } from '../destinationSearch/expansions';

/**
 * Names both the endpoint and the key of the list in its response, so the two must change
 * together.
 */
const RECOMMENDATION = 'my_realtime_organizersfollowed_events_recommendation';
const PATH = `destination/users/me/recommendations/${RECOMMENDATION}/`;

/** More events of followed organizers than the feed's bucket holds. Rejects when the response has none. */
export function fetchEventsFromFollowedOrganizers(placeId?: string): Promise<DestinationEvent[]> {
  const body = {
    'expand.destination_event': expandDestinationEvent,
    ...(placeId && { place_id: placeId }),
    app_rebrand: true,
    expand_from_followed_organizers: true,
  };
  return feedTelemetry.traceRequest(
    {
      label: MetricTraceLabel.REACT_RECOMMENDATIONS_ORGANIZERS_YOU_FOLLOW,
      errorAction: getErrorLogAction(LogActions.ORGANIZERS_YOU_FOLLOW),
    },
    async () => readEvents(await platformApi.post(PATH, body, { isRead: true })),
    { error: error => ({ error, url: PATH, body }) },
  );
}

function readEvents(response: unknown): DestinationEvent[] {
  const items = asRecord(response)?.[RECOMMENDATION];
  // One event is enough: `[null, { eid: '1' }]` passes and yields the second item. An empty list
  // throws too.
  if (!Array.isArray(items) || !items.some(isEvent)) {
    throw new Error(
      `Expected events from ${PATH} but received no non-event objects. Possibly uninflated response.`,
    );
  }
  return readDestinationEvents(items.filter(isEvent)) ?? [];
}

/**
 * Either id will do, as long as `asText` accepts it.
 */
const isEvent = (item: unknown) =>
  (asText(asRecord(item)?.series_id) ?? asText(asRecord(item)?.eid)) !== undefined;
