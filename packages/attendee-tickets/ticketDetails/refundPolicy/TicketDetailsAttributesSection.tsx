import { useT } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { useIsSubmittingRefund, useOrderStatus } from 'refunds';
import type { ClientOrder } from '../../data/orders/ClientOrder';
import { orderOutcome } from '../../data/orders/orderOutcome';
import { useIsRequestingRefund } from '../../legacyRefund/useIsRequestingRefund';
import {
  TicketGeneralAttributesText,
  TicketGeneralAttributesTextButton,
  TicketGeneralAttributesTitle,
  TicketVerticalGroup,
} from '../../screenFrame/attributeTexts/TicketGeneralAttributes';
import { isRefundAllowed } from './isRefundAllowed';
import { refundPolicyText } from './refundPolicyText';
import { useRequestRefund } from './useRequestRefund';

interface Props {
  orderDetail: ClientOrder;
  isFree: boolean;
  /** The ticket is rendered as a picture to share. */
  shouldHideInSharedImage: boolean;
}

/** The refund policy of an order that has been paid for, and the way to ask for the money back. */
export function TicketDetailsAttributesSection({ orderDetail, isFree, shouldHideInSharedImage }: Props) {
  if (shouldHideInSharedImage || isFree || orderDetail.isGiftedTicket) return null;
  return <RefundPolicy order={orderDetail} />;
}

function RefundPolicy({ order }: { order: ClientOrder }) {
  const t = useT();
  const status = useOrderStatus(order.id);
  const [requestRefund, isOpening] = useRequestRefund(order, status);
  const isInFlow = useIsSubmittingRefund(order.id);
  const isSubmitting = useIsRequestingRefund(order.id) || isInFlow;
  // What can be refunded changes with the order. The first time the lookup is running already.
  const readStatusAgain = useEffectEvent(status.retry);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when the order has changed
  useEffect(() => {
    readStatusAgain();
  }, [order]);
  if (status.loading && !status.hasEnded) return null;

  const hasRequest = order.refundRequests.length > 0 || isSubmitting;
  const canRequest = isRefundAllowed(order) && !hasRequest && !orderOutcome(order);
  return (
    <TicketSimpleAttributeGroup
      title={t('Refund policy', { _context: 'Title for refund policy section' })}
      text={refundPolicyText(t, order)}
      buttonText={
        canRequest ? t('Request refund', { _context: 'Button text to request a refund' }) : undefined
      }
      isBusy={isOpening}
      onPress={requestRefund}
    />
  );
}

interface GroupProps {
  title: string;
  text: string;
  buttonText?: string;
  isBusy: boolean;
  onPress: () => void;
}

const TicketSimpleAttributeGroup = ({ title, text, buttonText, ...button }: GroupProps) => (
  <TicketVerticalGroup>
    <TicketGeneralAttributesTitle title={title} />
    <TicketGeneralAttributesText title={text} />
    {buttonText && <TicketGeneralAttributesTextButton title={buttonText} {...button} />}
  </TicketVerticalGroup>
);
