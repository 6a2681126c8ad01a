import { useBottomToast, useFailureTitle, useLineLimit, useT } from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, VStack } from 'pellucine';

const ID = 'feed-not-refreshed';

/** Returns the function that tells the user that the feed on the screen is still the old one. */
export function useRefreshFailureToast() {
  const toast = useBottomToast();
  return () => toast.show({ id: ID, keepOthers: true, render: () => <RefreshFailureToast /> });
}

function RefreshFailureToast() {
  const t = useT();
  return (
    <Toast nativeID={`toast-${ID}`} action="error" variant="solid" mx={0}>
      <VStack flex={1}>
        <ToastTitle>{useFailureTitle()}</ToastTitle>
        <ToastDescription numberOfLines={useLineLimit(2)}>
          {t("We couldn't refresh the events.")}
        </ToastDescription>
      </VStack>
    </Toast>
  );
}
