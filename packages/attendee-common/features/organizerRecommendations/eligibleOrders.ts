import { readDate } from '../../dates/instants';
import { Logger } from '../../logger/Logger';
import { FollowOrganizers } from '../followOrganizers/FollowOrganizers';
import type { PastOrder } from './getPastOrders';

/** The orders for events that the user was at in the last year, and whose organizer the user does not follow. */
export async function getEligibleOrders(orders: readonly PastOrder[]): Promise<PastOrder[]> {
  const attended = orders.filter(({ isWithdrawn }) => !isWithdrawn);
  const recent = filterEventsByDateRange(attended, getOneYearAgo(), new Date());
  if (recent.length === 0) return [];
  try {
    return filterEventsByUnfollowedOrganizers(recent, await FollowOrganizers.getFollowedOrganizers());
  } catch (error) {
    // Better no proposal than one to follow somebody whom the user follows.
    Logger.log('[orderEligibilityService] Failed to get followed organizers:', error);
    return [];
  }
}

/** The orders whose event began within the range, both ends included, and was over by its end. */
const filterEventsByDateRange = (orders: readonly PastOrder[], from: Date, to: Date) =>
  orders.filter(({ event }) => {
    const start = readDate(event?.start?.utc);
    const end = readDate(event?.end?.utc);
    return start && end && start >= from && start <= to && end <= to;
  });

const filterEventsByUnfollowedOrganizers = (orders: readonly PastOrder[], followedIds: readonly string[]) =>
  orders.filter(({ event }) => !followedIds.includes(event?.organizer_id ?? ''));

/** The first of those whose event began last. */
export const getMostRecentEvent = (orders: readonly PastOrder[]): PastOrder | null =>
  orders.reduce<PastOrder | null>(
    (latest, order) => (latest && startOf(order) <= startOf(latest) ? latest : order),
    null,
  );

function getOneYearAgo(): Date {
  const date = new Date();
  date.setFullYear(date.getFullYear() - 1);
  return date;
}

/** An event and who is behind it, or nothing where a part of that is missing. */
export function readAttendedEvent({ event }: PastOrder) {
  const eventId = event?.id;
  const eventName = event?.name?.text;
  const organizerId = event?.organizer_id;
  const organizerName = event?.organizer?.name;
  return eventId && eventName && organizerId && organizerName
    ? { eventId, eventName, organizerId, organizerName }
    : null;
}

export const startOf = ({ event }: PastOrder): number =>
  readDate(event?.start?.utc)?.getTime() ?? Number.NEGATIVE_INFINITY;
