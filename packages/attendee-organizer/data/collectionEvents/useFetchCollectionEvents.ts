/*
 * Loads a collection's events for one time filter through `useEventList`. The filter also serves
 * as the status there, so that only 'current_future' events can get a sold-out badge.
 */
import { useEventList } from '../events/useEventList';
import { fetchCollectionEvents, type TimeFilter } from './fetchCollectionEvents';

interface Options {
  collectionId: string;
  timeFilter: TimeFilter;
}

export const useFetchCollectionEvents = ({ collectionId, timeFilter }: Options) =>
  useEventList({
    queryKey: ['collectionEvents', collectionId, timeFilter],
    status: timeFilter,
    fetchPage: continuation => fetchCollectionEvents({ collectionId, timeFilter, continuation }),
  });
