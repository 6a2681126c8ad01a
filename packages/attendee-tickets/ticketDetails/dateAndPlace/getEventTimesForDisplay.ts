import type { t as translate } from 'attendee-common';
import type { ClientEvent } from '../../data/orders/ClientOrder';
import type { DateRecord } from '../../data/orders/OrderResponse';
import { getFormattedDate, getFormattedDateFromUtcString } from '../../formatting/ticketDates';

/** When the doors open, if that is known; when the event starts; when it ends. A hidden time is an empty text. */
export function getEventTimesForDisplay(
  event: ClientEvent | undefined,
  fallbackDate: DateRecord,
  isOnlineEvent: boolean,
  t: typeof translate,
): string[] {
  if (!event) return ['', ''];
  const { start = fallbackDate, end, hideStartDate, hideEndDate, musicProperties } = event;
  const time = (date: DateRecord) => getFormattedDate(date, isOnlineEvent).day12FormatWithPeriod;

  const doorTime = getFormattedDateFromUtcString(musicProperties?.doorTime, start.timezone, isOnlineEvent);
  const checkIn = doorTime.day12FormatWithPeriod;
  return [
    ...(checkIn ? [`${t('Check-in', { _context: 'Text for check-in' })}: ${checkIn}`] : []),
    hideStartDate ? '' : time(start),
    hideEndDate ? '' : time(end),
  ];
}
