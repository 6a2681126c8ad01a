import { useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsSubmittingRefund } from 'refunds';

interface Options {
  orderId: string;
  hasRefundRequest: boolean;
  refresh: () => void;
  /** Called when the order turns out to hold a request that it did not hold before the flow. */
  onRequested: () => void;
}

/**
 * The refund flow only steps back and does not say how it ended. The cached order may still count as fresh, and would
 * offer a refund that has just been requested, so it is fetched again. A user who leaves during the submission is
 * back before the service has the request; the refresh waits for its response.
 */
export function useReturnFromRefundFlow({ orderId, hasRefundRequest, refresh, onRequested }: Options) {
  const isFlowShown = useNavigationState(({ routes, index }) => routes[index]?.name === 'RefundRequest');
  const isInFlow = useIsSubmittingRefund(orderId) || isFlowShown;
  const wasInFlow = useRef(false);
  const handleReturn = useEffectEvent(() => (hasRefundRequest ? onRequested() : refresh()));

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when the refresh has brought the request
  useEffect(() => {
    if (isInFlow) wasInFlow.current = true;
    else if (wasInFlow.current) handleReturn();
  }, [isInFlow, hasRefundRequest]);
}
