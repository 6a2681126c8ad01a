import { useMutationState } from '@tanstack/react-query';
import {
  accountQueryClient,
  PRESS_PAUSE,
  pause,
  useAccountMutation,
  whileSameAccount,
} from 'attendee-common';
import { tracedRequest } from '../flowQueries';
import type { OriginalTicket } from '../order/ChangesOrder';
import { hasTicketChanged } from '../order/hasTicketChanged';
import { isRefusal, mayHaveGoneThrough, TICKET_HAS_CHANGED } from './failures';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';
import { INVENTORY_KEY } from './useEventInventory';

/**
 * `onSuccess` gets no URL if the ticket turns out to have been paid for already. It doesn't run if the user has left the
 * screen in the meantime.
 */
export function useStartTransfer(
  originalTicket: OriginalTicket,
  onSuccess: (redirectUrl: string | undefined) => void,
) {
  const mutationKey = ['changes', 'start', originalTicket];
  // The page for paying was opened for this ticket, or may have been, perhaps by a flow that the user has left since.
  const starts = useMutationState({ filters: { mutationKey } }, accountQueryClient);
  const mayBePaid = starts.some(({ status, error }) => status === 'success' || mayHaveGoneThrough(error));
  const { mutateAsync, isPending, error } = useAccountMutation({
    mutationKey,
    // `mayBePaid` has to know of it until the order shows the payment.
    gcTime: HOUR,
    async mutationFn(params: TransferStartParams) {
      // Rejects after a change of user, so that nothing is started in the next one's name.
      const hasChanged = await whileSameAccount(hasTicketChanged(originalTicket, { hasFallback: true }));
      if (hasChanged && mayBePaid) return undefined;
      if (hasChanged) throw TICKET_HAS_CHANGED;
      return tracedRequest('StartTransfer', 'redirect_url', () => startTransfer(params));
    },
    onError(failure) {
      // So that a step back shows what it offers now.
      if (isRefusal(failure)) void accountQueryClient.resetQueries({ queryKey: INVENTORY_KEY });
    },
  });

  /** Goes on until the transfer's page covers the screen, so that a second press starts no second transfer. */
  async function execute(params: TransferStartParams) {
    await mutateAsync(params, { onSuccess: response => onSuccess(response?.redirect_url) });
    await pause(PRESS_PAUSE);
  }

  return { execute, loading: isPending, error, mayBePaid };
}

const HOUR = 3_600_000;
