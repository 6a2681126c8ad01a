import { StatusToast, useBottomToast } from 'attendee-common';
import { useRef } from 'react';

export function useShowToast() {
  const toast = useBottomToast();
  /** The last toast shown. A ref, because two requests can end before the next render. */
  const toastId = useRef<string>(undefined);

  function showToast(message: string, duration: number, imageUrl?: string) {
    toastId.current = toast.show({
      duration,
      keepOthers: true,
      inset: 0,
      render: ({ id }) => <StatusToast id={id} message={message} imageUrl={imageUrl} />,
    });
  }

  return { showToast, toastId };
}
