import { PRESS_PAUSE, pause, useAccountMutation, whileSameAccount } from 'attendee-common';
import { tracedRequest } from '../flowQueries';
import type { OriginalTicket } from '../order/ChangesOrder';
import { refreshOrder } from '../order/useOrderDetails';
import { mayHaveGoneThrough, TICKET_HAS_CHANGED } from './failures';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';

interface Transfer extends TransferStartParams {
  originalTicket: OriginalTicket;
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

/** The flow shows a saved copy of the order, and the ticket may have been refunded or changed since, also by this flow. */
async function requireSameTicket({ order: orderId, attendee, originalTicket }: Transfer) {
  // Rejects after a change of user, so that nothing is started in the next one's name.
  const order = await whileSameAccount(refreshOrder(orderId));
  if (!order) return;
  const ticket = order.items.find(({ id }) => id === attendee);
  const isSameEvent = String(order.event.id) === String(originalTicket.event);
  if (!isSameEvent || ticket?.type !== originalTicket.type) throw TICKET_HAS_CHANGED;
}
