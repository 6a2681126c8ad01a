/*
 * Measures how far the user gets through the feed and how many different search results come into
 * view, and reports both as analytics events. The feed percentage and the set of results live
 * here, while the first scroll and the last reported depth are kept per use case in the store.
 * Starting a search closes the count for the feed, and resetting it closes the one for the
 * results.
 */
import type { SetStateAction } from 'react';
import { getUseCaseParams } from '../../feed/useCases/UseCasesProvider';
import type { UseCasesStore } from '../../feed/useCases/UseCasesStore';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';

interface ViewableChange {
  isViewable: boolean;
  item: { eventId: string };
}

const DEPTH_STEP = 20;

/** How much of the feed and of the results the user has seen. Not React state: scrolling must render nothing. */
export class ViewingTracker {
  private feedPercentage = 0;
  private readonly seenResults = new Set<string>();

  constructor(private readonly useCases: UseCasesStore) {}

  setFeedPercentageViewed = (next: SetStateAction<number>) => {
    this.feedPercentage = typeof next === 'function' ? next(this.feedPercentage) : next;
  };

  onViewableEventsChanged = ({ changed }: { changed: readonly ViewableChange[] }) => {
    // Items that leave the view stay counted, and the set counts an event once however often it
    // returns.
    for (const { isViewable, item } of changed) if (isViewable) this.seenResults.add(item.eventId);
  };

  searchStarted({ fromFeed }: { fromFeed: boolean }) {
    this.seenResults.clear();
    if (!fromFeed) return;
    const amountSeen = `${Math.round(this.feedPercentage)}%`;
    trackEvent({ action: HEAP_EVENTS.HOME_AMOUNT_SEEN, params: { amountSeen } });
    this.feedPercentage = 0;
  }

  searchReset() {
    // Sent before the set is cleared, or the size would be 0.
    trackEvent({
      action: HEAP_EVENTS.SEARCH_AMOUNT_SEEN,
      params: { amountSeen: String(this.seenResults.size) },
    });
    this.forgetSeenResults();
  }

  forgetSeenResults() {
    this.seenResults.clear();
  }

  feedDragBegan() {
    const { activeUseCase, firstScroll } = this.useCases.getState();
    // Depth 0 is reported once for each use case, at its first drag.
    if (firstScroll[activeUseCase]) return;
    this.useCases.handleSetFirstScroll(activeUseCase);
    this.trackDepth(0);
  }

  feedScrollEnded() {
    const { activeUseCase, lastTrackedScrollPercentage } = this.useCases.getState();
    // Rounds up to a step of 20: 40.9 is floored to 40 and stays 40, while 41 becomes 60.
    const depth = Math.ceil(Math.floor(this.feedPercentage) / DEPTH_STEP) * DEPTH_STEP;
    // Scrolling back up reports nothing, and a jump from 20 to 75 reports 80 alone.
    if (depth > (lastTrackedScrollPercentage[activeUseCase] ?? 0) && depth <= 100) this.trackDepth(depth);
  }

  private trackDepth(depth: number) {
    const state = this.useCases.getState();
    trackEvent({
      action: HEAP_EVENTS.MOBILE_SCROLL_DEPTH,
      category: HEAP_CATEGORIES.HOME_FEED,
      params: { scrollDepthPercentage: String(depth), ...getUseCaseParams(state) },
    });
    this.useCases.handleSetLastTrackedScrollPercentage(depth, state.activeUseCase);
  }
}
