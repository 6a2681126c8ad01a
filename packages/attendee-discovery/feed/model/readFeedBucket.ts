/*
 * Turns an untyped feed response into typed buckets. Each entry is read on its own: one without a
 * usable key is logged and skipped, while an unknown type or source costs only that field and an
 * unknown display style falls back to a default. Collections and mood events are passed on without
 * a look at their contents.
 */
import { asList, asRecord, asText, asTextOrDigits, Logger } from 'attendee-common';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import { BucketSource } from './BucketSource';
import { BucketType } from './BucketType';
import type { FeedBucket } from './FeedBucket';
import { FeedSectionDisplayStyle } from './FeedSectionDisplayStyle';

/** The usable buckets of a response. Undefined if it has no list of them. */
export const readFeedBuckets = (response: unknown) =>
  asList(asRecord(response)?.buckets, bucket => readFeedBucket(bucket));

/**
 * `readEvent` lets a caller read the events in another way. `readFeedBuckets` passes on nothing
 * but the bucket, so that no further argument from `asList` can land here.
 */
export function readFeedBucket(value: unknown, readEvent = readDestinationEvent): FeedBucket | undefined {
  const bucket = asRecord<FeedBucket>(value);
  const key = asTextOrDigits(bucket?.key);
  if (!bucket || !key) {
    Logger.log('Logger', 'Skipped a bucket without a key');
    return undefined;
  }
  return {
    key,
    name: asText(bucket.name),
    subtitle: asText(bucket.subtitle),
    description: asText(bucket.description),
    type: oneOf(BucketType, bucket.type),
    display_style: readDisplayStyle(bucket.display_style),
    bucket_source: oneOf(BucketSource, bucket.bucket_source),
    events: asList(bucket.events, readEvent),
    collections: asList(bucket.collections, item => item),
    mood_events: asList(bucket.mood_events, item => item),
  };
}

/** An unknown style renders large cards, but unlike a large-card list it may follow another one. */
export const readDisplayStyle = (value: unknown) =>
  asText(value)
    ? (oneOf(FeedSectionDisplayStyle, value) ?? FeedSectionDisplayStyle.SingleEventSection)
    : undefined;

/**
 * Compares with ===, so upper and lower case must match too. An unknown value gives undefined, not
 * the raw value.
 */
const oneOf = <Value>(table: Record<string, Value>, value: unknown) =>
  Object.values(table).find(known => known === value);
