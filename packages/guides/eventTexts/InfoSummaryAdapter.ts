import { formatEventDateTime, type ScreenText } from 'attendee-common';
import type { GuideEvent } from '../data/model/Guide';

/** The date, then the place; either is left out when it is missing or invalid. */
export function InfoSummaryAdapter(
  t: ScreenText,
  dateUtc?: string,
  timeZone?: string,
  location?: GuideEvent['location'],
): string[] {
  const date =
    dateUtc && timeZone
      ? formatEventDateTime(dateUtc, timeZone, { isOnline: location?.isOnline })
      : t('See event for time', { _comment: 'The user should open the event to see its start time' });
  return [date ?? '', placeName(location)].filter(Boolean);
}

export const placeName = (location?: GuideEvent['location']) =>
  location?.name || location?.localizedAddress || '';
