/*
 * Checks the helpers that put foreign values into addresses: path segments, queries, and links
 * that are handed to the phone. Values must not change the structure around them, and only web
 * links and the schemes a caller names are opened.
 */
import { Linking } from 'react-native';
import { encodeQuery, withQuery } from './encodeQuery';
import { openAddress } from './openAddress';
import { pathSegment } from './pathSegment';

// A percent sign is encoded too, so `..%2F` is still itself after one decoding and doesn't become
// a slash.
it.each([
  [17, '17'],
  ['a/../b?c#d', 'a%2F..%2Fb%3Fc%23d'],
  ['..%2F', '..%252F'],
])('keeps %s inside its segment of a path', (value, segment) => {
  expect(pathSegment(value)).toBe(segment);
});

// Encoding leaves dots as they are, and URL parsers resolve such segments away, so these can only
// be refused.
it.each(['', '.', '..'])('refuses "%s" in a path', value => {
  expect(() => pathSegment(value)).toThrow('cannot stand in a path');
});

// Zero, false and the empty text are values; only undefined and null count as absent.
it('encodes a query and leaves absent values out', () => {
  const params = { q: 'rock & roll=1', page: 0, all: false, none: undefined, nothing: null, empty: '' };
  expect(encodeQuery(params)).toBe('q=rock%20%26%20roll%3D1&page=0&all=false&empty=');
  expect(withQuery('/event', { id: 7 })).toBe('/event?id=7');
  expect(withQuery('/event?id=7', { aff: 'x' })).toBe('/event?id=7&aff=x');
  expect(withQuery('/event', {})).toBe('/event');
});

describe('an untrusted URL', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  beforeEach(() => open.mockClear());

  it.each([
    ['https://band.example/tour', []],
    ['HTTP://band.example', []],
    ['mailto:band@example.com', ['mailto']],
    ['tel:+4930123', ['mailto', 'tel']],
  ] as const)('opens %s, once for a double press', async (address, further) => {
    await openAddress(address, ...further);
    await openAddress(address, ...further);
    expect(open.mock.calls).toEqual([[address]]);
  });

  it.each([
    ['javascript:alert(1)', []],
    ['intent://pay#Intent;end', ['mailto']],
    ['file:///etc/hosts', ['tel']],
    ['mailto:band@example.com', ['tel']],
    ['httpx://band.example', []],
    ['band.example', []],
    ['', []],
  ] as const)('refuses %s', async (address, further) => {
    await expect(openAddress(address, ...further)).rejects.toThrow('not opened');
    expect(open).not.toHaveBeenCalled();
  });
});
