/*
 * Shows error messages as full-width toasts at the bottom of the screen. The hook returns a plain
 * function, so callers can use it in callbacks, where hooks can't run.
 */
import { useLineLimit } from 'attendee-common';
import { Icon, icons, Toast, ToastTitle, useToast } from 'pellucine';

/** Returns a function that shows an error above the keyboard. */
export function useToastWithIcon() {
  const toast = useToast();
  return (message: string) => {
    toast.show({
      placement: 'bottom',
      avoidKeyboard: true,
      containerStyle: { width: '100%' },
      render: ({ id }) => <ToastWithIcon toastId={id} errorMessage={message} />,
    });
  };
}

/**
 * A component of its own, because useLineLimit is a hook and the toast's `render` is only a
 * callback.
 */
function ToastWithIcon({ toastId, errorMessage }: { toastId: string; errorMessage: string }) {
  return (
    <Toast nativeID={`toast-${toastId}`} action="attention" variant="solid" alignItems="center" gap="$3">
      <Icon as={icons.X} color="$red500" />
      <ToastTitle size="sm" numberOfLines={useLineLimit(4)}>
        {errorMessage}
      </ToastTitle>
    </Toast>
  );
}
