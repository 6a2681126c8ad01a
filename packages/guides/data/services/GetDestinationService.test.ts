/*
 * Runs the saved events request against a fake HTTP service that hands out prepared pages one by
 * one. The results and the recorded queries show how pages are joined, when the loop stops and
 * what makes it fail.
 */
import * as Effect from 'effect/Effect';
import { outcomeOf } from '../testing';
import { GetDestinationService } from './GetDestinationService';
import { GetHttpClientService } from './GetHttpClientService';

const page = (id: string, continuation?: string) => ({ events: [{ id }], pagination: { continuation } });

/**
 * Each request shifts the next page off the list, so one request too many would receive undefined
 * and fail for want of an events list.
 */
async function savedEventsFrom(...pages: unknown[]) {
  const get = jest.fn((_path: string, _query: object) => Effect.succeed(pages.shift()));
  const task = GetDestinationService.use(service => service.getSavedEvents());
  const outcome = await outcomeOf(Effect.provideService(task, GetHttpClientService, { get }));
  return { ...outcome, queries: get.mock.calls.map(([, query]) => query) };
}

it('joins the pages in their order', async () => {
  const { value, queries } = await savedEventsFrom(page('a', 'p2'), page('b', 'p3'), {
    events: [{ id: 'c' }],
  });
  expect(value).toEqual([{ id: 'a' }, { id: 'b' }, { id: 'c' }]);
  expect(queries).toMatchObject([
    { expand: 'urgency_signals' },
    { continuation: 'p2' },
    { continuation: 'p3' },
  ]);
});

// The second page answers with p2, which was just used to fetch it, so no third request follows
// and both events are kept.
it('ends at a continuation that repeats', async () => {
  expect((await savedEventsFrom(page('a', 'p2'), page('b', 'p2'))).value).toHaveLength(2);
});

it('fails when a page is an error record', async () => {
  const { value, error } = await savedEventsFrom(page('a', 'p2'), { status_code: 500, error: 'INTERNAL' });
  expect(value).toBeUndefined();
  expect(error).toBeInstanceOf(Error);
});
