/*
 * Requests an organizer's collections and turns each response into a `CollectionsPage`. The list
 * takes single pages from `fetchOrganizerCollections`, while `findOrganizerCollection` walks
 * through them with the same function to look for one id. Each page carries the continuation with
 * which the next one is requested.
 */
import {
  asBoolean,
  asRecord,
  asText,
  fetchPages,
  pathSegment,
  platformApi,
  readEach,
  readFurther,
} from 'attendee-common';
import { FETCH_ORGANIZER_COLLECTIONS, traceRequest } from '../../telemetry/traces';
import type { CollectionInfo } from './CollectionInfo';
import { mapToCollection } from './mapToCollection';

export interface CollectionsPage {
  collections: CollectionInfo[];
  hasMore: boolean;
  continuation?: string;
}

interface CollectionsRequest {
  organizerId: string;
  continuation?: string;
}

export const fetchOrganizerCollections = ({
  organizerId,
  continuation,
}: CollectionsRequest): Promise<CollectionsPage> =>
  traceRequest(FETCH_ORGANIZER_COLLECTIONS, {
    // The first page fails if none of its records can be read. A further page then counts as empty
    // instead, so that its continuation still leads to the page behind it.
    request: async () =>
      toPage(
        await platformApi.get(`/organizers/${pathSegment(organizerId)}/collections/`, {
          expand: 'image,event_count',
          continuation,
        }),
        continuation ? readFurther : readEach,
      ),
    failure: 'Failed to fetch organizer collections',
  });

/** Reads page after page until the collection is there. Null if the organizer has no such collection. */
export async function findOrganizerCollection(organizerId: string, collectionId: string | undefined) {
  // Set from within the callback, as `fetchPages` knows pages but not what is looked for in them.
  let found: CollectionInfo | undefined;
  await fetchPages(
    async continuation => {
      const page = await fetchOrganizerCollections({ organizerId, continuation });
      found = page.collections.find(({ id }) => id === collectionId);
      // A hit is reported as the last page, which ends the walk early. It also keeps `found` from
      // being overwritten by the search through a later page.
      return { pagination: { has_more_items: page.hasMore && !found, continuation: page.continuation } };
    },
    { requireHasMore: true },
  );
  return found ?? null;
}

/**
 * A response without pagination counts as the last page, with no continuation.
 */
function toPage(response: unknown, readList: typeof readEach): CollectionsPage {
  const page = asRecord(response);
  const pagination = asRecord(page?.pagination);
  return {
    collections: readList(page?.collections, 'collections', mapToCollection),
    hasMore: asBoolean(pagination?.has_more_items) ?? false,
    continuation: asText(pagination?.continuation) || undefined,
  };
}
