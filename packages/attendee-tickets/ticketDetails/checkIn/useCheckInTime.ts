import { useQuery } from '@tanstack/react-query';
import { useAuth, useT } from 'attendee-common';
import type { ClientAttendee } from '../../data/orders/ClientOrder';
import { useEnvironment } from '../../data/session/TicketsConfigProvider';
import { getCheckInTimeLabel } from './getCheckInTimeLabel';
import { getTicketClassesAdvancedSettings } from './getTicketClassesAdvancedSettings';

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
    // The card and the picture of it ask together.
    staleTime: 10_000,
    // What was known stays known when the next request fails, as it does at a door without a network.
    structuralSharing: (known, answered) => ({ ...(known as object), ...(answered as object) }),
  });

  if (!enabled) return {};
  return Object.fromEntries(
    Object.entries(settings).map(([id, each]) => [id, getCheckInTimeLabel(each, eventTimezone, t)]),
  );
}
