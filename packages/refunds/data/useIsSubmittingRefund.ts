import { useIsMutating } from '@tanstack/react-query';
import { accountQueryClient } from 'attendee-common';

/** Whether a request for this order awaits its response. It outlives the screen that sent it. */
export const useIsSubmittingRefund = (order: string) =>
  useIsMutating({ mutationKey: submissionKey(order) }, accountQueryClient) > 0;

/** For press handlers: a second press can come before the next render. */
export const isSubmittingRefund = (order: string) =>
  accountQueryClient.isMutating({ mutationKey: submissionKey(order) }) > 0;

export const submissionKey = (order: string) => ['refunds', 'submission', order];
