import { internalOrganizerId } from 'attendee-common';

/** The id by which the quality service knows the organizer. */
export function getOrganizerPrivateId(organizerId: string): number {
  const privateId = internalOrganizerId(organizerId);
  if (!Number.isInteger(privateId)) throw new Error('Invalid organizerId');
  return privateId;
}
