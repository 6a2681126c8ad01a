import { useT } from 'attendee-common';
import { announce, type IconComponent } from 'pellucine';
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

export function AttendeeCancellation({ status, number, total, attempts = 0 }: Props) {
  if (status === CancellationStatus.ERRORED) return <AttendeeCancellationError attempts={attempts} />;
  if (status === CancellationStatus.UNKNOWN) return <AttendeeCancellationUnknown attempts={attempts} />;
  if (status !== CancellationStatus.COMPLETED) return null;
  return number === total ? (
    <AttendeeFullCancellation attempts={attempts} />
  ) : (
    <AttendeePartialCancellation number={number} attempts={attempts} />
  );
}

type Attempts = Required<Pick<Props, 'attempts'>>;

function AttendeeCancellationError({ attempts }: Attempts) {
  const t = useT();
  const text = t('Order cancellation failed');
  return <SpokenBanner icon={SymbolAlertCircle} text={text} attempts={attempts} />;
}

function AttendeeCancellationUnknown({ attempts }: Attempts) {
  const t = useT();
  const text = t('Something went wrong. Your order may have been canceled.');
  return <SpokenBanner icon={SymbolAlertCircle} text={text} attempts={attempts} />;
}

function AttendeeFullCancellation({ attempts }: Attempts) {
  const t = useT();
  const text = t('Cancellation complete ');
  return <SpokenBanner icon={SymbolCheckmarkCircle} text={text} attempts={attempts} />;
}

function AttendeePartialCancellation({ number, attempts }: Attempts & { number: number }) {
  const t = useT();
  const text = t('{number, plural, one {{number} ticket} other {{number}x tickets}} canceled', { number });
  return <SpokenBanner icon={SymbolCheckmarkCircle} text={text} attempts={attempts} />;
}

function SpokenBanner({ icon, text, attempts }: Attempts & { icon: IconComponent; text: string }) {
  useEffect(() => {
    if (attempts > 0) announce(text);
  }, [attempts, text]);
  return <RefundRequestBanner icon={icon} text={text} />;
}
