import { isOutcomeUnknown, useOneAtATime } from 'attendee-common';
import { useState } from 'react';
import { CancellationStatus } from 'refunds';
import { cancelFreeOrder } from '../orderActions/orderCalls';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** The user's attempt to give a free order back, for as long as its screen stands. */
export function useOrderCancellation(orderId: string, onEnd: () => void) {
  const [status, setStatus] = useState<CancellationStatus>(CancellationStatus.PENDING);

  const [cancel] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.CANCEL_EVENT_ATTEMPT });
    try {
      await cancelFreeOrder(orderId);
      trackEvent({ action: HEAP_EVENTS.CANCEL_EVENT_SUCCESS });
      setStatus(CancellationStatus.COMPLETED);
    } catch (error) {
      // It has been reported, and the banner tells the user. The platform also refuses what it has cancelled already.
      const isUnknown = isOutcomeUnknown(error) || status === CancellationStatus.UNKNOWN;
      setStatus(isUnknown ? CancellationStatus.UNKNOWN : CancellationStatus.ERRORED);
    }
    onEnd();
  });

  return { status, cancel };
}
