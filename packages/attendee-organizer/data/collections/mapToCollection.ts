/*
 * Turns the platform's record of a collection, with its snake_case names, into a `CollectionInfo`.
 * Only the record itself and its id are required; the other fields may end up undefined.
 */
import { asNumber, asRecord, asText, asTextOrDigits, required } from 'attendee-common';
import type { CollectionInfo } from './CollectionInfo';

/** The platform's record of a collection. Throws if it has no id. */
export function mapToCollection(response: unknown): CollectionInfo {
  const collection = required(asRecord(response), 'collection');
  // The counts and the image may be missing from the record. Their fields are then undefined, but
  // `eventCount` and `image` themselves are still objects, so that the card can read `image.url`
  // without a check.
  const count = asRecord(collection.event_count);
  const image = asRecord(collection.image);
  return {
    id: required(asTextOrDigits(collection.id), 'id'),
    name: asText(collection.name),
    status: asText(collection.status),
    slug: asText(collection.slug),
    absoluteUrl: asText(collection.absolute_url),
    relativeUrl: asText(collection.relative_url),
    eventCount: {
      currentFuturePublished: asNumber(count?.current_future_published),
      draft: asNumber(count?.draft),
      pastPublished: asNumber(count?.past_published),
    },
    organizationId: asTextOrDigits(collection.organization_id),
    organizerId: asTextOrDigits(collection.organizer_id),
    summary: asText(collection.summary),
    orderBy: asText(collection.order_by),
    image: { id: asTextOrDigits(image?.id), url: asText(image?.url) },
  };
}
