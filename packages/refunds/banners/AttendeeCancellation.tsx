/*
 * Turns the outcome of an order cancellation into a banner. The exported component picks one of
 * four small ones by status and, once completed, by comparing the cancelled count with the order's
 * total. They pass a text but no title, so the shared banner also uses that text as its spoken
 * label, and without a press handler the card stays disabled. The attempt count is handed through
 * to the shared banner, which reads the label out when the count is above zero.
 */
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
  attempts?: number;
}

export function AttendeeCancellation({ status, number, total, attempts }: Props) {
  if (status === CancellationStatus.ERRORED) return <AttendeeCancellationError attempts={attempts} />;
  if (status === CancellationStatus.UNKNOWN) return <AttendeeCancellationUnknown attempts={attempts} />;
  // Of the declared statuses only the pending one ends here: no banner appears until the outcome
  // is known.
  if (status !== CancellationStatus.COMPLETED) return null;
  // With 3 of 3 tickets cancelled the text gives no count; with 1 of 3 it reads "1 ticket
  // canceled".
  if (number === total) return <AttendeeFullCancellation attempts={attempts} />;
  return <AttendeePartialCancellation number={number} attempts={attempts} />;
}

type Attempts = Pick<Props, 'attempts'>;

function AttendeeCancellationError({ attempts }: Attempts) {
  const t = useT();
  const text = t('Order cancellation failed');
  return <RefundRequestBanner icon={SymbolAlertCircle} text={text} attempts={attempts} />;
}

function AttendeeCancellationUnknown({ attempts }: Attempts) {
  const t = useT();
  const text = t('Something went wrong. Your order may have been canceled.');
  return <RefundRequestBanner icon={SymbolAlertCircle} text={text} attempts={attempts} />;
}

function AttendeeFullCancellation({ attempts }: Attempts) {
  const t = useT();
  const text = t('Cancellation complete ');
  return <RefundRequestBanner icon={SymbolCheckmarkCircle} text={text} attempts={attempts} />;
}

function AttendeePartialCancellation({ number, attempts }: Attempts & { number: number }) {
  const t = useT();
  const text = t('{number, plural, one {{number} ticket} other {{number}x tickets}} canceled', { number });
  return <RefundRequestBanner icon={SymbolCheckmarkCircle} text={text} attempts={attempts} />;
}
