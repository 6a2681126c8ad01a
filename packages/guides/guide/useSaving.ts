/*
 * Handles presses on the hearts of a guide and its events. Each press first resolves the sign-in
 * state: a signed-in user's change is sent, while a guest's is queued before the sign-in screen
 * opens. A follow is shown at once and taken back on failure; a like shows its toast only when the
 * request has ended. The constants at the end pair each change with its task, tracking action and
 * messages.
 */
import { useFollowingGuidesList, useMixedLinkTo } from 'attendee-common';
import { CoverMediaType, ToastActions } from '../data/model/constants';
import type { DisplayGuide, GuideEvent } from '../data/model/Guide';
import { useRunTask } from '../data/runtime/useRunTask';
import { followGuide, unfollowGuide } from '../data/useCases/following';
import { queueFollowGuide, queueSaveEvent } from '../data/useCases/pendingPresses';
import { addSavedEvent, removeSavedEvent } from '../data/useCases/savedEvents';
import { trackEvent } from '../telemetry/analytics';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { guideParams } from '../telemetry/guideParams';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { followAsPressed } from './followAsPressed';
import { useShowToast } from './useShowToast';
import { useSignInState } from './useSignInState';

interface Options {
  guide: DisplayGuide | undefined;
  pageArea: string;
  onAuthError: () => void;
}

type LikedEvent = Pick<GuideEvent, 'eventId' | 'isLiked' | 'coverMedia'>;

const TOAST_MS = 3000;

/** The hearts of the guide and of its events. A guest's press is held while they sign in. */
export function useSaving({ guide, pageArea, onAuthError }: Options) {
  const run = useRunTask();
  const linkTo = useMixedLinkTo();
  const { addGuide, removeGuide } = useFollowingGuidesList();
  const { showToast, shownMessage } = useShowToast();
  const withSignInState = useSignInState(onAuthError);

  function toggleFollow(pressed: DisplayGuide) {
    const { guideId, coverImage, userIsFollowing } = pressed;
    const change = userIsFollowing ? UNFOLLOW : FOLLOW;
    // The author's id is taken out of the rest so that it is sent only under the differently
    // spelled key below.
    const { jubrelAuthorId, ...params } = guideParams(pressed);

    // The list and the toast change before the request is sent, so the heart responds at once.
    showFollowed(guideId, !userIsFollowing);
    showToast(change.done, TOAST_MS, coverImage.mediaUrl);
    // Dashboards rely on the lower-case "a" in these two events.
    trackEvent({ action: change.action, params: { ...params, jubrelauthorId: jubrelAuthorId, pageArea } });
    // The callbacks choose by the `isFollowed` they are given, not by `change`, which describes
    // this press alone.
    followAsPressed(guideId, !userIsFollowing, {
      send: isFollowed =>
        run({
          task: (isFollowed ? FOLLOW : UNFOLLOW).task(guideId),
          onSuccess: () => true,
          onError: () => false,
        }),
      // Puts back the opposite state: a failed follow removes the guide from the list again and
      // shows the message of `FOLLOW`.
      onFailure(isFollowed) {
        showFollowed(guideId, !isFollowed);
        showToast((isFollowed ? FOLLOW : UNFOLLOW).failed, TOAST_MS);
      },
    });
  }

  function showFollowed(guideId: string, isFollowed: boolean) {
    if (isFollowed) addGuide(guideId);
    else removeGuide(guideId);
  }

  function toggleLike({ eventId, isLiked, coverMedia }: LikedEvent) {
    // `isLiked` is the state before the press, so a liked event is unliked; undefined counts as
    // not liked.
    const [change, opposite] = isLiked ? [UNLIKE, LIKE] : [LIKE, UNLIKE];
    const picture = coverMedia.type === CoverMediaType.VIDEO ? coverMedia.thumbnailUrl : coverMedia.mediaUrl;
    trackEvent({ action: change.action, params: { eventId, pageArea } });
    run({
      task: change.task(eventId),
      onSuccess() {
        // A toast already on screen stays unless it contradicts this result. If the removal
        // message is still up when a like succeeds, it is replaced; a message about something else
        // is left alone.
        const shown = shownMessage();
        const isUntrue = shown === opposite.done || shown === change.failed;
        if (!shown || isUntrue) showToast(change.done, TOAST_MS, picture);
      },
      onError: () => showToast(change.failed, TOAST_MS),
    });
  }

  function saveGuide() {
    if (!guide) return;
    withSignInState(isAuthenticated => {
      GuidesLogger.log({ isAuthenticated });
      if (isAuthenticated) return toggleFollow(guide);
      // Queued before navigating, so the press is already held when the sign-in screen opens.
      queueFollowGuide(guide.guideId);
      linkTo('/signin');
    });
  }

  function likeEvent(event: LikedEvent | undefined) {
    if (!event) return;
    withSignInState(isAuthenticated => {
      if (isAuthenticated) return toggleLike(event);
      queueSaveEvent(event.eventId);
      linkTo('/signin');
    });
  }

  return { saveGuide, likeEvent };
}

/**
 * These constants stand below the hook but are read only when a press is handled, after the module
 * has loaded.
 */
const FOLLOW = {
  task: followGuide,
  action: HEAP_EVENTS.SAVE_GUIDE_CLICK,
  done: ToastActions.SAVED_GUIDE_ACTION,
  failed: ToastActions.ERROR_GUIDE_SAVED,
};

const UNFOLLOW = {
  task: unfollowGuide,
  action: HEAP_EVENTS.UNSAVE_GUIDE_CLICK,
  done: ToastActions.REMOVED_GUIDE_ACTION,
  failed: ToastActions.ERROR_REMOVED,
};

const LIKE = {
  task: addSavedEvent,
  action: HEAP_EVENTS.LIKE_EVENT_CLICK,
  done: ToastActions.SAVED_EVENT_ACTION,
  failed: ToastActions.ERROR_EVENT_SAVED,
};

const UNLIKE = {
  task: removeSavedEvent,
  action: HEAP_EVENTS.UNLIKE_EVENT_CLICK,
  done: ToastActions.REMOVED_EVENT_ACTION,
  failed: ToastActions.ERROR_REMOVED,
};
