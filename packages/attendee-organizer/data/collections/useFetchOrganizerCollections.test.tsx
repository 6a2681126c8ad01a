/*
 * Checks how the list of collections holds together when requests fail, overlap or bring
 * unreadable records. The hook runs against the simulated backend, where a fault set for the route
 * makes requests fail or hang. The lengths tell which pages are in the list: 5 is the first page
 * alone, 10 the first two.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers } from 'simulator/services';
import { useFetchOrganizerCollections } from './useFetchOrganizerCollections';

const COLLECTIONS = 'GET /organizers/:id/collections';

/**
 * Each test gets a query client of its own and so an empty cache. Without retries a failure shows
 * at once, and the infinite `staleTime` leaves refetching to the hook and the tests.
 */
async function load() {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: Infinity } } });
  const { result } = renderHook(() => useFetchOrganizerCollections({ organizerId: organizers.harbour.id }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  await pass();
  return result;
}

it('keeps the list when the fresh first page fails', async () => {
  const result = await load();
  // Set after the first load, so that only the refresh meets it. The query then holds the old data
  // beside the new error, and the hook withholds the error while there is data.
  backend.faults.set(COLLECTIONS, { statusCode: 500 });
  act(() => result.current.loadInitialCollections());
  await pass();
  expect(result.current.collections).toHaveLength(5);
  expect(result.current.errorLoadingCollections).toBeNull();
});

it('drops a further page that arrives after the list has started anew', async () => {
  const result = await load();
  await act(() => result.current.loadMoreCollections());
  backend.faults.set(COLLECTIONS, 'hang');
  let loadingMore = Promise.resolve();
  act(() => {
    loadingMore = result.current.loadMoreCollections();
  });
  await pass();
  // Picked up before the faults are forgotten: this request stays held back, while the refresh
  // that follows gets through.
  const hanging = backend.faults.find('GET', '/organizers/1/collections');
  backend.faults.forget();
  act(() => result.current.loadInitialCollections());
  await pass();
  expect(result.current.collections).toHaveLength(5);

  // Lets the third page arrive. It was requested with the continuation of the list of 10, which
  // differs from that of the fresh first page, so `append` leaves the list as it is.
  hanging?.clear();
  await act(() => loadingMore);
  await pass();
  // The third page would have left a gap in place of the second.
  expect(result.current.collections).toHaveLength(5);
  await act(() => result.current.loadMoreCollections());
  await pass();
  expect(result.current.collections).toHaveLength(10);
});

// The other way round: the refresh hangs and the second page overtakes it. Adding that page
// cancels the refresh, whose late answer would otherwise cut the list from 10 back to 5.
it('keeps a further page when a fresh first page arrives after it', async () => {
  const result = await load();
  backend.faults.set(COLLECTIONS, 'hang');
  act(() => result.current.loadInitialCollections());
  await pass();
  const hanging = backend.faults.find('GET', '/organizers/1/collections');
  backend.faults.forget();
  await act(() => result.current.loadMoreCollections());
  hanging?.clear();
  await pass();
  expect(result.current.collections).toHaveLength(10);
});

it('goes on behind a page of which nothing can be read', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const result = await load();
  host.override('HTTPClientBridge', 'get', async () => ({
    collections: [{ name: 'Without an id' }],
    pagination: { has_more_items: true, continuation: 'from-5' },
  }));
  // Resolves although the only record has no id. The list stays at 5 but takes over 'from-5', with
  // which the next load goes on.
  await act(() => result.current.loadMoreCollections());
  expect(result.current.collections).toHaveLength(5);

  host.restore('HTTPClientBridge', 'get');
  await act(() => result.current.loadMoreCollections());
  await pass();
  expect(result.current.collections).toHaveLength(10);
});
