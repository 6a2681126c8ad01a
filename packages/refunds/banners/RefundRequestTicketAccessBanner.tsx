/*
 * Maps the order's raw status string to a known request status and shows the matching banner, each
 * with a "Details" link that calls the given handler. The approved case first looks up the payment
 * method by order id, then passes it on with the estimated arrival date to the full or the partial
 * variant. The shared banner does the drawing.
 */
import { useT } from 'attendee-common';
import { fromTicketRefundRequestStatus, RefundRequestStatus } from '../data/RefundRequestStatus';
import { useGetPaymentMethod } from '../data/useGetPaymentMethod';
import { estimatedRefundDate } from '../dates/estimatedRefundDate';
import { FullRefundRequestApproved, PartialRefundRequestApproved } from './approvedBanners';
import { EventActionRefund, SignalCancel } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  order: string;
  /** As the order names it. */
  status: string;
  /** Refunded tickets. */
  number: number;
  /** The order's tickets. */
  total: number;
  /** When the request was processed; may be empty. */
  date: string;
  attempts?: number;
  /** Opens the request. */
  onPressed: () => void;
}

/** Where an order's refund request stands, above its tickets. */
export function RefundRequestTicketAccessBanner(props: Props) {
  // The raw string is mapped first, so an unfamiliar value such as 'refunded' becomes unknown and,
  // like 'disputed', shows nothing.
  switch (fromTicketRefundRequestStatus(props.status)) {
    case RefundRequestStatus.PENDING:
      return <RefundRequested {...props} />;
    case RefundRequestStatus.APPROVED:
      return <RefundRequestApproved {...props} />;
    case RefundRequestStatus.DECLINED:
      return <RefundRequestDeclined onPressDetails={props.onPressed} />;
    default:
      return null;
  }
}

/**
 * Only this variant forwards the attempt count, so a pending request is read out after the user's
 * own attempt, while approved and declined ones are not.
 */
function RefundRequested({ attempts, onPressed }: Props) {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t('Refund requested')}
      text={t('We’ll email you when the organizer responds, typically within 5 business days')}
      cta={t('Details')}
      icon={EventActionRefund}
      attempts={attempts}
      onPress={onPressed}
    />
  );
}

function RefundRequestApproved({ order, number, total, date, onPressed }: Props) {
  // The hook sits in this component rather than in the switch, so that the payment method is
  // looked up for approved requests alone.
  const { response: payment } = useGetPaymentMethod(order);
  // Until the lookup has a response, and where it yields none, there is no banner, as its text
  // could not say where the money goes.
  if (!payment) return null;
  const refund = { payment, date: estimatedRefundDate(date), onPressDetails: onPressed };
  return number === total ? (
    <FullRefundRequestApproved {...refund} />
  ) : (
    <PartialRefundRequestApproved {...refund} number={number} />
  );
}

function RefundRequestDeclined({ onPressDetails }: { onPressDetails: () => void }) {
  const t = useT();
  return (
    <RefundRequestBanner
      title={t('Refund declined')}
      text={t('See details or contact the organizer directly')}
      cta={t('Details')}
      icon={SignalCancel}
      onPress={onPressDetails}
    />
  );
}
