import { PRESS_PAUSE, useAccountMutation, whileSameAccount } from 'attendee-common';
import { tracedRequest } from '../flowQueries';
import { refreshOrder } from '../order/useOrderDetails';
import { mayHaveGoneThrough, TICKET_NOT_CHANGEABLE } from './failures';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';

/** `onSuccess` doesn't run if the user has left the screen in the meantime. */
export function useStartTransfer(onSuccess: (redirectUrl: string) => void) {
  const { mutateAsync, isPending, error } = useAccountMutation({
    async mutationFn(params: TransferStartParams) {
      await requireTicket(params);
      return tracedRequest('StartTransfer', 'redirect_url', () => startTransfer(params));
    },
    onError(failure, { order }) {
      if (mayHaveGoneThrough(failure)) void refreshOrder(order);
    },
  });

  /** Ends once the transfer's page covers the screen, whose button takes presses until then. */
  async function execute(params: TransferStartParams) {
    await mutateAsync(params, { onSuccess: response => onSuccess(response.redirect_url) });
    await new Promise<void>(resolve => setTimeout(resolve, PRESS_PAUSE));
  }

  return { execute, loading: isPending, error };
}

/** The flow shows a saved copy of the order, and the ticket may have been refunded since. */
async function requireTicket({ order: orderId, attendee }: TransferStartParams) {
  // Rejects after a change of user, so that nothing is started in the next one's name.
  const order = await whileSameAccount(refreshOrder(orderId));
  if (order && !order.items.some(({ id }) => id === attendee)) throw TICKET_NOT_CHANGEABLE;
}
