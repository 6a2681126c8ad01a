import { useAccountMutation } from 'attendee-common';
import { useRef } from 'react';
import type { RefundRequestBody } from '../data/refundService/refundService';
import { saveRefundRequestDetails } from '../data/storedRequest/refundRequestStore';
import { isSubmittingRefund, submissionKey, useIsSubmittingRefund } from '../data/useIsSubmittingRefund';
import type { ReviewedRefund } from '../refundRecords';
import { submitRefundRequest } from './submitRefundRequest';

/** Submits the request and stores it. `onSuccess` also runs if the screen has been left in the meantime. */
export function useConfirmRequest(
  order: string,
  props: ReviewedRefund,
  method: string,
  onSuccess: () => void,
) {
  // The button still takes presses while the screen closes.
  const isAccepted = useRef(false);
  const loading = useIsSubmittingRefund(order);
  const { mutate, data } = useAccountMutation({
    mutationKey: submissionKey(order),
    mutationFn: submitRefundRequest,
    // Until the user signs out, `submitRefundRequest` has to know of earlier submissions.
    gcTime: Number.POSITIVE_INFINITY,
    async onSuccess(outcome) {
      if ('error' in outcome) return;
      isAccepted.current = true;
      await saveRefundRequestDetails(outcome.id, props, method);
      onSuccess();
    },
  });

  function execute(body: RefundRequestBody) {
    if (!isAccepted.current && !isSubmittingRefund(order)) mutate(body);
  }

  const failure = data && 'error' in data ? data : undefined;
  return { execute, loading, error: failure?.error, notice: failure?.notice };
}
