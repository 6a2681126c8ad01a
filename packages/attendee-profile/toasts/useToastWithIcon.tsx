import { HStack, Icon, icons, Toast, ToastTitle, useToast } from 'pellucine';

type ToastType = 'success' | 'error';

interface Messages {
  successMessage?: string;
  errorMessage: string;
}

/** Returns a function that shows one of the messages, or a more exact one, above the keyboard. */
export function useToastWithIcon(messages: Messages) {
  const toast = useToast();
  return (type: ToastType, exactMessage?: string) => {
    // An earlier failure would contradict a success.
    toast.closeAll();
    toast.show({
      placement: 'bottom',
      avoidKeyboard: true,
      render: ({ id }) => (
        <ToastWithIcon
          toastId={`toast-${id}`}
          isSuccess={type === 'success'}
          message={exactMessage ?? (type === 'success' ? messages.successMessage : messages.errorMessage)}
        />
      ),
    });
  };
}

function ToastWithIcon({
  toastId,
  isSuccess,
  message,
}: {
  toastId: string;
  isSuccess: boolean;
  message?: string;
}) {
  return (
    <Toast nativeID={toastId} action="attention">
      <HStack space="sm" alignItems="center" flexShrink={1}>
        {isSuccess ? <Icon as={icons.Check} /> : <Icon as={icons.X} color="$red600" />}
        <ToastTitle>{message}</ToastTitle>
      </HStack>
    </Toast>
  );
}
