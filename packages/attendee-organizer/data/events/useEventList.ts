import { useQuery } from '@tanstack/react-query';
import { asRecord, fetchPages, type Page, readEach, uniqueById } from 'attendee-common';
import { useReloadFailed } from '../useReloadFailed';
import { mapToEvent } from './mapToEvent';
import { type EventOrder, sortEvents } from './sortEvents';

interface Options {
  queryKey: readonly (string | undefined)[];
  /** What the platform calls these events. */
  status: 'live' | 'completed' | 'current_future' | 'past';
  /** Without it the platform's order stays. */
  sortBy?: EventOrder;
  fetchPage(continuation: string | undefined): Promise<Page>;
}

/** No screen offers more than these. */
const MAX_PAGES = 2;

/** The events of a list's first pages. A failed reload keeps those of the load before. */
export function useEventList({ queryKey, status, sortBy, fetchPage }: Options) {
  const isUpcoming = status === 'live' || status === 'current_future';

  const { data, error, isFetching } = useQuery({
    queryKey,
    queryFn: async () => {
      try {
        const { pages } = await fetchPages(fetchPage, { maxPages: MAX_PAGES, requireHasMore: true });
        // Read as one list: a last page with a single record that can't be read must not cost the others.
        const records = pages.flatMap(page => asRecord(page)?.events);
        const events = readEach(records, 'events', event => mapToEvent(event, { isUpcoming }));
        return sortEvents(uniqueById(events), sortBy);
      } catch (failure) {
        throw new Error(`Failed to fetch ${status} events, ${failure}`);
      }
    },
  });

  return {
    events: data ?? [],
    loading: isFetching,
    error: isFetching ? null : error,
    reloadEvents: useReloadFailed(),
  };
}
