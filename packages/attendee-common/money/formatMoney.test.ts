/*
 * Checks amounts with two, three and no decimals, the short style, and a missing currency code.
 */
import { formatMoney } from './formatMoney';

it.each([
  [1999, 'USD', {}, '$19.99'],
  [2500, 'EUR', { locale: 'de-DE' }, '25,00 €'],
  [2500, 'JPY', {}, '¥2,500'],
  [12_345, 'KWD', {}, 'KWD 12.345'],
  [2500, 'GBP', { short: true }, '£25'],
  [2550, 'GBP', { short: true }, '£25.50'],
  [0, 'USD', {}, '$0.00'],
  [1250, '', {}, '12.50'],
])('writes %d minor units of "%s" with %j as %s', (minorUnits, currency, style, text) => {
  // `Intl` separates some signs with a no-break space, which would not equal the plain one above.
  expect(formatMoney(minorUnits, currency, style).replace(/\s/g, ' ')).toBe(text);
});
