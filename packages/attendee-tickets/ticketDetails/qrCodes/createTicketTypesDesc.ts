import type { ClientAttendee } from '../../data/orders/ClientOrder';

/** The ticket's class, and its seat where it has one. */
export function createTicketTypesDesc(attendee: ClientAttendee | undefined): string | undefined {
  if (!attendee) return undefined;
  const { ticketClassName, assignedUnit } = attendee;
  return [ticketClassName, assignedUnit?.description].filter(Boolean).join(' - ');
}
