/*
 * Checks the rows and cost lines made from an inventory. The raw tickets go through readInventory
 * first, so the tests also cover ids and amounts that arrive as numbers.
 */
import { readInventory } from '../data/transfers/readResponses';
import { toCost, toOrderItemViews } from './inventory';

// Objects list whole-number keys in ascending order before the others, which puts 4 ahead of 30
// and "vip" last, although it came first. Ticket 12 is left out for its reserved seating.
it('lists ticket types by numeric id, then the others, and none for reserved seats', () => {
  const { tickets } = readInventory({
    tickets: [
      { id: 'vip', amount_owed: '15.00' },
      { id: 30, amount_owed: '0.00' },
      { id: 4, amount_owed: 2.5 },
      { id: 12, amount_owed: '1.00', is_reserved_seating: true },
    ],
  });
  expect(Object.values(toOrderItemViews(tickets, 'USD', 'Free')).map(({ id, cost }) => [id, cost])).toEqual([
    ['4', '+$2.50'],
    ['30', 'Free'],
    ['vip', '+$15.00'],
  ]);
});

// "n/a" and "0.00" are skipped for different reasons, one as unreadable and one as zero. The
// credit of -10.00 stays, with its sign.
it('has no cost row for "0.00" or for an amount that is no number', () => {
  const { tickets } = readInventory({
    tickets: [{ id: 1, price_difference: '-10.00', qv_fee: 'n/a', shipping: '0.00', tax: '1.2' }],
  });
  expect(tickets.map(ticket => toCost(ticket, 'USD'))).toEqual([
    {
      price_difference: { display: '-$10.00', currency: 'USD', value: -10, major_value: '-10.00' },
      tax: { display: '$1.20', currency: 'USD', value: 1.2, major_value: '1.20' },
    },
  ]);
});

// The empty amount must not pass for zero, or a ticket with an unknown price would be listed as
// "Free".
it.each([
  ['0', 'JPY', 'Free'],
  ['0.000', 'KWD', 'Free'],
  ['1.255', 'KWD', '+KWD 1.255'],
  ['-5.00', 'USD', '-$5.00'],
  ['', 'USD', 'Sorry! Pricing unavailable'],
])('lists %j owed in %s as "%s"', (amount_owed, currency, cost) => {
  const { tickets } = readInventory({ tickets: [{ id: 1, amount_owed }] });
  // The numeric index finds the key "1". Replacing whitespace evens out the no-break space that
  // Intl puts after "KWD".
  expect(toOrderItemViews(tickets, currency, 'Free')[1]?.cost.replace(/\s/g, ' ')).toBe(cost);
});

it('has no cost row for a zero with the decimals of another currency', () => {
  const { tickets } = readInventory({ tickets: [{ id: 1, price_difference: '1500', qv_fee: '0', tax: 0 }] });
  expect(tickets.flatMap(ticket => Object.keys(toCost(ticket, 'JPY')))).toEqual(['price_difference']);
});
