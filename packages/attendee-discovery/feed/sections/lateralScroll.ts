import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';

/** A carousel's scroll handler. It calls `report` once, when the carousel has moved by half a card. */
export function useFirstLateralScroll(cardStep: number, report: () => void) {
  const isReported = useRef(false);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isReported.current || nativeEvent.contentOffset.x < cardStep / 2) return;
    isReported.current = true;
    report();
  };
}

export function trackLateralScroll(sectionKey: string) {
  trackEvent({
    action: HEAP_EVENTS.BUCKET_LATERAL_SCROLL,
    category: HEAP_SCREENS.FEED,
    label: sectionKey,
    params: { Screen: HEAP_SCREENS.FEED },
  });
}
