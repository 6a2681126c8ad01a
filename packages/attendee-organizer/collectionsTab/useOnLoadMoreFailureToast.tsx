/*
 * Hands out a function that shows a failed load as an error toast at the bottom, with the caller's
 * message and duration.
 */
import { useBottomToast, useLineLimit } from 'attendee-common';
import { Toast, ToastDescription } from 'pellucine';

interface FailureNotice {
  /** In milliseconds. */
  duration: number;
  message: string;
}

export function useOnLoadMoreFailureToast() {
  const toast = useBottomToast();
  return {
    showToast({ duration, message }: FailureNotice) {
      toast.show({
        keepOthers: true,
        inset: 0,
        duration,
        render: ({ id }) => <OnLoadMoreFailureToast id={id} message={message} />,
      });
    },
  };
}

/**
 * A component of its own because `useLineLimit` is a hook: it has to run while a component
 * renders, and `showToast` is called outside of that.
 */
const OnLoadMoreFailureToast = ({ id, message }: { id: string; message: string }) => (
  <Toast nativeID={`toast-${id}`} action="error" variant="solid">
    <ToastDescription numberOfLines={useLineLimit(2)}>{message}</ToastDescription>
  </Toast>
);
