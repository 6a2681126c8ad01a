import { useQueryClient } from '@tanstack/react-query';
import { AccountChangedError, IdentifierContext, saveFollow, useT, whileSameAccount } from 'attendee-common';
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
  const showToast = useToastWithIcon({
    successMessage: t('Unfollowed organizer'),
    errorMessage: t('Something went wrong - please try again'),
  });

  return async (organizerId: string) => {
    trackEvent({ action: HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK });
    try {
      // The host's list can lack an organizer that the platform's has; a toggle would then follow it.
      const source = USER_PROFILE_CATEGORY;
      await whileSameAccount(saveFollow({ organizerId, follows: false, source, identifier }));
    } catch (error) {
      if (!(error instanceof AccountChangedError)) showToast('error');
      return;
    }
    trackEvent({ action: HEAP_EVENTS.UNFOLLOW_ORGANIZER_SUCCESSFUL });
    client.invalidateQueries({ queryKey: [FOLLOWING_ORGANIZERS_QUERY_KEY] });
    showToast('success');
  };
}
