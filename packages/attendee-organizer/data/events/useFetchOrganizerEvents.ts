/*
 * Loads an organizer's events of one status through `useEventList`, sorted as the caller asks.
 */
import { type EventStatus, fetchOrganizerEvents } from './fetchOrganizerEvents';
import type { EventOrder } from './sortEvents';
import { useEventList } from './useEventList';

interface Options {
  organizerId: string;
  status: EventStatus;
  startDateRange?: string;
  sortBy: EventOrder;
}

/**
 * `startDateRange` is part of the query key, so callers must keep it the same between renders: a
 * timestamp made anew would start another load.
 */
export const useFetchOrganizerEvents = ({ organizerId, status, startDateRange, sortBy }: Options) =>
  useEventList({
    queryKey: ['organizerEvents', organizerId, status, startDateRange, sortBy],
    status,
    sortBy,
    fetchPage: continuation => fetchOrganizerEvents({ organizerId, status, startDateRange, continuation }),
  });
