/*
 * Offers a function that shows a message, with an optional picture, in a bottom toast for the
 * given duration, next to toasts already there.
 */
import { StatusToast, useBottomToast } from 'attendee-common';
import { Spacing } from '../../styles';

export function useShowToast() {
  const toast = useBottomToast();
  return {
    showToast(message: string, duration: number, imageUrl?: string) {
      toast.show({
        duration,
        keepOthers: true,
        inset: 0,
        render: ({ id }) => (
          <StatusToast id={id} message={message} imageUrl={imageUrl} paddingHorizontal={Spacing.md} />
        ),
      });
    },
  };
}
