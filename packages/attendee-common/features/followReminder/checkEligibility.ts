import {
  getEligibleOrders,
  getMostRecentEvent,
  readAttendedEvent,
} from '../organizerRecommendations/eligibleOrders';
import type { PastOrder } from '../organizerRecommendations/getPastOrders';
import { hasUserSeenFollowOrganizerReminder } from './seenReminders';

/**
 * The one event after which the user is asked to follow its organizer: the latest whose organizer was not proposed
 * before. Where the platform doesn't tell enough of it, nobody is proposed.
 */
export async function checkEligibility(orders: readonly PastOrder[]) {
  const latest = getMostRecentEvent(await withoutSeenOrganizers(await getEligibleOrders(orders)));
  const orderData = latest && readAttendedEvent(latest);
  return { isEligible: orderData !== null, orderData };
}

async function withoutSeenOrganizers(orders: readonly PastOrder[]) {
  const seen = await Promise.all(
    orders.map(({ event }) => hasUserSeenFollowOrganizerReminder(event?.organizer_id ?? '')),
  );
  return orders.filter((_, index) => !seen[index]);
}
