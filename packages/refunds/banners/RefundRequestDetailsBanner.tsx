import { useT } from 'attendee-common';
import { RefundRequestStatus } from '../data/RefundRequestStatus';
import { ApprovedBanner } from './ApprovedBanner';
import { EventActionRefund, SignalCancel } from './icons';
import { RefundRequestBanner } from './RefundRequestBanner';

interface Props {
  status: RefundRequestStatus;
  number: number;
  total: number;
  /** When the request was processed. */
  date: string;
  method: string;
}

/** Where a request stands, on its own screen. */
export function RefundRequestDetailsBanner({ status, number, total, date, method }: Props) {
  const t = useT();
  switch (status) {
    case RefundRequestStatus.PENDING:
      return (
        <RefundRequestBanner
          title={t('Refund requested')}
          text={t(
            'We’ll email you when the organizer responds, typically within 5 business days. If approved, we’ll refund your original payment method.',
          )}
          icon={EventActionRefund}
        />
      );
    case RefundRequestStatus.APPROVED:
      return method ? (
        <ApprovedBanner number={number} total={total} payment={method} processedDate={date} />
      ) : null;
    case RefundRequestStatus.DECLINED:
      return <RefundRequestBanner title={t('Refund declined')} icon={SignalCancel} />;
    default:
      return null;
  }
}
