import type { ClientEvent } from './ClientOrder';
import type { DateRecord } from './OrderResponse';
import { parseDate } from './parseDate';

/** An event without an end has the order's date in its place, which lies before the start. */
export function eventEnd({ start, end }: ClientEvent): DateRecord | undefined {
  const [begins, ends] = [parseDate(start.utc), parseDate(end.utc)];
  return ends === undefined || (begins !== undefined && ends < begins) ? undefined : end;
}
