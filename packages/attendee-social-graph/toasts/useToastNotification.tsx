import { useBottomToast } from 'attendee-common';
import { FriendsToast, type FriendsToastProps } from './FriendsToast';

interface ToastNotification extends FriendsToastProps {
  /** In milliseconds. */
  duration?: number;
}

export function useToastNotification() {
  const toast = useBottomToast();

  /** Replaces every toast on the screen. */
  function showToast({ duration, review, ...content }: ToastNotification) {
    const reviewAndClose = () => {
      review?.();
      toast.closeAll();
    };
    toast.show({
      duration: duration ?? 5000,
      hasControl: review !== undefined,
      render: () => <FriendsToast {...content} review={review && reviewAndClose} />,
    });
  }

  return { showToast };
}
