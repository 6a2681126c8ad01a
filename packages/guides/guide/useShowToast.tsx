import { StatusToast, useBottomToast } from 'attendee-common';
import { useToast } from 'pellucine';
import { useRef } from 'react';

/** One toast at a time: a new one closes the last, which may no longer be true. */
export function useShowToast() {
  const toast = useBottomToast();
  const { isActive } = useToast();
  /** A ref, because two requests can end before the next render. */
  const last = useRef<{ id: string; message: string }>(undefined);

  function showToast(message: string, duration: number, imageUrl?: string) {
    const id = toast.show({
      duration,
      inset: 0,
      render: shown => <StatusToast id={shown.id} message={message} imageUrl={imageUrl} />,
    });
    last.current = { id, message };
  }

  /** What the toast on the screen says. */
  const shownMessage = () => (last.current && isActive(last.current.id) ? last.current.message : undefined);

  return { showToast, shownMessage };
}
