import { isPendingStatus, Status } from 'attendee-common';

export type ScreenStatus = 'LoadingGuides' | 'LoadingEvents' | 'Error' | 'Empty' | 'Content';

export function getScreenStatus(
  eventsStatus: Status,
  guidesStatus: Status,
  hasContent: boolean,
): ScreenStatus {
  if (isPendingStatus(guidesStatus)) return 'LoadingGuides';
  if (isPendingStatus(eventsStatus)) return 'LoadingEvents';
  if (eventsStatus === Status.Error) return 'Error';
  if (hasContent) return 'Content';
  // Followed guides may be all that the user has.
  return guidesStatus === Status.Error ? 'Error' : 'Empty';
}
