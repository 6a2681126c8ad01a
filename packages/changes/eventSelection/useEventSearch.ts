import { useEffect, useEffectEvent, useState } from 'react';
import { unfilteredQuery } from '../data/transfers/eventsQuery';
import { useGetEvents } from '../data/transfers/useGetEvents';
import { onEventsReturned, onFilterSelected } from '../telemetry/analytics';

/** The query of the event list, its results and its paging, with their analytics. */
export function useEventSearch(order: string, attendee: string) {
  const [query, setQuery] = useState(() => unfilteredQuery(order, attendee));
  const { response, loading, error, end, loadMore, refetch } = useGetEvents(query);

  useEffect(() => onFilterSelected(query), [query]);

  const reportResults = useEffectEvent((count: number) => onEventsReturned(count, query));
  useEffect(() => {
    if (response) reportResults(response.transferrable_events.length);
  }, [response]);

  function loadNextPage() {
    // After a failure only Retry goes on, so that scrolling doesn't repeat the request.
    if (end || loading || error) return;
    onFilterSelected(query);
    loadMore();
  }

  return { events: response?.transferrable_events, loading, error, setQuery, loadNextPage, refetch };
}
