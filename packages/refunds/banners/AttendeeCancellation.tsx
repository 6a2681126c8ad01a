import { useT } from 'attendee-common';
import { SymbolAlertCircle, SymbolCheckmarkCircle } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

/** Where the user's attempt to cancel an order stands. */
export const CancellationStatus = {
  PENDING: 'pending',
  COMPLETED: 'completed',
  ERRORED: 'errored',
  /** It may have gone through. */
  UNKNOWN: 'unknown',
} as const;

export type CancellationStatus = (typeof CancellationStatus)[keyof typeof CancellationStatus];

interface Props {
  status: CancellationStatus;
  /** Cancelled tickets. */
  number: number;
  /** The order's tickets. */
  total: number;
}

export function AttendeeCancellation({ status, number, total }: Props) {
  if (status === CancellationStatus.ERRORED) return <AttendeeCancellationError />;
  if (status === CancellationStatus.UNKNOWN) return <AttendeeCancellationUnknown />;
  if (status !== CancellationStatus.COMPLETED) return null;
  return number === total ? <AttendeeFullCancellation /> : <AttendeePartialCancellation number={number} />;
}

function AttendeeCancellationError() {
  const t = useT();
  return <RefundRequestBanner icon={SymbolAlertCircle} text={t('Order cancellation failed')} />;
}

function AttendeeCancellationUnknown() {
  const t = useT();
  const text = t('Something went wrong. Your order may have been canceled.');
  return <RefundRequestBanner icon={SymbolAlertCircle} text={text} />;
}

function AttendeeFullCancellation() {
  const t = useT();
  return <RefundRequestBanner icon={SymbolCheckmarkCircle} text={t('Cancellation complete ')} />;
}

function AttendeePartialCancellation({ number }: { number: number }) {
  const t = useT();
  const text = t('{number, plural, one {{number} ticket} other {{number}x tickets}} canceled', { number });
  return <RefundRequestBanner icon={SymbolCheckmarkCircle} text={text} />;
}
