/*
 * Words a ticket class's check-in window as one translated line, with both times in the event's
 * time zone.
 */
import type { t as translate } from 'attendee-common';
import { getFormattedDateFromUtcString } from '../../formatting/ticketDates';
import type { TicketClassAdvancedSettings } from './getTicketClassesAdvancedSettings';

/** When a ticket's holder is let in, on the clock at the event. */
export function getCheckInTimeLabel(
  { checkinStart, checkinEnd }: TicketClassAdvancedSettings,
  eventTimezone: string,
  t: typeof translate,
): string {
  // Half a window counts as none: a start without an end also reads "Anytime", so no range is
  // shown with a side missing.
  if (!checkinStart || !checkinEnd) {
    return t('Check in time: Anytime', { _context: 'Check-in time label when no restricted window' });
  }
  const time = (utc: string) => getFormattedDateFromUtcString(utc, eventTimezone).day12FormatWithPeriod;
  return t('Check in time: {start} – {end}', {
    start: time(checkinStart),
    end: time(checkinEnd),
    _context: 'Check-in time range label on ticket',
  });
}
