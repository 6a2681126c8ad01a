import { useAccountMutation } from 'attendee-common';
import { useRef } from 'react';
import type { RefundRequestBody } from '../data/refundService/refundService';
import { saveRefundRequestDetails } from '../data/storedRequest/refundRequestStore';
import type { ReviewedRefund } from '../refundRecords';
import { submitRefundRequest } from './submitRefundRequest';

/** Submits the request and stores it. `onSuccess` also runs if the screen has been left in the meantime. */
export function useConfirmRequest(props: ReviewedRefund, method: string, onSuccess: () => void) {
  // Not `isPending`: a second press can come before the next render, or while the screen slides out after a success.
  const isSent = useRef(false);
  const { mutate, data, isPending } = useAccountMutation({
    mutationFn: submitRefundRequest,
    async onSuccess(outcome) {
      if ('error' in outcome) {
        isSent.current = false;
        return;
      }
      await saveRefundRequestDetails(outcome.id, props, method);
      onSuccess();
    },
  });

  function execute(body: RefundRequestBody) {
    if (isSent.current) return;
    isSent.current = true;
    mutate(body);
  }

  return { execute, loading: isPending, error: data && 'error' in data ? data.error : undefined };
}
