/*
 * Gives components a `showToast` that renders a `SavedStatusToast` in the shared bottom toast and
 * passes it the id that toast supplies.
 */
import { useBottomToast } from 'attendee-common';
import { SavedStatusToast } from './SavedStatusToast';

export function useShowToast() {
  const toast = useBottomToast();
  return {
    showToast(message: string, duration: number, imageUrl?: string) {
      toast.show({
        duration,
        keepOthers: true,
        inset: 0,
        render: ({ id }) => <SavedStatusToast id={id} message={message} imageUrl={imageUrl} />,
      });
    },
  };
}
