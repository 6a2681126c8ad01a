/*
 * Checks that a refund link yields its order id and its summary flag but none of its other texts,
 * and that a link without a query or without a key is refused.
 */
import { toIntegrableRefundProps } from './toIntegrableRefundProps';

/**
 * Lacks `policy` and `display_summary`, so on its own it serves as the incomplete link.
 * `event_order` is 8 to show that both order fields come from `order`, 7.
 */
const QUERY =
  'order=7&event_title=Late+Jazz&event_image=&event_date=May%204&event_order=8&payment_name=Maya&payment_email=m%40example.com';

it.each([
  ['1', true],
  ['', false],
])('reads no texts from a link, whose display_summary is "%s"', (value, displaySummary) => {
  expect(toIntegrableRefundProps(`x?${QUERY}&policy=a=b&display_summary=${value}`)).toStrictEqual({
    order: '7',
    event: { title: '', image: '', date: '', order: '7' },
    items: [],
    displaySummary,
    payment: { name: '', email: '' },
    policy: '',
  });
});

it.each([
  [undefined, 'Invalid URI: missing query string'],
  ['x?', 'Invalid URI: missing query string'],
  [`x?${QUERY}`, 'Missing required query parameter(s): policy, display_summary'],
])('refuses %s', (link, message) => expect(() => toIntegrableRefundProps(link)).toThrow(message));
