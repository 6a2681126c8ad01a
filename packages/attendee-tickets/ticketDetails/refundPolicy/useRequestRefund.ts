import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ScreenText, useMixedLinkTo, useT, withQuery } from 'attendee-common';
import type { IntegrableRefundProps, OrderInfo } from 'refunds';
import type { ClientOrder } from '../../data/orders/ClientOrder';
import { getFormattedDate, refundRequestDeadline } from '../../formatting/ticketDates';
import type { TicketsRoutes } from '../../TicketsRoutes';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { toRefundInfo } from './toRefundInfo';

/** Leads to the refund flow for orders that the refund service takes, and to our own form for the others. */
export function useRequestRefund(order: ClientOrder, status: OrderInfo | undefined) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const navigation = useNavigation<NavigationProp<TicketsRoutes>>();

  return () => {
    trackEvent({ action: HEAP_EVENTS.REQUEST_REFUND });
    if (!status?.eligible) linkTo(withQuery('/RequestRefund', { order_id: order.id }));
    else if (status.items.length > 0)
      navigation.navigate('RefundRequest', { ...refundFlowOf(order, status, t) });
  };
}

function refundFlowOf(order: ClientOrder, status: OrderInfo, t: ScreenText): IntegrableRefundProps {
  const { id, event, name = '', email = '' } = order;
  const { items, displaySummary } = status;
  const flow = {
    order: id,
    event: {
      title: event.title,
      image: event.logoUrl ?? '',
      date: getFormattedDate(event.start, event.isOnlineEvent).fullDate,
      order: id,
    },
    items,
    displaySummary,
    payment: { name, email },
    policy: t('Refunds available until {day}', {
      day: refundRequestDeadline(event.start, Number(event.refundPolicy?.validityDays)),
      _context: 'Refunds available until day',
    }),
  };
  const [item, ...others] = items;
  if (!item || others.length > 0) return flow;
  // The item selection uses the service's amounts.
  if (!knowsPrice(order, item.id)) return flow;
  return {
    ...flow,
    refund: toRefundInfo(order, [item.id]),
    selected: [{ attendeeId: item.id }],
    skipItemSelection: true,
  };
}

/** A missing amount would be shown as zero, and one without its currency with the wrong decimals. */
function knowsPrice({ attendees, costs }: ClientOrder, attendeeId: string): boolean {
  const price = attendees.find(({ id }) => id === attendeeId)?.costs.basePrice;
  return price?.value !== undefined && price.currency !== '' && costs.basePrice.currency !== '';
}
