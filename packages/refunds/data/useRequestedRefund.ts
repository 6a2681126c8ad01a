import { type MutationFilters, useMutationState } from '@tanstack/react-query';
import { accountQueryClient, asRecord } from 'attendee-common';
import type { RefundRequestBody } from './refundService/refundService';
import { submissionKey } from './useIsSubmittingRefund';

/** The request for this order that the service has taken since the user signed in. The order may not show it yet. */
export function useRequestedRefund(order: string) {
  const [request] = useMutationState(
    {
      filters: accepted(order),
      select({ state }) {
        const { reason, message } = state.variables as RefundRequestBody;
        return { id: String(asRecord(state.data)?.id), reason: String(reason), message };
      },
    },
    accountQueryClient,
  );
  return request;
}

export const hasRequestedRefund = (order: string) =>
  accountQueryClient.getMutationCache().find(accepted(order)) !== undefined;

const accepted = (order: string): MutationFilters => ({
  mutationKey: submissionKey(order),
  predicate: ({ state }) => asRecord(state.data)?.id !== undefined,
});
