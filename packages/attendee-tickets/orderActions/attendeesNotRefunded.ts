import type { ClientAttendee } from '../data/orders/ClientOrder';

/** Those whose tickets still count. Where the platform doesn't say so, the ticket isn't shown. */
export const attendeesNotRefunded = (attendees: readonly ClientAttendee[]): ClientAttendee[] =>
  attendees.filter(({ refunded }) => refunded === false);
