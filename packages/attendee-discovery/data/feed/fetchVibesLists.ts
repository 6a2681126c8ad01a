/*
 * Fetches curated event lists around a point and reads them into feed buckets. The response is
 * read in layers: the data array, then each list, then each event, which is renamed into the shape
 * that readDestinationEvent takes. All of it happens within fetchOptionalList, so a failure in the
 * request or the reading gives no lists at all, while a list without an id is merely skipped.
 */
import {
  asList,
  asRecord,
  asText,
  asTextOrDigits,
  createServiceClient,
  JSON_CONTENT_TYPE,
  Logger,
  required,
} from 'attendee-common';
import { settings } from 'attendee-common/settings';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import { BucketSource } from '../../feed/model/BucketSource';
import { BucketType } from '../../feed/model/BucketType';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { FeedSectionDisplayStyle } from '../../feed/model/FeedSectionDisplayStyle';
import { LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { fetchOptionalList } from './fetchOptionalList';
import { toCardImage } from './toCardImage';

const EVENTS_IN_FEED = 10;

const { qa, prod } = settings.webHosts;
/**
 * The dev environment uses the qa host.
 */
const vibesService = createServiceClient({ hosts: { dev: qa, qa, prod }, headers: JSON_CONTENT_TYPE });

/** The curated lists around a point. The platform reports unknown coordinates as 0. Never rejects. */
export async function fetchVibesLists(latitude?: number, longitude?: number): Promise<FeedBucket[]> {
  // One missing or zero coordinate is enough to stop here, before a trace starts or anything is
  // logged.
  if (!latitude || !longitude) return [];
  // The point travels as one JSON text in a single parameter, such as
  // {"latitude":40.7,"longitude":-74}.
  const params = { location: JSON.stringify({ latitude, longitude }) };
  return fetchOptionalList(
    {
      label: MetricTraceLabel.REACT_VIBES_LISTS,
      successAction: LogActions.VIBES_LISTS_IO_SUCCESS,
      errorAction: LogActions.VIBES_LISTS_IO_ERROR,
    },
    async () =>
      mapVibesListResponseToBuckets(
        await vibesService.get('/vibes-lists/mobile-bff/v2/vibes-lists', { params }),
      ),
  );
}

export const mapVibesListResponseToBuckets = (response: unknown): FeedBucket[] =>
  required(asList(asRecord(response)?.data, readVibeList), 'data');

function readVibeList(value: unknown): FeedBucket | undefined {
  const list = asRecord(value);
  const key = asTextOrDigits(list?.vibesListId);
  // The id becomes the bucket's key, so a list can't do without one; an empty id counts as missing
  // too.
  if (!list || !key) {
    Logger.log('Logger', 'Skipped a vibe list without an id');
    return undefined;
  }
  // A missing events array doesn't cost the list its place: it becomes a bucket with no events.
  const events = asList(list.events, readVibeEvent) ?? [];
  // Of 14 events, the bucket's events are the first 10, while eventsFullList keeps all 14.
  return {
    key,
    name: asText(list.vibesListName),
    subtitle: asText(list.vibesListSubtitle),
    description: asText(list.vibesListDescription),
    display_style: FeedSectionDisplayStyle.VibeListSection,
    type: BucketType.event,
    bucket_source: BucketSource.VibeList,
    events: events.slice(0, EVENTS_IN_FEED),
    eventsFullList: events,
  };
}

function readVibeEvent(value: unknown): DestinationEvent | undefined {
  const event = asRecord(value) ?? {};
  const image = asRecord(event.image_large);
  const tickets = asRecord(event.ticket_availability);
  const venue = asRecord(event.primary_venue);
  const address = asRecord(venue?.address);
  // Absent nested records stay undefined rather than turning into objects of undefined fields, so
  // a missing venue is passed on as missing.
  return readDestinationEvent({
    eid: event.quorvia_event_id,
    name: event.name,
    summary: event.summary,
    url: asRecord(event.quorvia_event)?.url,
    image_large: image && toCardImage(image.url),
    is_online_event: event.is_online_event,
    urgency_signals: event.urgency_signals,
    start_date: event.start_date,
    start_time: event.start_time,
    timezone: event.timezone,
    ticket_availability: tickets && {
      is_free: tickets.is_free,
      minimum_ticket_price: tickets.minimum_ticket_price,
      maximum_ticket_price: tickets.maximum_ticket_price,
    },
    primary_venue: venue && {
      name: venue.name,
      address: address && { city: address.city, country: address.country, region: address.region },
    },
    tickets_by: event.tickets_by ?? '',
    tickets_url: event.tickets_url ?? '',
  });
}
