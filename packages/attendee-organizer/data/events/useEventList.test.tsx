/*
 * Checks what `useEventList` makes of two pages that overlap or hold unreadable records. Each test
 * goes through `load`, which serves both pages from memory and returns what the hook gives once it
 * has settled.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { useEventList } from './useEventList';

/**
 * A null name makes the record unreadable, since `mapToEvent` requires one.
 */
const event = (id: string, name: string | null) => ({ id, name: { text: name } });

/** Loads a list of two pages. */
async function load(first: unknown[], second: unknown[]) {
  jest.spyOn(console, 'log').mockImplementation();
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // The first call comes without a continuation and leads on to 'second'. The page behind that has
  // no pagination and ends the list.
  const fetchPage = async (continuation?: string) =>
    continuation
      ? { events: second, pagination: null }
      : { events: first, pagination: { has_more_items: true, continuation: 'second' } };
  const { result } = renderHook(() => useEventList({ queryKey: ['events'], status: 'live', fetchPage }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  await pass();
  return result.current;
}

it('lists an event that is on both pages once, as it came first', async () => {
  const { events } = await load(
    [event('1', 'One'), event('2', 'Two')],
    [event('1', 'Late'), event('3', 'Three')],
  );
  expect(events.map(({ name }) => name)).toEqual(['One', 'Two', 'Three']);
});

it('keeps the first page when nothing on the second can be read', async () => {
  // One of the two records can be read, which is enough because the pages are read as one list.
  // Read by itself, the second page would fail the whole load.
  const { events, error } = await load([event('1', 'One')], [event('2', null)]);
  expect(error).toBeNull();
  expect(events).toHaveLength(1);
});

it('fails when nothing at all can be read', async () => {
  const { error } = await load([event('1', null)], [event('2', null)]);
  // `readEach` gives the inner message, and the hook's query function puts the status in front of
  // it.
  expect(error?.message).toBe('Failed to fetch live events, Error: None of the events can be read');
});
