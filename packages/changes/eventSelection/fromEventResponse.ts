import type { OrderItemViewProps } from '../choices/OrderItemView';
import type { TransferrableEvent } from '../data/transfers/transferRecords';
import { fromEventStartDate } from '../formatting/dateTexts';

/** The events that still have room. One that has slipped onto a second page is listed once. */
export function fromEventResponse(events: TransferrableEvent[]): OrderItemViewProps[] {
  const rows = events.filter(hasRoom).map(fromEventDto);
  return [...new Map(rows.map(row => [row.id, row])).values()];
}

export const hasRoom = (event: TransferrableEvent) => event.remaining_capacity > 0;

export const fromEventDto = (event: TransferrableEvent): OrderItemViewProps => ({
  id: String(event.event_id),
  icon: 'none',
  designation: event.event_name,
  cost: fromEventStartDate(event.start_date),
});
