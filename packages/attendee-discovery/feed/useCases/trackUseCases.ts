/*
 * Reports taps on the feed's tabs and scrolling in it. A tap goes out twice with the same params:
 * at once through trackEvent, then through logActionEvent when the sign-in state is known, so the
 * first does not wait for that lookup.
 */
import { Authentication, fireAndForget, getStatsigMetadata } from 'attendee-common';
import { logActionEvent, trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';

export function trackUseCaseTabClick(useCase: string, variantId: number) {
  const action = HEAP_EVENTS.USE_CASE_TAB_CLICK;
  const params = { useCase, useCaseVariantId: String(variantId) };
  trackEvent({ action, category: HEAP_SCREENS.FEED, params });
  fireAndForget(action, async () => {
    const isAuthenticated = await Authentication.isAuthenticated();
    const metadata = getStatsigMetadata({
      screen: HEAP_SCREENS.FEED,
      isAuthenticated,
      customMetadata: params,
    });
    logActionEvent(action, metadata);
  });
}

export const trackUseCaseScroll = () =>
  trackEvent({ action: HEAP_EVENTS.USE_CASE_SCROLL, category: HEAP_SCREENS.FEED });
