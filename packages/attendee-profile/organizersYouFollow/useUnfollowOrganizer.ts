import { useQueryClient } from '@tanstack/react-query';
import {
  AccountChangedError,
  FollowOrganizers,
  IdentifierContext,
  useFollowedOrganizers,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { useContext } from 'react';
import { FOLLOWING_ORGANIZERS_QUERY_KEY } from '../data/userProfile/useFollowingOrganizers';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent, USER_PROFILE_CATEGORY } from '../telemetry/telemetry';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

/** Returns a function that unfollows an organizer and says how that went. */
export function useUnfollowOrganizer() {
  const t = useT();
  const client = useQueryClient();
  const identifier = useContext(IdentifierContext) ?? '';
  const { followedOrganizerIds, toggleFollow } = useFollowedOrganizers();
  const showToast = useToastWithIcon({
    successMessage: t('Unfollowed organizer'),
    errorMessage: t('Something went wrong - please try again'),
  });

  /** The host's list can lack an organizer that the platform's has; a toggle would then follow it. */
  function removeFollow(organizerId: string) {
    return followedOrganizerIds.includes(organizerId)
      ? toggleFollow(organizerId, USER_PROFILE_CATEGORY)
      : FollowOrganizers.removeFollowedOrganizer(organizerId, USER_PROFILE_CATEGORY, identifier);
  }

  return async (organizerId: string) => {
    trackEvent({ action: HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK });
    try {
      await whileSameAccount(removeFollow(organizerId));
    } catch (error) {
      if (!(error instanceof AccountChangedError)) showToast('error');
      return;
    }
    trackEvent({ action: HEAP_EVENTS.UNFOLLOW_ORGANIZER_SUCCESSFUL });
    client.invalidateQueries({ queryKey: [FOLLOWING_ORGANIZERS_QUERY_KEY] });
    showToast('success');
  };
}
