import { type MutationFilters, useMutationState } from '@tanstack/react-query';
import { accountQueryClient, asRecord } from 'attendee-common';
import { submissionKey } from './useIsSubmittingRefund';

/** Whether the service has taken a request for this order since the user signed in. The order may not show it yet. */
export const useHasRequestedRefund = (order: string) =>
  useMutationState({ filters: accepted(order) }, accountQueryClient).length > 0;

export const hasRequestedRefund = (order: string) =>
  accountQueryClient.getMutationCache().find(accepted(order)) !== undefined;

const accepted = (order: string): MutationFilters => ({
  mutationKey: submissionKey(order),
  predicate: ({ state }) => asRecord(state.data)?.id !== undefined,
});
