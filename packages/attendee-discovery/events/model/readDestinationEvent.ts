/*
 * Checks untyped response data field by field and builds the typed events that the mapping code
 * relies on. Small readers for images, venues, prices and widgets are combined into `readFields`,
 * which covers everything but the id. The id is read first, because a record without one is logged
 * and skipped. A bad field costs that field and not the whole event. The readers are constants
 * built from one another, so the inner ones must be declared before those that use them.
 */
import {
  asBoolean,
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  type FocalPoint,
  Logger,
  listOf,
  recordOf,
  VideoStatus,
} from 'attendee-common';
import type { DestinationEvent, EventImage, EventVenue } from './DestinationEvent';

/** The usable events of a response's list. Undefined if the value is not a list. */
export const readDestinationEvents = (value: unknown) => asList(value, readDestinationEvent);

/** Leaves out absent and mistyped fields, so details can be merged into an event by spreading. */
export function readDestinationEvent(value: unknown): DestinationEvent | undefined {
  const record = asRecord(value);
  // `||` lets an empty `eid` fall through to `id` as well. Numeric ids become text, so 12 is read
  // as '12'.
  const eid = asTextOrDigits(record?.eid) || asTextOrDigits(record?.id);
  if (eid) return { ...readFields(record), eid };
  Logger.log('Logger', 'Skipped an event without an id');
  return undefined;
}

/** Image ratios and positions sometimes arrive as decimal text. */
const asDecimal = (value: unknown) => asNumber(typeof value === 'string' ? Number.parseFloat(value) : value);

function readFocalPoint(value: unknown): FocalPoint | undefined {
  const point = asRecord<FocalPoint>(value);
  // Zero is a valid position, so the test below compares with undefined and not for truth. A point
  // with one usable coordinate is dropped whole.
  const x = asDecimal(point?.x);
  const y = asDecimal(point?.y);
  return x === undefined || y === undefined ? undefined : { x, y };
}

const readImage = recordOf<EventImage>({
  url: asText,
  aspect_ratio: asDecimal,
  focal_point: readFocalPoint,
  original: recordOf({ url: asText, width: asDecimal, height: asDecimal }),
});

/**
 * Latitude and longitude may arrive as text or numbers and are kept as text. The distance code
 * parses them when it measures.
 */
export const readVenue = recordOf<EventVenue>({
  name: asText,
  address: recordOf({
    city: asText,
    region: asText,
    country: asText,
    latitude: asTextOrDigits,
    longitude: asTextOrDigits,
  }),
});

/**
 * Values sent as text are parsed, so '2500' and 2500 read alike.
 */
const readPrice = recordOf({ currency: asText, value: asDecimal });
const readSlide = recordOf({ image: recordOf({ url: asText }) });
const readWidget = recordOf({ data: recordOf({ slides: listOf(readSlide) }) });

/**
 * Fields not listed here don't reach the app, so a new one needs both its type and a reader.
 * `engagement_metadata` and `distance` are excluded because the app adds them to events later and
 * doesn't take them from the response.
 */
const readFields = recordOf<Omit<DestinationEvent, 'eid' | 'engagement_metadata' | 'distance'>>({
  name: asText,
  summary: asText,
  url: asText,
  parent_url: asText,
  series_id: asTextOrDigits,
  num_children: asNumber,
  start_date: asText,
  start_time: asText,
  timezone: asText,
  is_online_event: asBoolean,
  image_large: readImage,
  image: readImage,
  images: listOf(url => asText(url) || undefined),
  video: recordOf({
    url: asText,
    thumbnail: asText,
    // Looking the status up among the known values gives it the right type without a cast. An
    // unknown status becomes undefined.
    status: status => Object.values(VideoStatus).find(known => known === status),
  }),
  widgets: listOf(readWidget),
  primary_venue: readVenue,
  locations: listOf(recordOf({ type: asText, name: asText })),
  primary_organizer: recordOf({ name: asText, num_followers: asNumber }),
  ticket_availability: recordOf({
    is_free: asBoolean,
    is_sold_out: asBoolean,
    has_available_tickets: asBoolean,
    minimum_ticket_price: readPrice,
    maximum_ticket_price: readPrice,
  }),
  event_sales_status: recordOf({
    sales_status: asText,
    message_code: asText,
    end_sales_date: recordOf({ utc: asText }),
  }),
  urgency_signals: recordOf({ categories: listOf(asText), messages: listOf(asText) }),
  promoted_listing_metadata: recordOf({
    ad_id: asTextOrDigits,
    placement_id: asTextOrDigits,
    is_promoted_event: asBoolean,
    index_in_results: asNumber,
  }),
  tickets_by: asText,
  tickets_url: asText,
  event_bucket_source: asText,
});
