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

/**
 * Throws for a link that lacks its query or one of the keys. Anybody can write a link, so only the order's id is read:
 * what the link says about the order would pass for the app's own words.
 */
export function toIntegrableRefundProps(link: string | undefined): IntegrableRefundProps {
  const query = (link ?? '').split('?')[1];
  if (!query) throw new Error('Invalid URI: missing query string');

  const params = new URLSearchParams(query);
  const missing = REQUIRED_KEYS.filter(key => !params.has(key));
  if (missing.length > 0) throw new Error(`Missing required query parameter(s): ${missing.join(', ')}`);

  const order = params.get('order') ?? '';
  return {
    order,
    event: { title: '', image: '', date: '', order },
    items: [],
    displaySummary: Boolean(params.get('display_summary')),
    payment: { name: '', email: '' },
    policy: '',
  };
}
