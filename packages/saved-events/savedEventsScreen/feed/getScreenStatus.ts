import { isPendingStatus, Status } from 'attendee-common';
import type { SavedEvents } from './SavedEventsLoader';

export type ScreenStatus = 'LoadingGuides' | 'LoadingEvents' | 'Error' | 'Empty' | 'Content';

interface FollowedGuides {
  guideIds: readonly string[];
  /** Ends after a few seconds, also without them. */
  isLoading: boolean;
  status: Status;
}

/** What the screen shows. Only somebody who is known to have neither events nor guides reads that there is nothing. */
export function getScreenStatus(
  events: SavedEvents,
  guides: FollowedGuides,
  bookmarks: readonly string[],
  haveBookmarksFailed = false,
): ScreenStatus {
  if (guides.isLoading) return 'LoadingGuides';
  if (Object.keys(events.groups).length > 0) return 'Content';

  if (haveBookmarksFailed) return 'Error';

  const haveGuidesFailed = guides.status === Status.Error;
  const haveEventsFailed = events.status === Status.Error;
  // Any other load is a refresh, which leaves the screen as it is.
  const isAwaited = bookmarks.length > 0 || haveEventsFailed || haveGuidesFailed;
  if (isPendingStatus(events.status) || (events.isLoading && isAwaited)) return 'LoadingEvents';
  // The first event may have been saved without a network.
  if (haveEventsFailed || (events.isIncomplete && bookmarks.length > 0)) return 'Error';

  if (guides.guideIds.length > 0) return 'Content';
  if (isPendingStatus(guides.status)) return 'LoadingGuides';
  return haveGuidesFailed ? 'Error' : 'Empty';
}
