import {
  AccountChangedError,
  FollowOrganizerButton,
  useAuthenticationState,
  useFollowOrganizer,
  useMixedLinkTo,
  whileSameAccount,
} from 'attendee-common';
import { useState } from 'react';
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
  const { authState, authLoading } = useAuthenticationState();
  const { isFollowing, toggleFollow } = useFollowOrganizer(organizerId);
  const [isBusy, setIsBusy] = useState(false);
  const isAuthenticated = authState?.isAuthenticated ?? false;

  const change = isFollowing ? UNFOLLOW : FOLLOW;

  function trackPress() {
    const params = { organizerId, authenticated: String(isAuthenticated) };
    trackEvent({ action: change.click, category, params });
  }

  function signIn() {
    trackPress();
    linkTo(`/${EXTERNAL_ROUTES.signin}`, { followCreator: { id: organizerId, name: organizerName ?? '' } });
  }

  async function toggle() {
    trackPress();
    setIsBusy(true);
    try {
      await whileSameAccount(toggleFollow(category));
      showOnFollowToast(change.result);
      trackEvent({ action: change.success, category, params: { organizerId } });
    } catch (error) {
      // The button is back in its former state by now.
      if (!(error instanceof AccountChangedError)) {
        showOnFollowToast('error');
        trackEvent({ action: HEAP_EVENTS.FOLLOW_ORGANIZER_FAILURE, category, params: { organizerId } });
      }
    }
    setIsBusy(false);
  }

  return (
    <FollowOrganizerButton
      w="100%"
      isFollowing={isFollowing}
      isDisabled={isBusy || authLoading}
      onPress={isAuthenticated ? toggle : signIn}
    />
  );
}

const FOLLOW = {
  result: 'followed',
  click: HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK,
  success: HEAP_EVENTS.FOLLOW_ORGANIZER_SUCCESS,
} as const;
const UNFOLLOW = {
  result: 'unfollowed',
  click: HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK,
  success: HEAP_EVENTS.UNFOLLOW_ORGANIZER_SUCCESS,
} as const;
