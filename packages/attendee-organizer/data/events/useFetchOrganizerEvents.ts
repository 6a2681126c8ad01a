import type { OrganizerEventItem } from './OrganizerEventItem';

interface ListOfEvents {
  organizerId: string;
  status: 'live' | 'completed';
  startDateRange?: string;
  sortBy: 'date_asc' | 'date_desc';
}

/** Not built yet: holds the list's place. */
export function useFetchOrganizerEvents(_list: ListOfEvents) {
  const events: readonly OrganizerEventItem[] = [];
  const error: Error | null = null;
  return { events, loading: true, error, reloadEvents() {} };
}
