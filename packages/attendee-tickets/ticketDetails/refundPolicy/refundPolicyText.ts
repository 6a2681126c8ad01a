/*
 * Puts an order's refund policy into one translated sentence, shown in the ticket and reused by
 * the refund flow where there is no deadline. The two policies without a number of days are
 * handled first.
 */
import type { t as translate } from 'attendee-common';
import type { ClientOrder } from '../../data/orders/ClientOrder';

type Translate = typeof translate;

/** Until when, or whether at all, the organizer gives money back. */
export function refundPolicyText(t: Translate, order: ClientOrder | undefined): string {
  if (!order) return '';
  const policy = order.event.refundPolicy;
  if (policy?.refundPolicy === 'not_defined') {
    return t('The organizer will review refund requests on a case-by-case basis', {
      _context: 'Text for not defined refund policy',
    });
  }
  if (policy?.refundPolicy === 'no_refunds') {
    return t('No refunds', { _context: 'Text for no refunds policy' });
  }
  // A missing or empty number reads as 0 days. It stays a string, so only exactly '1' gets the
  // singular.
  const days = policy?.validityDays || '0';
  return [
    t('Refunds up to ', { _context: 'Text for up to refund policy' }),
    days,
    days === '1' ? t(' day', { _context: 'Text for day' }) : t(' days', { _context: 'Text for days' }),
    t(' before the event', { _context: 'Text for before event' }),
  ].join('');
}
