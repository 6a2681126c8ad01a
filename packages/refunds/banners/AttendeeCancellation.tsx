import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { RefundRequestBanner } from './RefundRequestBanner';

/** Where the user's attempt to cancel an order stands. */
export const CancellationStatus = {
  PENDING: 'pending',
  COMPLETED: 'completed',
  ERRORED: 'errored',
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
  const t = useT();
  if (status === CancellationStatus.ERRORED) {
    return (
      <RefundRequestBanner icon={icons.custom.SymbolAlertCircle} text={t('Order cancellation failed')} />
    );
  }
  if (status !== CancellationStatus.COMPLETED) return null;
  const text =
    number === total
      ? t('Cancellation complete ')
      : t('{number, plural, one {{number} ticket} other {{number}x tickets}} canceled', { number });
  return <RefundRequestBanner icon={icons.custom.SymbolCheckmarkCircle} text={text} />;
}
