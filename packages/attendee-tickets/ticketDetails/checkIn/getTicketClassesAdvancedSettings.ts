import { asText, pathSegment } from 'attendee-common';
import { createWebService } from '../../data/environment/createWebService';

const ticketManagement = createWebService('/ticket-management-webapp/api');

/** When the holders of one ticket class are let in. */
export interface TicketClassAdvancedSettings {
  /** Moments in UTC; empty or missing where people may come at any time. */
  checkinStart?: string;
  checkinEnd?: string;
}

/** Requests all classes at once. One whose request fails is missing from the result. */
export async function getTicketClassesAdvancedSettings(
  ticketClassIds: readonly string[],
  eventId: string,
  environment: string,
  token?: string,
): Promise<Record<string, TicketClassAdvancedSettings>> {
  const results = await Promise.allSettled(
    ticketClassIds.map(async id => [id, await requestSettings(id, eventId, environment, token)] as const),
  );
  return Object.fromEntries(results.flatMap(result => (result.status === 'fulfilled' ? [result.value] : [])));
}

async function requestSettings(
  ticketClassId: string,
  eventId: string,
  environment: string,
  token: string | undefined,
): Promise<TicketClassAdvancedSettings> {
  const { checkin_start, checkin_end } = await ticketManagement.get<SettingsResponse>(
    `/events/${pathSegment(eventId)}/ticket-classes/${pathSegment(ticketClassId)}/advanced-settings`,
    { environment, token: token ?? null },
  );
  return { checkinStart: asText(checkin_start), checkinEnd: asText(checkin_end) };
}

interface SettingsResponse {
  checkin_start?: unknown;
  checkin_end?: unknown;
}
