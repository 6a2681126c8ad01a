import { type ScreenText, useT } from 'attendee-common';
import { estimatedRefundDate } from '../dates/estimatedRefundDate';
import { EventActionRefund } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  /** Refunded tickets. */
  number: number;
  /** The order's tickets. */
  total: number;
  /** The payment method, in words. */
  payment: string;
  processedDate: string;
  onPressDetails?: () => void;
}

/** A full or a partial refund that has been approved. */
export function ApprovedBanner({ onPressDetails, ...refund }: Props) {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t('Refund approved')}
      text={approvedText(t, refund)}
      cta={onPressDetails && t('Details')}
      icon={EventActionRefund}
      onPress={onPressDetails}
    />
  );
}

function approvedText(t: ScreenText, { number, total, payment, processedDate }: Props) {
  const date = estimatedRefundDate(processedDate);
  if (number === total)
    return date && t('Your refund should appear on {payment} by {date}', { payment, date });
  // Even without a date, a partial refund must not read like a full one.
  if (!date)
    return t('{number, plural, one {{number} ticket} other {{number}x tickets}} has been refunded.', {
      number,
    });
  return t(
    '{number, plural, one {{number} ticket} other {{number}x tickets}} has been refunded. Your refund should appear on {payment} by {date}',
    { number, payment, date },
  );
}
