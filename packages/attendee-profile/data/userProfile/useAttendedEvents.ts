/*
 * Reads the number of past orders from the pagination of a single request, so no further pages are
 * fetched. The query waits until the user's id is known.
 */
import { useQuery } from '@tanstack/react-query';
import { asNumber, asRecord, Logger, platformApi, required } from 'attendee-common';
import { useUserId } from './useUserId';

/** How many events the user has been to. */
export function useAttendedEvents() {
  const { userId } = useUserId();
  return useQuery({ queryKey: ['userPastOrders'], queryFn: countPastOrders, enabled: userId !== null });
}

/** The first page has the total. */
async function countPastOrders(): Promise<number> {
  try {
    const page = asRecord(await platformApi.get('users/me/orders/', { time_filter: 'past' }));
    // A reply without a readable total fails the query, so a count loaded earlier stays.
    return required(asNumber(asRecord(page?.pagination)?.object_count), 'object_count');
  } catch (error) {
    Logger.log('Error fetching attended events count: ', error);
    throw error;
  }
}
