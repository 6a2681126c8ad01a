import type { ClientAttendee } from '../data/orders/ClientOrder';

/** The attendees whose tickets are valid: not cancelled, and stated by the platform not to be refunded. */
export const attendeesNotRefunded = (attendees: readonly ClientAttendee[]): ClientAttendee[] =>
  attendees.filter(({ refunded, cancelled }) => refunded === false && !cancelled);
