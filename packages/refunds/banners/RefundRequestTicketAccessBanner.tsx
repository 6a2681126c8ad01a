import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  order: string;
  /** As the order names it. */
  status: string;
  /** Refunded tickets. */
  number: number;
  /** The order's tickets. */
  total: number;
  /** When the request was dealt with. */
  date: string;
  /** Opens the request. */
  onPressed: () => void;
}

/** Where an order's refund request stands. An approved one says nothing until the refund service can be asked. */
export function RefundRequestTicketAccessBanner({ status, onPressed }: Props) {
  const t = useT();
  if (status === 'pending') {
    return (
      <RefundRequestBanner
        title={t('Refund requested')}
        text={t('We’ll email you when the organizer responds, typically within 5 business days')}
        cta={t('Details')}
        icon={icons.custom.EventActionRefund}
        onPress={onPressed}
      />
    );
  }
  if (status === 'denied') {
    return (
      <RefundRequestBanner
        title={t('Refund declined')}
        text={t('See details or contact the organizer directly')}
        cta={t('Details')}
        icon={icons.custom.SignalCancel}
        onPress={onPressed}
      />
    );
  }
  return null;
}
