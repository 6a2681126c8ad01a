import { HStack, Icon, icons, Toast, ToastTitle, useToast } from 'pellucine';

type ToastType = 'success' | 'error';

interface Messages {
  successMessage: string;
  errorMessage: string;
}

/** Returns a function that shows one of the two messages above the keyboard. */
export function useToastWithIcon(messages: Messages) {
  const toast = useToast();
  return (type: ToastType) => {
    // An earlier failure would contradict a success.
    toast.closeAll();
    toast.show({
      placement: 'bottom',
      avoidKeyboard: true,
      render: ({ id }) => <ToastWithIcon toastId={`toast-${id}`} type={type} {...messages} />,
    });
  };
}

function ToastWithIcon({
  toastId,
  type,
  successMessage,
  errorMessage,
}: Messages & { toastId: string; type: ToastType }) {
  const isSuccess = type === 'success';
  return (
    <Toast nativeID={toastId} action="attention">
      <HStack space="sm" alignItems="center" flexShrink={1}>
        {isSuccess ? <Icon as={icons.Check} /> : <Icon as={icons.X} color="$red600" />}
        <ToastTitle>{isSuccess ? successMessage : errorMessage}</ToastTitle>
      </HStack>
    </Toast>
  );
}
