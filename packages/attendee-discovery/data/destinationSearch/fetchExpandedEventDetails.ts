/*
 * Loads the expanded details of events by their ids. The ids are cut into batches, and
 * getExpandedEventDetails makes one request for each and reads the answer. Records that can't be
 * read are left out, so the result may be shorter than the list of ids and must be matched by id,
 * not by position.
 */
import { asList, asRecord, asTextOrDigits, Logger, platformApi } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { expandDestinationEvent } from './expansions';

/** A search result may know the event by either `id` or `eid`. */
export type ExpandedEvent = DestinationEvent & { id?: string };

const PATH = 'destination/events/';
/**
 * Also sent as the page size, so that one page has room for a whole batch. Don't pass more ids
 * than this to getExpandedEventDetails.
 */
const BATCH_SIZE = 20;

/** The details of all events, in batches that run one after the other. One failed batch fails the whole. */
export async function fetchExpandedEventDetails(eventIds: readonly string[]): Promise<ExpandedEvent[]> {
  if (eventIds.length === 0) return [];
  const expanded: ExpandedEvent[] = [];
  try {
    for (let start = 0; start < eventIds.length; start += BATCH_SIZE) {
      // The slice may end past the list: with 45 ids the batch that starts at 40 holds the last 5.
      const batch = eventIds.slice(start, start + BATCH_SIZE);
      Logger.log(`Fetching expanded details for batch ${start / BATCH_SIZE + 1}:`, batch);
      expanded.push(...(await getExpandedEventDetails(batch)).events);
    }
  } catch (error) {
    Logger.log('Error fetching expanded event details:', error);
    throw error;
  }
  Logger.log(`Total expanded events fetched: ${expanded.length} for ${eventIds.length} requested`);
  return expanded;
}

export async function getExpandedEventDetails(
  eventIds: readonly string[],
): Promise<{ events: ExpandedEvent[] }> {
  if (eventIds.length === 0) return { events: [] };
  try {
    const response = await platformApi.get(PATH, {
      event_ids: eventIds.join(','),
      page_size: String(BATCH_SIZE),
      expand: expandDestinationEvent.join(','),
    });
    return { events: asList(asRecord(response)?.events, readExpandedEvent) ?? [] };
  } catch (error) {
    // Reported here with the ids of the failing batch; fetchExpandedEventDetails adds only a
    // Logger line.
    logAction(getErrorLogAction(LogActions.SEARCH), { error, url: PATH, eventIds });
    throw error;
  }
}

function readExpandedEvent(value: unknown): ExpandedEvent | undefined {
  const event = readDestinationEvent(value);
  const id = asTextOrDigits(asRecord(value)?.id);
  // `{ id: 1, image }` becomes id '1' with `image` as its `image_large`. An unreadable event stays
  // undefined instead of becoming an object with only an id.
  return event && { ...event, id, image_large: event.image_large ?? event.image };
}
