/*
 * Requests the buckets of one place and reads them from the response. `getCityBrowseBody` builds
 * the body, which the caller passes to `fetchCityBrowseEvents`; a response without readable
 * buckets counts as an error, logged with its path and body.
 */
import { phoneTimeZone, platformApi, type QVLocation, required, USER_CURRENT_LOCALE } from 'attendee-common';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { readFeedBuckets } from '../../feed/model/readFeedBucket';
import { feedTelemetry } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { expandDestinationEvent } from '../destinationSearch/expansions';

/** The service expects the slash after the query. */
const PATH = '/destination/city-browse/?app_rebrand=true/';

/** The buckets that a place shows to everybody. */
export const fetchCityBrowseEvents = (body: ReturnType<typeof getCityBrowseBody>): Promise<FeedBucket[]> =>
  feedTelemetry.traceRequest(
    { label: MetricTraceLabel.REACT_CITY_BROWSE, errorAction: getErrorLogAction(LogActions.CITY_BROWSE) },
    async () => required(readFeedBuckets(await platformApi.post(PATH, body, { isRead: true })), 'buckets'),
    { error: error => ({ error, url: PATH, body }) },
  );

/**
 * Without a `place_id` the body asks for online events only and has no `place_id` key at all. With
 * `place_id: '7'` it contains `online_events_only: false` and `place_id: '7'`.
 */
export const getCityBrowseBody = ({ place_id }: QVLocation, stableId: string) => ({
  client_timezone: phoneTimeZone(),
  'expand.destination_event': expandDestinationEvent,
  locale: USER_CURRENT_LOCALE,
  online_events_only: !place_id,
  show_collections_bucket: false,
  app_rebrand: true,
  ...(place_id && { place_id }),
  omit_event_description: true,
  stable_id: stableId,
});
