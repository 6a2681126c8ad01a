/*
 * Pins down how parameters are merged into a link's query, with each row giving a name, a link and
 * the expected result. All rows of the table set the same two parameters, so the rows differ only
 * in what the link holds beforehand.
 */
import { addQueryParams } from './addQueryParams';

it.each([
  ['no query', 'https://q.test/e/1', 'https://q.test/e/1?sg=u%201&aff=code'],
  ['an empty query', 'https://q.test/e/1?', 'https://q.test/e/1?sg=u%201&aff=code'],
  ['a set name', 'https://q.test/?aff=old&b=2', 'https://q.test/?aff=code&b=2&sg=u%201'],
  ['a set name twice', 'https://q.test/?a=1&aff=x&b=2&aff=y', 'https://q.test/?a=1&aff=code&b=2&sg=u%201'],
  ['a repeated name', 'https://q.test/?tag=a&tag=b', 'https://q.test/?tag=a&tag=b&sg=u%201&aff=code'],
  [
    'encoded and plain text',
    'https://q.test/?q=a%20b+c d',
    'https://q.test/?q=a%20b+c%20d&sg=u%201&aff=code',
  ],
  ['a broken code', 'https://q.test/?q=100%', 'https://q.test/?q=100%25&sg=u%201&aff=code'],
  ['"=" in a value', 'https://q.test/?t=YQ==', 'https://q.test/?t=YQ%3D%3D&sg=u%201&aff=code'],
  ['no "="', 'https://q.test/?preview', 'https://q.test/?preview=&sg=u%201&aff=code'],
  ['a fragment', 'https://q.test/?a=1#map?x=1', 'https://q.test/?a=1&sg=u%201&aff=code#map?x=1'],
])('sets parameters of a link with %s', (_name, link, result) => {
  // The blank in "u 1" has to come out as "%20". A name that is already set, such as "aff", keeps
  // its old place, while "sg" goes to the end.
  expect(
    addQueryParams(link, [
      ['sg', 'u 1'],
      ['aff', 'code'],
    ]),
  ).toBe(result);
});

// With nothing to set and no query, no "?" may appear before the fragment.
it('leaves a link without any parameter as it is', () => {
  expect(addQueryParams('https://q.test/e/1#top', [])).toBe('https://q.test/e/1#top');
});
