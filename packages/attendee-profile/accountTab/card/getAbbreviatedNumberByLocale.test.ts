/*
 * Checks the abbreviation on both sides of its limits.
 */
import { getAbbreviatedNumberByLocale } from './getAbbreviatedNumberByLocale';

// 1999 as "1.9k" shows the cut, 1050 as "1k" the dropped zero decimal, and "1,5k" the locale's
// separator.
it.each([
  [0, 'en-US', '0'],
  [999, 'en-US', '999'],
  [1000, 'en-US', '1k'],
  [1050, 'en-US', '1k'],
  [1999, 'en-US', '1.9k'],
  [1500, 'de-DE', '1,5k'],
  [999_999, 'en-US', '999.9k'],
  [1_999_999, 'en-US', '1M'],
  [999_999_999, 'en-US', '999M'],
  [1_000_000_000, 'en-US', '999M+'],
])('writes %i in %s as %s', (count, locale, text) => {
  expect(getAbbreviatedNumberByLocale(count, locale)).toBe(text);
});
