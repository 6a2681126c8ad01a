import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ScreenText, useMixedLinkTo, useT, withQuery } from 'attendee-common';
import type { IntegrableRefundProps, OrderInfo, RefundItem } from 'refunds';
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
  if (!isRefundedInFull(order, item)) return flow;
  return {
    ...flow,
    refund: toRefundInfo(order, [item.id]),
    selected: [{ attendeeId: item.id }],
    skipItemSelection: true,
  };
}

/** The order only knows what was paid. The review must not promise more than the service gives back. */
function isRefundedInFull({ attendees, costs }: ClientOrder, item: RefundItem): boolean {
  const paid = attendees.find(({ id }) => id === item.id)?.costs.basePrice;
  const { value, currency } = item.costs.basePrice;
  return paid?.value === value && [paid.currency, costs.basePrice.currency].every(each => each === currency);
}
