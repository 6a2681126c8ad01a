import { useBottomToast } from 'attendee-common';
import { Alert } from 'react-native';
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

  /** Tells also those who have left by then: they believe that it went well. */
  function showFailure(message: string, name?: string) {
    if (toast.canBeSeen()) showToast({ message });
    else Alert.alert(message, name);
  }

  return { showToast, showFailure };
}
