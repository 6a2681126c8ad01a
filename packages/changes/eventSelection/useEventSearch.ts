import { useEffect, useEffectEvent, useState } from 'react';
import { unfilteredQuery } from '../data/transfers/eventsQuery';
import type { TransferrableEvent } from '../data/transfers/transferRecords';
import { useGetEvents } from '../data/transfers/useGetEvents';
import { onEventsReturned, onFilterSelected } from '../telemetry/analytics';
import { hasRoom } from './fromEventResponse';

/** The query of the event list, its results and its paging, with their analytics. */
export function useEventSearch(order: string, attendee: string) {
  const [query, setQuery] = useState(() => unfilteredQuery(order, attendee));
  const { response, loading, error, end, loadMore, refetch } = useGetEvents(query);

  useEffect(() => onFilterSelected(query), [query]);

  function loadNextPage() {
    // After a failure only Retry goes on, so that scrolling doesn't repeat the request.
    if (end || loading || error) return;
    onFilterSelected(query);
    loadMore();
  }

  const takeIn = useEffectEvent((events: TransferrableEvent[]) => {
    onEventsReturned(events.length, query);
    // An empty list never reports its end, so pages of sold-out events would hide the later ones.
    if (!events.some(hasRoom)) loadNextPage();
  });
  useEffect(() => {
    if (response) takeIn(response.transferrable_events);
  }, [response]);

  return { events: response?.transferrable_events, loading, error, end, setQuery, loadNextPage, refetch };
}
