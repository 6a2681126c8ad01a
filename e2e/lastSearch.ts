/*
 * Finds the latest event search that asked for a page of results, or undefined if the backend has
 * received none.
 */
import type { Phone } from './phone';

interface Search {
  page_size?: number;
  places?: string[];
  point_radius?: { latitude: number; longitude: number; radius: string };
}

/** Requests without a page size only count events. */
export const lastSearch = (phone: Phone) =>
  phone.control(({ backend }) =>
    backend
      .requestsTo('POST /destination/search')
      .map(({ data }) => data.event_search as Search)
      .findLast(search => search.page_size),
  );
