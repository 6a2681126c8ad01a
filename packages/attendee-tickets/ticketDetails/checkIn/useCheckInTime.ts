import { useQuery } from '@tanstack/react-query';
import { type t as translate, useAuth, useT } from 'attendee-common';
import type { ClientAttendee } from '../../data/orders/ClientOrder';
import { useEnvironment } from '../../data/session/TicketsConfigProvider';
import { getFormattedDateFromUtcString } from '../../formatting/ticketDates';
import {
  getTicketClassesAdvancedSettings,
  type TicketClassAdvancedSettings,
} from './getTicketClassesAdvancedSettings';

interface Options {
  attendees: readonly ClientAttendee[];
  eventId: string;
  eventTimezone: string;
  enabled: boolean;
}

/** By ticket class, when its holders are let in. A class that we know nothing of has no label. */
export function useCheckInTime({
  attendees,
  eventId,
  eventTimezone,
  enabled,
}: Options): Record<string, string> {
  const t = useT();
  const { environment } = useEnvironment();
  const { token } = useAuth();
  const ticketClassIds = [...new Set(attendees.map(({ ticketClassId }) => ticketClassId))].filter(Boolean);

  const { data: settings = {} } = useQuery({
    queryKey: ['checkInTimes', eventId, ticketClassIds, environment, Boolean(token)],
    queryFn: () => getTicketClassesAdvancedSettings(ticketClassIds, eventId, environment, token),
    enabled: enabled && ticketClassIds.length > 0,
    // The card and its picture share one request.
    staleTime: 10_000,
    // What was known stays known when the next request fails, as it does at a door without a network.
    structuralSharing: (known, received) => ({ ...(known as object), ...(received as object) }),
  });

  if (!enabled) return {};
  return Object.fromEntries(
    Object.entries(settings).map(([id, each]) => [id, getCheckInTimeLabel(each, eventTimezone, t)]),
  );
}

/** When a ticket's holder is let in, on the clock at the event. */
function getCheckInTimeLabel(
  { checkinStart, checkinEnd }: TicketClassAdvancedSettings,
  eventTimezone: string,
  t: typeof translate,
): string {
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
