import { PRESS_PAUSE, useAccountMutation } from 'attendee-common';
import { tracedRequest } from '../flowQueries';
import { refreshOrder } from '../order/useOrderDetails';
import { mayHaveGoneThrough } from './failures';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';

export function useStartTransfer(onSuccess: (redirectUrl: string) => void) {
  const { mutateAsync, isPending, error } = useAccountMutation({
    mutationFn: (params: TransferStartParams) =>
      tracedRequest('StartTransfer', 'redirect_url', () => startTransfer(params)),
    onSuccess: response => onSuccess(response.redirect_url),
    onError(failure, { order }) {
      if (mayHaveGoneThrough(failure)) void refreshOrder(order);
    },
  });

  /** Ends once the transfer's page covers the screen, whose button takes presses until then. */
  async function execute(params: TransferStartParams) {
    await mutateAsync(params);
    await new Promise<void>(resolve => setTimeout(resolve, PRESS_PAUSE));
  }

  return { execute, loading: isPending, error, mayHaveGoneThrough: mayHaveGoneThrough(error) };
}
