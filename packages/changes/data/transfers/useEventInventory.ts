/*
 * Loads the ticket types of one event and hides an earlier error while a new attempt runs.
 */
import { useAccountQuery } from 'attendee-common';
import { ONCE_PER_SCREEN, tracedRequest } from '../flowQueries';
import { getOrderItems } from './transferClient';
import type { TransferInventoryQuery } from './transferRecords';

/**
 * Shared prefix of the inventory queries: `useStartTransfer` resets by it after a refusal,
 * whichever event was asked for.
 */
export const INVENTORY_KEY = ['changes', 'inventory'];

export function useEventInventory(query: TransferInventoryQuery) {
  const { data, error, isFetching, refetch } = useAccountQuery({
    ...ONCE_PER_SCREEN,
    queryKey: [...INVENTORY_KEY, query],
    queryFn: () => tracedRequest('GetNewItems', 'tickets', () => getOrderItems(query)),
  });
  return {
    response: data,
    error: isFetching ? null : error,
    loading: isFetching,
    retry: () => void refetch(),
  };
}
