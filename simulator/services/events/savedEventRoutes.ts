import { type Routes, signedIn } from '../backend/routes';
import { refusal } from '../backend/ServiceError';
import { destinationEvent } from './destinationEvent';
import { listedEvents } from './listedEvents';

const PAGE_SIZE = 20;

/** The events that the user has bookmarked through the host. */
export const savedEventRoutes: Routes = {
  'GET /destination/saved': ({ user, account, data }) => {
    signedIn(user);
    const first = data.continuation ? Number(/^from-(\d+)$/.exec(String(data.continuation))?.[1]) : 0;
    if (Number.isNaN(first)) return refusal('This continuation is not known.');

    const saved = account.bookmarks.flatMap(id => listedEvents.find(event => event.id === id) ?? []);
    const next = first + PAGE_SIZE;
    const expand = [data['expand.destination_event'], data.expand];
    return {
      events: saved
        .slice(first, next)
        .map(event => ({ ...destinationEvent(event, expand), quorvia_event_id: event.id })),
      pagination: {
        object_count: saved.length,
        continuation: next < saved.length ? `from-${next}` : undefined,
      },
    };
  },
};
