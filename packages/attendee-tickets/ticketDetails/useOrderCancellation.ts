import { AccountChangedError, isOutcomeUnknown, useOneAtATime, whileSameAccount } from 'attendee-common';
import { useState } from 'react';
import { CancellationStatus } from 'refunds';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { updateOpenedOrder } from '../data/orders/openedOrders';
import { cancelFreeOrder } from '../orderActions/orderCalls';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** The user's attempt to give a free order back, for as long as its screen stands. */
export function useOrderCancellation(orderId: string, order: ClientOrder, onEnd: () => void) {
  const [status, setStatus] = useState<CancellationStatus>(CancellationStatus.PENDING);

  const [cancel] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.CANCEL_EVENT_ATTEMPT });
    try {
      await whileSameAccount(cancelFreeOrder(orderId));
      trackEvent({ action: HEAP_EVENTS.CANCEL_EVENT_SUCCESS });
      updateOpenedOrder(order, cancelled);
      setStatus(CancellationStatus.COMPLETED);
    } catch (error) {
      if (error instanceof AccountChangedError) return;
      // It has been reported, and the banner tells the user. The platform also refuses what it has cancelled already.
      const isUnknown = isOutcomeUnknown(error) || status === CancellationStatus.UNKNOWN;
      setStatus(isUnknown ? CancellationStatus.UNKNOWN : CancellationStatus.ERRORED);
    }
    onEnd();
  });

  return { status, cancel };
}

const cancelled = (order: ClientOrder): ClientOrder => ({
  ...order,
  event: { ...order.event, numberOfBarcodes: 0 },
  attendees: order.attendees.map(attendee => ({ ...attendee, cancelled: true })),
});
