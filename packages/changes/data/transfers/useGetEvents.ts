import type { InfiniteData } from '@tanstack/react-query';
import { useAccountInfiniteQuery } from 'attendee-common';
import { useState } from 'react';
import { ONCE_PER_SCREEN, tracedRequest } from '../flowQueries';
import { GET_EVENTS_PAGE_SIZE, isPaged, toCompleteQuery } from './eventsQuery';
import { getEvents } from './transferClient';
import type { TransferrableEventsQuery, TransferrableEventsResponse } from './transferRecords';

/** The pages of a query as one response. A replaced query's events stay until the new query has its own. */
export function useGetEvents(query: TransferrableEventsQuery) {
  const { data, error, isFetching, hasNextPage, isFetchNextPageError, fetchNextPage, refetch } =
    useAccountInfiniteQuery({
      ...ONCE_PER_SCREEN,
      queryKey: ['changes', 'events', query],
      queryFn: ({ pageParam: page }) =>
        tracedRequest('GetTransferrableEvents', 'transferrable_events', () =>
          getEvents({ ...toCompleteQuery(query), page }),
        ),
      initialPageParam: 1,
      getNextPageParam: (last, _pages, page) =>
        isPaged(query) && last.object_count >= GET_EVENTS_PAGE_SIZE ? page + 1 : undefined,
      select: joinPages,
      // Every page counts as a new response, also an empty one.
      structuralSharing: false,
    });

  // `placeholderData` would drop the earlier events when the new query fails.
  const [held, setHeld] = useState(data);
  if (data && data !== held) setHeld(data);

  const loadMore = () => void fetchNextPage({ cancelRefetch: false });
  return {
    response: data ?? held,
    loading: isFetching,
    error: isFetching ? null : error,
    end: !hasNextPage,
    loadMore,
    /** Repeats the request that failed. */
    refetch: isFetchNextPageError ? loadMore : () => void refetch(),
  };
}

const joinPages = ({ pages }: InfiniteData<TransferrableEventsResponse, number>) => ({
  transferrable_events: pages.flatMap(page => page.transferrable_events),
});
