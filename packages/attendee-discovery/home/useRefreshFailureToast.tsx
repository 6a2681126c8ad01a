import {
  useBottomToast,
  useFailureTitle,
  useLineLimit,
  useStableCallback,
  useT,
  useViewFocusEffect,
} from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, useToast, VStack } from 'pellucine';
import { useCallback, useRef, useState } from 'react';

export const REFRESH_FAILURE_TOAST = 'events-not-refreshed';

/**
 * Returns the function that tells the user that the events on the screen are still the old ones. It says nothing while
 * those events are out of sight, and the toast goes with them: what comes in their place may have failed, too.
 */
export function useRefreshFailureToast(isCovered: boolean) {
  const toast = useBottomToast();
  const { close } = useToast();
  const isInSight = useRef(false);
  useViewFocusEffect(
    useCallback(() => {
      if (isCovered) return;
      isInSight.current = true;
      return () => {
        isInSight.current = false;
        close(REFRESH_FAILURE_TOAST);
      };
    }, [isCovered, close]),
  );
  return useStableCallback(() => {
    if (isInSight.current)
      toast.show({ id: REFRESH_FAILURE_TOAST, keepOthers: true, render: () => <RefreshFailureToast /> });
  });
}

function RefreshFailureToast() {
  const t = useT();
  const currentTitle = useFailureTitle();
  // It tells why the refresh failed, also when the network comes back meanwhile.
  const [title] = useState(currentTitle);
  return (
    <Toast nativeID={`toast-${REFRESH_FAILURE_TOAST}`} action="error" variant="solid" mx={0}>
      <VStack flex={1}>
        <ToastTitle>{title}</ToastTitle>
        <ToastDescription numberOfLines={useLineLimit(2)}>
          {t("We couldn't refresh the events.")}
        </ToastDescription>
      </VStack>
    </Toast>
  );
}
