/*
 * Looks an organizer up by its public id, compared as a string; an undefined id matches nothing
 * and ends in the 404.
 */
import { ServiceError } from '../backend/ServiceError';
import { type FakeOrganizer, organizers } from './organizers';

/** Answers 404 if there is none. */
export function findOrganizer(publicId: string | undefined): FakeOrganizer {
  const organizer = Object.values(organizers).find(({ id }) => id === publicId);
  if (!organizer) throw new ServiceError(404, 'There is no such organizer');
  return organizer;
}
