/*
 * Answers requests for a user's bookmarked events, a page at a time, and for one event by its id.
 * Both look the event up in the full listings, past ones included, and build the answer the same
 * way.
 */
import { type Routes, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { takePage } from '../backend/takePage';
import { destinationEvent, lowestPrice } from './destinationEvent';
import { timesOf } from './eventRecord';
import { type ListedEvent, listedEvents } from './listedEvents';

const PAGE_SIZE = 20;

export const savedEventRoutes: Routes = {
  /** The events that the user has bookmarked through the host. */
  'GET /destination/saved': ({ user, account, data }) => {
    signedIn(user);
    // Keeps the order of the bookmarks. An id that matches no listing yields an empty array, which
    // flatMap drops.
    const saved = account.bookmarks.flatMap(id => listedEvents.find(event => event.id === id) ?? []);
    const { page, pagination } = takePage(saved, data.continuation, PAGE_SIZE);
    return { events: page.map(event => expandedEvent(event, data)), pagination };
  },

  'GET /destination/events/:id': ({ params, data }) => {
    const event = listedEvents.find(({ id }) => id === params.id);
    if (!event) throw new ServiceError(404, 'This event does not exist.');
    return expandedEvent(event, data);
  },
};

/** With the platform's own record of the event, which these two requests can ask for. */
function expandedEvent(event: ListedEvent, data: Record<string, unknown>) {
  // Merges both parameters into one list of names. A missing one leaves an empty name that matches
  // nothing, so a request without either gets no expansions, not the default of all.
  const expand = String([data['expand.destination_event'], data.expand]).split(',');
  return {
    ...destinationEvent(event, expand),
    quorvia_event_id: event.id,
    quorvia_event: expand.includes('quorvia_event')
      ? { id: event.id, start: timesOf(event).start, is_free: lowestPrice(event) === 0 }
      : undefined,
  };
}
