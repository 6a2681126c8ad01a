import { readDate } from 'attendee-common';

/** In milliseconds since 1970. */
export function parseDate(text: string | null | undefined): number | undefined {
  // The platform's usual form needs no more than this, and a long list on an old phone feels the difference.
  const instant = Date.parse(text ?? '');
  return Number.isNaN(instant) ? readDate(text)?.getTime() : instant;
}
