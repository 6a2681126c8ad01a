/*
 * Chooses the banner for a refund request by its status and fills in the approved one. Approved
 * requests split into full and partial by comparing the refunded count with the order's total, and
 * the processing date is turned into an estimated arrival date on the way. No variant gets a press
 * handler or a call to action, so the card is a disabled button here.
 */
import { useT } from 'attendee-common';
import { RefundRequestStatus } from '../data/RefundRequestStatus';
import { estimatedRefundDate } from '../dates/estimatedRefundDate';
import { FullRefundRequestApprovedDetails, PartialRefundRequestApprovedDetails } from './approvedBanners';
import { EventActionRefund, SignalCancel } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  status: RefundRequestStatus;
  /** Refunded tickets. */
  number: number;
  /** The order's tickets. */
  total: number;
  /** When the request was processed. */
  date: string;
  method: string;
}

/** Where a request stands, on its own screen. */
export function RefundRequestDetailsBanner(props: Props) {
  switch (props.status) {
    case RefundRequestStatus.PENDING:
      return <RefundRequestedDetails />;
    case RefundRequestStatus.APPROVED:
      // The approved text names the payment method, so without one no banner is shown.
      return props.method ? <RefundRequestApprovedDetails {...props} /> : null;
    case RefundRequestStatus.DECLINED:
      return <RefundRequestDeclinedDetails />;
    // Disputed and unknown requests have no banner.
    default:
      return null;
  }
}

function RefundRequestedDetails() {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t('Refund requested')}
      text={t(
        'We’ll email you when the organizer responds, typically within 5 business days. If approved, we’ll refund your original payment method.',
      )}
      icon={EventActionRefund}
    />
  );
}

function RefundRequestApprovedDetails({ number, total, date, method }: Props) {
  // The estimate can be undefined; the approved banners then leave out the sentence about arrival.
  const refund = { payment: method, date: estimatedRefundDate(date) };
  return number === total ? (
    <FullRefundRequestApprovedDetails {...refund} />
  ) : (
    <PartialRefundRequestApprovedDetails {...refund} number={number} />
  );
}

function RefundRequestDeclinedDetails() {
  const t = useT();
  return <RefundRequestBanner title={t('Refund declined')} icon={SignalCancel} />;
}
