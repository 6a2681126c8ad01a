/*
 * Asks the platform for organizers that match the chosen interests and groups them by category
 * tag. The tags are split over several requests that run at the same time, and the answers are
 * then merged into one map in which no organizer occurs twice. Damaged entries are dropped one by
 * one, whereas a failed request fails the whole call.
 */
import { asList, asRecord, asText, asTextOrDigits, Logger, platformApi } from 'attendee-common';
import { type Interest, tagOf } from './Interest';

export interface SuggestedOrganizerEntry {
  organizer: {
    id: string;
    name: string;
    image?: { url: string };
    num_followers?: string;
  };
}

/** By category tag, in the order in which the platform first names the tags. */
export type FetchSuggestedOrganizersResponse = ReadonlyMap<string, readonly SuggestedOrganizerEntry[]>;

interface SuggestionsRequest {
  placeId: string;
  selectedInterests: readonly Interest[];
  /**
   * Sent along with each of the requests, whichever tags it carries.
   */
  excludedOrganizersIDs?: readonly string[];
}

/** Organizers near a place for the given interests. Each stands under one tag only. */
export async function fetchSuggestedOrganizers({
  placeId,
  selectedInterests,
  excludedOrganizersIDs = [],
}: SuggestionsRequest): Promise<FetchSuggestedOrganizersResponse> {
  try {
    // The answers keep the order of the requests, not that of their arrival, so the same answers
    // give the same grouping each time.
    const responses = await Promise.all(
      chunkTags(selectedInterests.map(tagOf)).map(tags =>
        platformApi.post(
          URL,
          { place_id: placeId, tags, excluded_org_ids: excludedOrganizersIDs, exclude_sample_events: true },
          { isRead: true, hasFallback: true },
        ),
      ),
    );
    return mapToFetchSuggestedOrganizersResponse(responses);
  } catch (error) {
    Logger.log('Error fetching suggested organizers:', error);
    throw error;
  }
}

const URL =
  'destination/organizers/suggestions/?expand.destination_profile=image&expand.destination_event=image';

/** The service takes no more in one request. */
const MOST_TAGS = 5;

/**
 * Six tags give two chunks, the slices 0 to 5 and 5 to 10, with five tags and one. No tags give no
 * chunk, so no request is made and the resulting map is empty.
 */
const chunkTags = (tags: string[]) =>
  Array.from({ length: Math.ceil(tags.length / MOST_TAGS) }, (_, index) =>
    tags.slice(index * MOST_TAGS, (index + 1) * MOST_TAGS),
  );

/** An organizer stays where it first occurs. A tag whose organizers all stand elsewhere keeps its empty list. */
function mapToFetchSuggestedOrganizersResponse(
  responses: readonly unknown[],
): FetchSuggestedOrganizersResponse {
  const entriesByTag = new Map<string, SuggestedOrganizerEntry[]>();
  const seen = new Set<string>();
  for (const [tag, list] of responses.flatMap(response => Object.entries(asRecord(response) ?? {}))) {
    // A tag that comes back in a second answer goes on filling its first list, and setting it
    // again doesn't change its position in the map.
    const entries = entriesByTag.get(tag) ?? [];
    entriesByTag.set(tag, entries);
    for (const entry of asList(list, readEntry) ?? []) {
      if (seen.has(entry.organizer.id)) continue;
      seen.add(entry.organizer.id);
      entries.push(entry);
    }
  }
  return entriesByTag;
}

function readEntry(value: unknown): SuggestedOrganizerEntry | undefined {
  const organizer = asRecord<SuggestedOrganizerEntry['organizer']>(
    asRecord<SuggestedOrganizerEntry>(value)?.organizer,
  );
  // Ids become text here, because the set of seen ids would take 1 and '1' for two organizers.
  const id = asTextOrDigits(organizer?.id);
  const name = asText(organizer?.name);
  if (!id || !name) {
    Logger.log('Left out of the suggested organizers:', id);
    return undefined;
  }
  const url = asText(asRecord<{ url: string }>(organizer?.image)?.url);
  return {
    organizer: {
      id,
      name,
      ...(url && { image: { url } }),
      num_followers: asTextOrDigits(organizer?.num_followers),
    },
  };
}
