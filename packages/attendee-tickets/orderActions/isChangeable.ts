import type { ClientOrder } from '../data/orders/ClientOrder';

/** Not when it was free or is over, nor when all that there is are donations and reserved seats. */
export function isChangeable({ costs, event, attendees }: ClientOrder): boolean {
  if (costs.gross.value === 0) return false;
  if (event.end?.utc && Date.now() > Date.parse(event.end.utc)) return false;
  return attendees.some(
    ({ ticketClassName, assignedUnit }) =>
      !assignedUnit && !ticketClassName.toLowerCase().includes('donation'),
  );
}
