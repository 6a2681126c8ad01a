/*
 * Returns a function that opens an organizer's page, keeping only the id's digits, so "o-123"
 * links to 123.
 */
import { useMixedLinkTo } from 'attendee-common';

export function useOrganizerProfileLink() {
  const linkTo = useMixedLinkTo();
  return (organizerId: string) => linkTo(`/organizer?id=${organizerId.replace(/\D/g, '')}`);
}
