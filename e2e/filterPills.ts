import type { Phone } from './phone';

export const row = (phone: Phone) => phone.screen.getByTestId('filters-carousel');

/** The clear buttons have no text. */
export const pills = (phone: Phone) => row(phone).getByRole('button').filter({ hasText: /./ });

interface Search {
  dates?: string;
  price?: string;
  sort?: string;
  page_size?: number;
  continuation?: string;
}

/** Requests without a page size only count events. */
export const firstPages = (phone: Phone) =>
  phone.control(({ backend }) =>
    backend
      .requestsTo('POST /destination/search')
      .map(({ data }) => data.event_search as Search)
      .filter(search => search.page_size && !search.continuation),
  );
