/*
 * Checks which copy of an order wins and what it takes over from the others. The copies share one
 * id and differ in hour, code and refund requests, so the code that remains tells which attendees
 * were kept.
 */
import { buildBarcode, buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import { newestOrders } from './newestOrders';

/** The later the hour, the newer the copy. Without a code it lacks its attendees. */
function copy(hour: number, code?: string, refund_requests: object[] = []) {
  const response = buildOrder({
    refund_requests,
    changed: `2026-06-10T0${hour}:00:00Z`,
    attendees: [{ barcodes: [buildBarcode(code ?? '')] }],
  });
  // Without attendees the mapper marks the copy as gifted, which is what makes it incomplete.
  return mapOrderResponseToClientData(code ? response : { ...response, attendees: undefined });
}

// In the last row the copy of hour 3 takes over the attendees of hour 1 and their date with them.
// It then counts as hour 1, so the copy of hour 2 replaces it and its code wins.
it.each([
  ['the newest code', [copy(1, 'old'), copy(2, 'new')], 'new'],
  ['the newest code in another order', [copy(2, 'new'), copy(1, 'old')], 'new'],
  ['the later of two equally new codes', [copy(1, 'old'), copy(1, 'new')], 'new'],
  [
    'the copy of two equally new ones that has a refund request',
    [copy(1, 'new', [{}]), copy(1, 'old')],
    'new',
  ],
  ['the former code for a copy that lacks it', [copy(1, 'old'), copy(2)], 'old'],
  ['the only code, whichever copy has it', [copy(2), copy(1, 'old')], 'old'],
  ['no former code because a copy that lacks it is newer', [copy(1, 'old'), copy(3), copy(2, 'new')], 'new'],
])('takes %s', (_which, copies, code) => {
  const [order] = newestOrders(copies);
  expect(order).toMatchObject({ isGiftedTicket: false, event: { numberOfBarcodes: 1 } });
  expect(order?.attendees[0]?.barcodes?.[0]?.barcode).toBe(code);
});

it('leaves an order as it is when no other copy has what it lacks', () => {
  const { event: _, ...response } = buildOrder({ attendees: [{ barcodes: [buildBarcode('code')] }] });
  const order = mapOrderResponseToClientData(response);
  // `toBe` asks for the very same object: an equal copy must not replace the first.
  expect(newestOrders([order, { ...order }, order])[0]).toBe(order);
});
