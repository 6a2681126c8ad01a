import { type ScreenText, useT } from 'attendee-common';
import { EventActionRefund } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  /** The payment method, in words. */
  payment: string;
  /** When the money should have arrived, already formatted; missing where that is not known. */
  date: string | undefined;
  /** Without it the banner has no call to action. */
  onPressDetails?: () => void;
}

interface PartialProps extends Props {
  /** Refunded tickets. */
  number: number;
}

export function FullRefundRequestApproved({ payment, date, onPressDetails }: Props) {
  const t = useT();
  const text = date && t('Your refund should appear on {payment} by {date}', { payment, date });
  return <Approved text={text} onPressDetails={onPressDetails} />;
}

export const FullRefundRequestApprovedDetails = (props: Omit<Props, 'onPressDetails'>) => (
  <FullRefundRequestApproved {...props} />
);

export function PartialRefundRequestApproved({ onPressDetails, ...refund }: PartialProps) {
  const t = useT();
  return <Approved text={partialText(t, refund)} onPressDetails={onPressDetails} />;
}

export const PartialRefundRequestApprovedDetails = (props: Omit<PartialProps, 'onPressDetails'>) => (
  <PartialRefundRequestApproved {...props} />
);

function Approved({ text, onPressDetails }: { text?: string; onPressDetails?: () => void }) {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t('Refund approved')}
      text={text}
      cta={onPressDetails && t('Details')}
      icon={EventActionRefund}
      onPress={onPressDetails}
    />
  );
}

function partialText(t: ScreenText, { number, payment, date }: PartialProps) {
  if (date) {
    return t(
      '{number, plural, one {{number} ticket} other {{number}x tickets}} has been refunded. Your refund should appear on {payment} by {date}',
      { number, payment, date },
    );
  }
  // Neither a date nor a count: the order does not list the request's items yet.
  if (number === 0) return undefined;
  // Even without a date, a partial refund must not read like a full one.
  return t('{number, plural, one {{number} ticket} other {{number}x tickets}} has been refunded.', {
    number,
  });
}
