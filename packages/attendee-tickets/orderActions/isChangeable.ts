import type { ClientOrder } from '../data/orders/ClientOrder';
import { eventEnd } from '../data/orders/eventEnd';
import { parseDate } from '../data/orders/parseDate';
import { attendeesNotRefunded } from './attendeesNotRefunded';

/** Not when it was free or is over, nor when all that there is are donations and reserved seats. */
export function isChangeable({ costs, event, attendees }: ClientOrder): boolean {
  if (costs.gross.value === 0) return false;
  if (Date.now() > (parseDate(eventEnd(event)?.utc) ?? Number.POSITIVE_INFINITY)) return false;
  return attendeesNotRefunded(attendees).some(
    ({ ticketClassName, assignedUnit }) =>
      !assignedUnit && !ticketClassName.toLowerCase().includes('donation'),
  );
}
