/*
 * Passes the start and end of list scrolling on to a scroll survey and to the viewing tracker. The
 * survey hears of the feed and the results alike, the tracker only of the feed.
 */
import { useStableCallback, useUserReturn, useViewFocusEffect } from 'attendee-common';
import { useEffect, useState } from 'react';
import { ScrollSurvey } from './ScrollSurvey';
import type { ViewingTracker } from './ViewingTracker';

interface Options {
  viewing: ViewingTracker;
  showsFeed: boolean;
  isAuthenticated: boolean;
}

/** The lists' `onScroll`: true when a drag begins, false when the momentum ends. */
export function useScrollHandler({ viewing, showsFeed, isAuthenticated }: Options) {
  const [survey] = useState(() => new ScrollSurvey());
  useEffect(() => survey.loadShownMark(), [survey]);
  useUserReturn(() => survey.forgetDrag());
  // Passed without its object, so `appear` must not rely on being called as a method.
  useViewFocusEffect(survey.appear);

  return useStableCallback((isScrolling: boolean) => {
    if (isScrolling) {
      survey.dragBegan();
      if (showsFeed) viewing.feedDragBegan();
    } else {
      survey.scrollEnded(showsFeed ? 'feed' : 'search', isAuthenticated);
      if (showsFeed) viewing.feedScrollEnded();
    }
  });
}
