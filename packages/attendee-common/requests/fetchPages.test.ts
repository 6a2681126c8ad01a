/*
 * Checks where paging stops and whether it reports that the limit cut the list short. Each case
 * serves prepared pages in order and records the continuations sent.
 */
import { fetchPages, type Page } from './fetchPages';

const to = (continuation: string, has_more_items?: boolean): Page => ({
  pagination: { continuation, has_more_items },
});

// With pages a, b, a, the third names a continuation already used, so three requests are sent.
// With a limit of two, an unused continuation after the second page gives true, and a second page
// without one gives false.
it.each([
  ['a page without pagination', [to('a'), to('b'), {}], {}, ['a', 'b'], false],
  ['an empty continuation', [to('a'), to('', true)], {}, ['a'], false],
  ['a page that has no more items', [to('a', true), to('b', false)], {}, ['a'], false],
  ['a continuation that repeats', [to('a'), to('b'), to('a')], {}, ['a', 'b'], false],
  ['the page limit', [to('a'), to('b')], { maxPages: 2 }, ['a'], true],
  ['a last page that is also the limit', [to('a'), {}], { maxPages: 2 }, ['a'], false],
  ['a page that must promise more and does not', [to('a')], { requireHasMore: true }, [], false],
])('stops at %s', async (_name, pages, options, continuations, hitPageLimit) => {
  const sent: unknown[] = [];
  // `push` returns the new length, so the first request gets page 0.
  const result = await fetchPages(async continuation => pages[sent.push(continuation) - 1] ?? {}, options);
  expect(result).toEqual({ pages, hitPageLimit });
  expect(sent).toEqual([undefined, ...continuations]);
});

it('rejects rather than return half a list', async () => {
  const fetchPage = async (continuation?: string) =>
    continuation ? Promise.reject(new Error('down')) : to('a');
  await expect(fetchPages(fetchPage)).rejects.toThrow('down');
});
