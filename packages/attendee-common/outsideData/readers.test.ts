/*
 * Feeds the same mixed values to each reader and compares what is let through.
 */
import { asBoolean, asList, asNumber, asRecord, asText, asTextOrDigits, required } from './readers';

/**
 * `NaN` has the type number, but no reader accepts it.
 */
const values = [undefined, null, '', '7', 0, 1.5, Number.NaN, false, {}, []];

it.each([
  ['asText', asText, ['', '7']],
  ['asNumber', asNumber, [0, 1.5]],
  ['asBoolean', asBoolean, [false]],
  ['asTextOrDigits', asTextOrDigits, ['', '7', '0', '1.5']],
  ['asRecord', asRecord, [{}]],
])('%s accepts only its own type, falsy values included', (_name, read, accepted) => {
  expect(asList<unknown>(values, read)).toEqual(accepted);
});

it('tells an empty list from something that is not a list', () => {
  expect(asList([], asText)).toEqual([]);
  // A `length` alone makes no list; only a real array does.
  expect(asList({ length: 0 }, asText)).toBeUndefined();
  expect(asList('text', asText)).toBeUndefined();
});

it('throws for a required field only when it could not be read', () => {
  // 0 is falsy but was read; the text '0' is refused by `asNumber`, so `required` throws.
  expect(required(asNumber(0), 'value')).toBe(0);
  expect(() => required(asNumber('0'), 'value')).toThrow('"value"');
});
