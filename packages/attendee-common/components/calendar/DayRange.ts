/** Days as "2026-05-10". A range with a start and no end is still being chosen. */
export interface DayRange {
  start?: string;
  end?: string;
}

/** The first press starts a range and the second completes it, in either order; the same day twice is one day. */
export function rangeAfterPress({ start, end }: DayRange, day: string): DayRange {
  if (!start || end) return { start: day };
  return day < start ? { start: day, end: start } : { start, end: day };
}
