/*
 * Builds the record of an event that goes inside an order, and holds the helpers that other event
 * code shares for times, links and refund policies. The time zone is the common thread: one
 * function picks it, and the start, the end and the count of days left all rest on that choice.
 * Policies are made from one base, so their fields stay complete.
 */
import { settings } from 'attendee-common/settings';
import { getISODay } from 'date-fns';
import { organizerRecord } from '../organizers/organizerRecord';
import { daysPassed } from './calendar';
import type { FakeEvent } from './eventCatalogue';
import { type DateRecord, eventTimes } from './eventTimes';
import type { FakeVenue } from './venues';

/** An event as the platform API gives it inside an order. */
export interface EventRecord {
  id: string;
  name: { text: string };
  summary: string;
  url: string;
  /** "live" becomes "started" and "ended" in the responses, by the time. */
  status: string;
  start: DateRecord;
  end: DateRecord;
  hide_start_date: boolean;
  hide_end_date: boolean;
  online_event: boolean;
  organizer_id: string;
  organizer?: ReturnType<typeof organizerRecord>;
  logo?: { id: string; url: string } | null;
  /**
   * The zone is dropped here, as the start and end records carry it as their timezone.
   */
  venue?: Omit<FakeVenue, 'zone'> | null;
  refund_policy?: RefundPolicyRecord;
  has_digital_content?: { has_digital_content: boolean; digital_content_url: string | null };
  music_properties?: {
    age_restriction: string | null;
    presented_by: string | null;
    door_time: string | null;
    resource_uri: string | null;
  };
}

interface RefundPolicyRecord {
  refund_policy: string;
  refund_policy_description: string | null;
  /**
   * A number written as text, like "7".
   */
  validity_days: string | null;
  refund_methods: string[];
  is_refund_request_allowed: boolean;
  is_attendee_automated_refund_allowed: boolean;
  default_refund_retention_policy_strategy: string | null;
  credit_expiration_period: string | null;
  refund_retention_policy: string | null;
}

/**
 * A null venue also sets `online_event`, so the two fields cannot disagree. The organizer is sent
 * both as an id and in full, and an event without a picture has a null logo.
 */
export function eventRecord(event: FakeEvent): EventRecord {
  return {
    id: event.id,
    name: { text: event.title },
    summary: event.summary,
    url: eventUrl(event),
    status: 'live',
    ...timesOf(event),
    hide_start_date: false,
    hide_end_date: false,
    online_event: !event.venue,
    organizer_id: event.organizer.id,
    organizer: organizerRecord(event.organizer),
    logo: event.picture ? { id: `logo-${event.id}`, url: event.picture.wide } : null,
    venue: event.venue && venueRecord(event.venue),
    refund_policy: refundsUntil('7'),
    has_digital_content: { has_digital_content: false, digital_content_url: null },
  };
}

/**
 * Day, hour and length come from the event itself; the zone is added because an event holds it
 * only through its venue.
 */
export const timesOf = (event: FakeEvent) => eventTimes({ ...event, zone: zoneOf(event) });

/** From 1 for Monday to 7 for Sunday. */
export const weekdayOf = (event: FakeEvent) => getISODay(timesOf(event).start.local);

/** Negative once the event's day is over. */
export const daysUntil = (event: FakeEvent) => event.day - daysPassed(zoneOf(event));

/**
 * Online events have no place, so their day and hour are read on New York's clock.
 */
export const zoneOf = ({ venue }: FakeEvent) => venue?.zone ?? 'America/New_York';

/**
 * The id comes last, after the readable part, as in "/e/poetry-at-noon-tickets-981000000108".
 */
export const eventUrl = ({ id, title }: Pick<FakeEvent, 'id' | 'title'>) =>
  `${settings.webHosts.prod}/e/${slugOf(title)}-tickets-${id}`;

/**
 * Anything but a to z and digits separates words, accented letters included: "Café des Langues"
 * becomes "caf-des-langues". A title without a single such character gives undefined, not an empty
 * text.
 */
export const slugOf = (title: string) =>
  title
    .toLowerCase()
    .match(/[a-z0-9]+/g)
    ?.join('-');

/** Refunds up to so many days before the event. */
export const refundsUntil = (days: string): RefundPolicyRecord => ({
  refund_policy: 'flexible',
  refund_policy_description: null,
  validity_days: days,
  refund_methods: ['original_payment'],
  is_refund_request_allowed: true,
  is_attendee_automated_refund_allowed: false,
  default_refund_retention_policy_strategy: null,
  credit_expiration_period: null,
  refund_retention_policy: null,
});

/**
 * The spread must come first, or the flexible policy's values would replace the two set here.
 */
export const noRefunds: RefundPolicyRecord = {
  ...refundsUntil('0'),
  refund_policy: 'no_refunds',
  is_refund_request_allowed: false,
};

/**
 * Takes the zone off and passes on the rest, leaving the shared venue object unchanged.
 */
const venueRecord = ({ zone, ...venue }: FakeVenue) => venue;
