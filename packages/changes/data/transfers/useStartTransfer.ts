import { PRESS_PAUSE, useAccountMutation } from 'attendee-common';
import { useRef } from 'react';
import { tracedRequest } from '../flowQueries';
import { startTransfer } from './transferClient';
import type { TransferStartParams } from './transferRecords';

export function useStartTransfer(onSuccess: (redirectUrl: string) => void) {
  // `isPending` arrives with the next render, and a second press can come before that.
  const isRunning = useRef(false);
  const { mutate, isPending, error } = useAccountMutation({
    mutationFn: (params: TransferStartParams) =>
      tracedRequest('StartTransfer', 'redirect_url', () => startTransfer(params)),
    onSuccess: response => onSuccess(response.redirect_url),
    onSettled(_response, failure) {
      const end = () => {
        isRunning.current = false;
      };
      if (failure) end();
      // The button still takes presses while the page opens over it.
      else setTimeout(end, PRESS_PAUSE);
    },
  });

  /** Returns false, and does nothing, while an earlier start is under way or its page opens. */
  function execute(params: TransferStartParams): boolean {
    if (isRunning.current) return false;
    isRunning.current = true;
    mutate(params);
    return true;
  }

  return { execute, loading: isPending, error };
}
