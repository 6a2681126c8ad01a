/*
 * Checks the price line of an event card against the real translation hook, from unknown
 * availability to whole and broken amounts.
 */
import { renderHook } from '@testing-library/react-native';
import { useT } from 'attendee-common';
import { mapToPriceString } from './mapToPriceString';

const priced = (value: number, currency?: string) => ({
  isFree: false,
  isSoldOut: false,
  minimumPrice: { value, currency },
});

// Free wins even over a price of 2500. Amounts are in hundredths for JPY too, so 75000 gives ¥750,
// and without a currency the sign is a dollar.
it.each([
  [undefined, 'See event for price'],
  [{ isFree: false, isSoldOut: false }, 'See event for price'],
  [{ ...priced(2500, 'GBP'), isFree: true }, 'Free'],
  [priced(2500, 'GBP'), 'From £25'],
  [priced(1999, 'USD'), 'From $19.99'],
  [priced(2550, 'EUR'), 'From €25.50'],
  [priced(750_00, 'JPY'), 'From ¥750'],
  [priced(1000), 'From $10'],
])('writes %j as "%s"', (availability, text) => {
  expect(mapToPriceString(renderHook(useT).result.current, availability)).toBe(text);
});
