import { Logger, statusOf } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';
import { type DayGroups, groupEventsByDate } from './groupEventsByDate';
import { fetchEvent, fetchSavedEvents } from './savedEventRequests';

interface AllSavedEvents {
  groupedEvents: DayGroups;
  eventData: DestinationEvent[];
  /** Whether the request of an event failed. */
  isIncomplete: boolean;
}

/**
 * The bookmarked events that still exist. Those that the platform's list lacks are fetched one by one.
 * @param earlier the events of the last load, for one whose request fails now.
 */
export async function getAllSavedEvents(
  bookmarks: readonly string[],
  earlier: readonly DestinationEvent[],
): Promise<AllSavedEvents> {
  // An event can come twice when the list changes between two pages.
  const listed = new Map((await fetchSavedEvents()).map(event => [event.quorvia_event_id, event]));
  const bookmarked = new Set<string | undefined>(bookmarks);
  const found = [...listed.values()].filter(event => bookmarked.has(event.quorvia_event_id));
  const missingIds = [...new Set(bookmarks)].filter(id => !listed.has(id));
  const missing = await getMissingEvents(missingIds, found.length > 0, earlier);
  const eventData = [...found, ...missing.events];
  return { groupedEvents: groupEventsByDate(eventData), eventData, isIncomplete: missing.isIncomplete };
}

/** @param canSkip whether an event that can't be fetched may be left out, because there are others to show. */
async function getMissingEvents(
  eventIds: readonly string[],
  canSkip: boolean,
  earlier: readonly DestinationEvent[],
) {
  const events: DestinationEvent[] = [];
  let isIncomplete = false;
  for (const eventId of eventIds) {
    try {
      events.push(await fetchEvent(eventId, { hasFallback: canSkip }));
    } catch (error) {
      const isDeleted = statusOf(error) === 404;
      if (isDeleted) continue;
      if (!canSkip) throw error;
      isIncomplete = true;
      events.push(...earlier.filter(event => event.quorvia_event_id === eventId));
      Logger.log(
        'An error occurred while fetching an event. We will ignore the error since we already have some events to show. Error: ',
        error,
      );
    }
  }
  return { events, isIncomplete };
}
