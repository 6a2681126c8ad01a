import {
  useBottomToast,
  useFailureTitle,
  useLineLimit,
  useStableCallback,
  useT,
  useViewFocusEffect,
} from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, VStack } from 'pellucine';
import { useCallback, useRef, useState } from 'react';

const ID = 'events-not-refreshed';

/** Returns the function that tells the user that the events on the screen are still the old ones, if they are in sight. */
export function useRefreshFailureToast(isCovered: boolean) {
  const toast = useBottomToast();
  const hasFocus = useRef(false);
  useViewFocusEffect(
    useCallback(() => {
      hasFocus.current = true;
      return () => {
        hasFocus.current = false;
      };
    }, []),
  );
  return useStableCallback(() => {
    if (hasFocus.current && !isCovered)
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
