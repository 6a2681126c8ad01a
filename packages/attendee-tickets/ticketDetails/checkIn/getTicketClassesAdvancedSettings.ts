import { asText, pathSegment } from 'attendee-common';
import { createWebService } from '../../data/environment/createWebService';

const ticketManagement = createWebService('/ticket-management-webapp/api');

/** When the holders of one ticket class are let in. */
export interface TicketClassAdvancedSettings {
  /** Moments in UTC; empty or missing where people may come at any time. */
  checkinStart?: string;
  checkinEnd?: string;
}

/** Asks for all classes at once. A class whose request fails is missing from the answer. */
export async function getTicketClassesAdvancedSettings(
  ticketClassIds: readonly string[],
  eventId: string,
  environment: string,
  token?: string,
): Promise<Record<string, TicketClassAdvancedSettings>> {
  const answers = await Promise.allSettled(
    ticketClassIds.map(async id => [id, await askForSettings(id, eventId, environment, token)] as const),
  );
  return Object.fromEntries(answers.flatMap(answer => (answer.status === 'fulfilled' ? [answer.value] : [])));
}

async function askForSettings(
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
