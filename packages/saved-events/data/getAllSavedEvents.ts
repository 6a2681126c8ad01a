import { Logger } from 'attendee-common';
import type { DestinationEvent } from './DestinationEvent';
import { type DayGroups, groupEventsByDate } from './groupEventsByDate';
import { fetchEvent, fetchSavedEvents } from './savedEventRequests';

interface AllSavedEvents {
  groupedEvents: DayGroups;
  eventData: DestinationEvent[];
}

/** The bookmarked events. Those that the platform's list lacks are fetched one by one. */
export async function getAllSavedEvents(bookmarks: readonly string[]): Promise<AllSavedEvents> {
  // An event can come twice when the list changes between two pages.
  const listed = new Map((await fetchSavedEvents()).map(event => [event.quorvia_event_id, event]));
  const bookmarked = new Set<string | undefined>(bookmarks);
  const found = [...listed.values()].filter(event => bookmarked.has(event.quorvia_event_id));
  const missingIds = [...new Set(bookmarks)].filter(id => !listed.has(id));
  const eventData = [...found, ...(await getMissingEvents(missingIds, found.length > 0))];
  return { groupedEvents: groupEventsByDate(eventData), eventData };
}

/** @param canSkip whether an event that can't be fetched may be left out, because there are others to show. */
async function getMissingEvents(eventIds: readonly string[], canSkip: boolean): Promise<DestinationEvent[]> {
  const events: DestinationEvent[] = [];
  for (const eventId of eventIds) {
    try {
      events.push(await fetchEvent(eventId));
    } catch (error) {
      if (!canSkip) throw error;
      Logger.log(
        'An error occurred while fetching an event. We will ignore the error since we already have some events to show. Error: ',
        error,
      );
    }
  }
  return events;
}
