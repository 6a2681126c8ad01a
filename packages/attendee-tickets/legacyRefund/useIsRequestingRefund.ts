import { useIsMutating } from '@tanstack/react-query';
import { accountQueryClient } from 'attendee-common';

/** Whether a request by the form awaits its response. It outlives the form, and other roots show the order, too. */
export const useIsRequestingRefund = (orderId: string) =>
  useIsMutating({ mutationKey: refundRequestKey(orderId) }, accountQueryClient) > 0;

export const refundRequestKey = (orderId: string) => ['tickets', 'refundRequest', orderId];
