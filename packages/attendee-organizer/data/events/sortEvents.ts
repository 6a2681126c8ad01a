import type { OrganizerEventItem } from './OrganizerEventItem';

export type EventOrder = 'date_asc' | 'date_desc';

/** By start. Events without one come last, where they can't upset the order of the others. */
export function sortEvents(events: OrganizerEventItem[], sortBy: EventOrder | undefined) {
  if (!sortBy) return events;
  const direction = sortBy === 'date_asc' ? 1 : -1;
  const position = ({ startMs }: OrganizerEventItem) =>
    startMs === undefined ? Number.POSITIVE_INFINITY : direction * startMs;
  // Two infinities differ by NaN.
  return [...events].sort((a, b) => position(a) - position(b) || 0);
}
