/*
 * Renders the follow button and reports what comes of a press, both to analytics and to the
 * caller's toast. For a signed-in user the press goes to the shared follow hook, which calls back
 * on success or failure. A guest's press is tracked here and leads to the sign-in screen.
 */
import {
  type FollowAction,
  FollowOrganizerButton,
  useAuth,
  useFollowPress,
  useMixedLinkTo,
} from 'attendee-common';
import { EXTERNAL_ROUTES } from '../Routes';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import type { FollowResult } from './OnFollowToast';

interface Props {
  organizerId: string;
  organizerName?: string | null;
  /** Also tells the host where the user followed or unfollowed. */
  category: string;
  showOnFollowToast: (result: FollowResult) => void;
}

/** Follows and unfollows the organizer. A guest is sent to sign in. */
export function FollowButton({ organizerId, organizerName, category, showOnFollowToast }: Props) {
  const linkTo = useMixedLinkTo();
  const { loggedIn, loading } = useAuth();

  // The hook calls this for a signed-in user, and `signIn` calls it for a guest, whose press never
  // reaches the hook.
  function trackPress(action: FollowAction) {
    const params = { organizerId, authenticated: String(loggedIn) };
    trackEvent({ action: ACTIONS[action].click, category, params });
  }

  const { isFollowing, isSaving, press } = useFollowPress(organizerId, {
    source: category,
    onPress: trackPress,
    onSuccess(action) {
      const { result, success } = ACTIONS[action];
      showOnFollowToast(result);
      trackEvent({ action: success, category, params: { organizerId } });
    },
    onError() {
      showOnFollowToast('error');
      trackEvent({ action: HEAP_EVENTS.FOLLOW_ORGANIZER_FAILURE, category, params: { organizerId } });
    },
  });

  function signIn() {
    trackPress(isFollowing ? 'unfollow' : 'follow');
    // The organizer goes along to the sign-in screen. A null or missing name becomes an empty
    // text.
    linkTo(`/${EXTERNAL_ROUTES.signin}`, { followCreator: { id: organizerId, name: organizerName ?? '' } });
  }

  // Disabled while a press is being saved, and while the login state loads, as it decides where a
  // press leads.
  return (
    <FollowOrganizerButton
      isFollowing={isFollowing}
      isDisabled={isSaving || loading}
      onPress={loggedIn ? press : signIn}
    />
  );
}

/**
 * `as const` keeps the results as literal types, which `showOnFollowToast` requires; plain strings
 * wouldn't fit `FollowResult`.
 */
const ACTIONS = {
  follow: {
    result: 'followed',
    click: HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK,
    success: HEAP_EVENTS.FOLLOW_ORGANIZER_SUCCESS,
  },
  unfollow: {
    result: 'unfollowed',
    click: HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK,
    success: HEAP_EVENTS.UNFOLLOW_ORGANIZER_SUCCESS,
  },
} as const;
