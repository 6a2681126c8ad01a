/*
 * Tells when check-in opens and closes for a ticket class, reckoned from the start of its event.
 */
import { addHours } from 'date-fns';
import type { Routes } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { eventCatalogue, type FakeEvent } from '../events/eventCatalogue';
import { timesOf } from '../events/eventRecord';
import { utcText } from '../events/eventTimes';

export const checkInRoutes: Routes = {
  'GET /ticket-management-webapp/api/events/:event/ticket-classes/:id/advanced-settings': ({ params }) => {
    // The class id alone decides, whatever event the path names, so ids must be unique across the
    // catalogue.
    for (const event of Object.values<FakeEvent>(eventCatalogue)) {
      const ticketClass = event.ticketClasses.find(({ id }) => id === params.id);
      if (ticketClass) return checkInTimes(event, ticketClass.checkIn);
    }
    throw new ServiceError(404, 'There is no such ticket class');
  },
};

function checkInTimes(event: FakeEvent, window: { from: number; to: number } | undefined) {
  // A class without a window is answered with empty texts, not with an error.
  if (!window) return { checkin_start: '', checkin_end: '' };
  const start = new Date(timesOf(event).start.utc);
  // Hours count from the start, so -2 means two hours before it.
  return {
    checkin_start: utcText(addHours(start, window.from)),
    checkin_end: utcText(addHours(start, window.to)),
  };
}
