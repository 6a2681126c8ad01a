import { PRESS_PAUSE, pause, useAccountMutation, whileSameAccount } from 'attendee-common';
import { tracedRequest } from '../flowQueries';
import type { ChangesEvent } from '../order/ChangesOrder';
import { refreshOrder } from '../order/useOrderDetails';
import { mayHaveGoneThrough, TICKET_HAS_CHANGED } from './failures';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';

interface Transfer extends TransferStartParams {
  /** The event that the ticket moves away from, or stays at. */
  originalEvent: ChangesEvent['id'];
}

/** `onSuccess` doesn't run if the user has left the screen in the meantime. */
export function useStartTransfer(onSuccess: (redirectUrl: string) => void) {
  const { mutateAsync, isPending, error } = useAccountMutation({
    async mutationFn(params: Transfer) {
      await requireSameTicket(params);
      return tracedRequest('StartTransfer', 'redirect_url', () => startTransfer(params));
    },
    onError(failure, { order }) {
      if (mayHaveGoneThrough(failure)) void refreshOrder(order);
    },
  });

  /** Goes on until the transfer's page covers the screen, so that a second press starts no second transfer. */
  async function execute(params: Transfer) {
    await mutateAsync(params, { onSuccess: response => onSuccess(response.redirect_url) });
    await pause(PRESS_PAUSE);
  }

  return { execute, loading: isPending, error };
}

/** The flow shows a saved copy of the order, and the ticket may have been refunded or moved since. */
async function requireSameTicket({ order: orderId, attendee, originalEvent }: Transfer) {
  // Rejects after a change of user, so that nothing is started in the next one's name.
  const order = await whileSameAccount(refreshOrder(orderId));
  if (!order) return;
  const isThere = order.items.some(({ id }) => id === attendee);
  if (!isThere || String(order.event.id) !== String(originalEvent)) throw TICKET_HAS_CHANGED;
}
