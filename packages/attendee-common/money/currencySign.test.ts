/*
 * Checks plain dollar signs, other symbols, and codes without a symbol, which keep their letters
 * and a no-break space.
 */
import { currencySign } from './currencySign';

it.each([
  ['USD', '$'],
  ['CAD', '$'],
  ['sgd', '$'],
  [undefined, '$'],
  ['', '$'],
  ['GBP', '£'],
  ['EUR', '€'],
  ['JPY', '¥'],
  ['BRL', 'R$'],
  ['CHF', 'CHF\u00a0'],
  ['points', 'POINTS\u00a0'],
])('writes %p as %p', (currency, sign) => {
  expect(currencySign(currency)).toBe(sign);
});
