import { URLSearchParams } from 'whatwg-url-minimum';
import type { IntegrableRefundProps } from '../refundRecords';

const REQUIRED_KEYS = [
  'order',
  'event_title',
  'event_image',
  'event_date',
  'event_order',
  'payment_name',
  'payment_email',
  'policy',
  'display_summary',
] as const;

/** Throws for a link that lacks its query or one of the keys. */
export function toIntegrableRefundProps(link: string | undefined): IntegrableRefundProps {
  const query = (link ?? '').split('?')[1];
  if (!query) throw new Error('Invalid URI: missing query string');

  const params = new URLSearchParams(query);
  const missing = REQUIRED_KEYS.filter(key => !params.has(key));
  if (missing.length > 0) throw new Error(`Missing required query parameter(s): ${missing.join(', ')}`);

  const text = (key: (typeof REQUIRED_KEYS)[number]) => params.get(key) ?? '';
  return {
    order: text('order'),
    event: {
      title: text('event_title'),
      image: text('event_image'),
      date: text('event_date'),
      order: text('event_order'),
    },
    items: [],
    displaySummary: text('display_summary') !== '',
    payment: { name: text('payment_name'), email: text('payment_email') },
    policy: text('policy'),
  };
}
