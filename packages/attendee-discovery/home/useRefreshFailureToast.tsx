import { useIsFocused } from '@react-navigation/native';
import {
  useBottomToast,
  useContainerFocus,
  useFailureTitle,
  useLineLimit,
  useStableCallback,
  useT,
} from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, VStack } from 'pellucine';
import { useState } from 'react';

const ID = 'events-not-refreshed';

/** Returns the function that tells the user that the events on the screen are still the old ones, if they are in sight. */
export function useRefreshFailureToast(isCovered: boolean) {
  const toast = useBottomToast();
  const isOnTop = useIsFocused();
  const isRootInSight = useContainerFocus(true);
  return useStableCallback(() => {
    if (isOnTop && isRootInSight && !isCovered)
      toast.show({ id: ID, keepOthers: true, render: () => <RefreshFailureToast /> });
  });
}

function RefreshFailureToast() {
  const t = useT();
  const currentTitle = useFailureTitle();
  // It tells why the refresh failed, also when the network comes back meanwhile.
  const [title] = useState(currentTitle);
  return (
    <Toast nativeID={`toast-${ID}`} action="error" variant="solid" mx={0}>
      <VStack flex={1}>
        <ToastTitle>{title}</ToastTitle>
        <ToastDescription numberOfLines={useLineLimit(2)}>
          {t("We couldn't refresh the events.")}
        </ToastDescription>
      </VStack>
    </Toast>
  );
}
