import { type NavigationProp, useNavigation } from '@react-navigation/native';
import {
  type ScreenText,
  timeLimits,
  useIsCurrentScreen,
  useMixedLinkTo,
  useOneAtATime,
  useT,
  withQuery,
  withTimeLimit,
} from 'attendee-common';
import type { IntegrableRefundProps, OrderInfo, RefundItem, useOrderStatus } from 'refunds';
import type { ClientOrder } from '../../data/orders/ClientOrder';
import { getFormattedDate, refundRequestDeadline } from '../../formatting/ticketDates';
import type { TicketsRoutes } from '../../TicketsRoutes';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { refundPolicyText } from './refundPolicyText';
import { toRefundInfo } from './toRefundInfo';

/**
 * Leads to the refund flow for orders that the refund service takes, and to our own form for the others. The ticket may
 * have been open for long, so the service is asked once more, but only briefly where there is a former response. Returns
 * the function to press and whether it is busy.
 */
export function useRequestRefund(order: ClientOrder, { response, retry }: ReturnType<typeof useOrderStatus>) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const navigation = useNavigation<NavigationProp<TicketsRoutes>>();
  const isCurrentScreen = useIsCurrentScreen();

  return useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.REQUEST_REFUND });
    const status = response
      ? await withTimeLimit(retry(), timeLimits.optional).catch(() => response)
      : await retry();
    if (!isCurrentScreen()) return;
    if (!status?.eligible) linkTo(withQuery('/RequestRefund', { order_id: order.id }));
    else if (status.items.length > 0)
      navigation.navigate('RefundRequest', { ...refundFlowOf(order, status, t) });
  });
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
    policy: policyOf(order, t),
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

function policyOf(order: ClientOrder, t: ScreenText): string {
  const { start, refundPolicy } = order.event;
  // The organizer decides case by case, so there is no deadline.
  if (refundPolicy?.refundPolicy === 'not_defined') return refundPolicyText(t, order);
  return t('Refunds available until {day}', {
    day: refundRequestDeadline(start, Number(refundPolicy?.validityDays)),
    _context: 'Refunds available until day',
  });
}

/** The order only knows what was paid. The review must not promise more than the service gives back. */
function isRefundedInFull({ attendees, costs }: ClientOrder, item: RefundItem): boolean {
  const paid = attendees.find(({ id }) => id === item.id)?.costs.basePrice;
  const { value, currency } = item.costs.basePrice;
  return paid?.value === value && [paid.currency, costs.basePrice.currency].every(each => each === currency);
}
