/*
 * Shows a heart for one event and, on a press, either saves or removes it or sends a guest to sign
 * in. The saved state comes from the bookmarks provider by `eventId`, and the toast and the
 * analytics follow from the state before the press.
 */
import type { TrackEventBaseVars } from '../../analytics/getAnalyticsMetadata';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { logEventAction, trackEventAction } from '../../analytics/trackEventAction';
import { AnalyticsObject, type AnalyticsScreen } from '../../experiments/taxonomy';
import { useMixedLinkTo } from '../../navigation/useMixedLinkTo';
import { HeartButton } from '../favoriteButton/HeartButton';
import type { EventPicture } from '../images/SquarePicture';
import { useEventBookmark } from './EventBookmarksProvider';
import { useShowToast } from './useShowToast';

interface Props extends EventPicture {
  eventId: string;
  eventTitle?: string;
  isAuthenticated?: boolean;
  trackEventBaseVars?: TrackEventBaseVars;
  analyticsTrackable: { screen: AnalyticsScreen };
  /** Told whether the event is going to be saved, before it is. For a guest, too. */
  onPress?: (isSaved: boolean) => void;
}

/** The heart that saves an event. A guest signs in first, and the host then saves it. */
export function EventBookmarkButton({
  eventId,
  eventTitle = '',
  isAuthenticated = false,
  trackEventBaseVars,
  analyticsTrackable,
  onPress,
  ...picture
}: Props) {
  // `isBookmarked` keeps its value during a press, even after `toggleBookmark`. The lines in
  // `press` rely on this: its negation is the new state.
  const { isBookmarked, toggleBookmark } = useEventBookmark(eventId);
  const linkTo = useMixedLinkTo();
  const { showEventBookmarkEventToast } = useShowToast(linkTo);

  function press() {
    onPress?.(!isBookmarked);
    const vars = { ...trackEventBaseVars, screen: analyticsTrackable.screen };

    if (!isAuthenticated) {
      trackEventAction(HEAP_EVENTS.LIKE_EVENT_ATTEMPT, vars);
      // A guest's press is logged as a click without a success, as nothing has been saved yet.
      logEventAction('Click', AnalyticsObject.LIKE_EVENT, vars);
      // Takes the event along, so that it can be saved after the sign-in.
      linkTo('/signin', { bookmarkEvent: { id: eventId, name: eventTitle } });
      return;
    }
    // The remaining props describe the event's picture, which the toast receives.
    showEventBookmarkEventToast(!isBookmarked, picture);
    toggleBookmark();
    // Chosen by the old state: a heart that was saved logs UNLIKE_EVENT, an empty one LIKE_EVENT.
    const object = isBookmarked ? AnalyticsObject.UNLIKE_EVENT : AnalyticsObject.LIKE_EVENT;
    trackEventAction(isBookmarked ? HEAP_EVENTS.UNLIKE_EVENT : HEAP_EVENTS.LIKE_EVENT, vars);
    logEventAction('Click', object, vars);
    logEventAction('Success', object, vars);
  }
  return <HeartButton isSaved={isBookmarked} onPress={press} />;
}
