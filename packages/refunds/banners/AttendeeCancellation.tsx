import { type ScreenText, useT } from 'attendee-common';
import { announce } from 'pellucine';
import { useEffect } from 'react';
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
  /** How often the user has tried on this visit. Each outcome is read out, but not that of an earlier visit. */
  attempts?: number;
}

export function AttendeeCancellation({ attempts = 0, ...cancellation }: Props) {
  const t = useT();
  const text = cancellationText(t, cancellation);
  useEffect(() => {
    if (attempts > 0) announce(text);
  }, [attempts, text]);

  if (!text) return null;
  const isComplete = cancellation.status === CancellationStatus.COMPLETED;
  return <RefundRequestBanner icon={isComplete ? SymbolCheckmarkCircle : SymbolAlertCircle} text={text} />;
}

function cancellationText(t: ScreenText, { status, number, total }: Props) {
  switch (status) {
    case CancellationStatus.PENDING:
      return '';
    case CancellationStatus.ERRORED:
      return t('Order cancellation failed');
    case CancellationStatus.UNKNOWN:
      return t('Something went wrong. Your order may have been canceled.');
    case CancellationStatus.COMPLETED:
      return number === total
        ? t('Cancellation complete ')
        : t('{number, plural, one {{number} ticket} other {{number}x tickets}} canceled', { number });
  }
}
