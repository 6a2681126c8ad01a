/*
 * Moves a person between the cached suggestions and following lists while the matching request
 * runs. Both actions use `useListAction`, which hands `change` the snapshots from before the
 * change, restores them on failure and refetches the lists afterwards. Only the `out` side of the
 * relationship is rewritten; `in` stays, so a follower remains one.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Logger, useT } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { RelationshipType } from '../client/Relationship';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import { changeList, FOLLOWING_KEY, SUGGESTIONS_KEY, without } from './friendLists';
import { useListAction } from './useListAction';

/** Both actions take a user id, and move the person between the suggestions and the following list at once. */
export function useFollowingActions() {
  const t = useT();
  const client = useQueryClient();
  const { showToast, showFailure } = useToastNotification();

  const follow = useListAction({
    lists: [FOLLOWING_KEY, SUGGESTIONS_KEY],
    request: (userId: string) => SocialGraphHttpClient.requestFollow(userId),
    change(userId, before) {
      // Somebody who isn't among the cached suggestions moves nowhere; the toast still appears,
      // and the refetch after the request updates the lists.
      const person = before.suggestions?.find(({ id }) => id === userId);
      if (person) {
        const out = { type: RelationshipType.FOLLOW, isPending: true };
        const requested = { ...person, relationship: { ...person.relationship, out } };
        changeList(client, SUGGESTIONS_KEY, without(userId));
        // Taking the person out before putting them in front avoids a second entry with the same
        // id if the list already had them.
        changeList(client, FOLLOWING_KEY, people => [requested, ...without(userId)(people)]);
      }
      showToast({ message: t('Request sent.') });
    },
    onFailure(error) {
      Logger.log('Error following user', error);
      trackEvent({ action: HEAP_EVENTS.FOLLOW_FRIEND_FAILED });
      showFailure(t('Failed to follow user. Please try again.'));
    },
  });

  const unfollow = useListAction({
    lists: [FOLLOWING_KEY, SUGGESTIONS_KEY],
    request: (userId: string) => SocialGraphHttpClient.unfollow(userId),
    change(userId, before) {
      const person = before.following?.find(({ id }) => id === userId);
      changeList(client, FOLLOWING_KEY, without(userId));
      if (person) {
        // Without an `isPending`, and with type NONE, the person passes `isSuggestion` and fails
        // both `isFollowing` and `isPendingFollowing`.
        const out = { type: RelationshipType.NONE };
        const suggested = { ...person, relationship: { ...person.relationship, out } };
        changeList(client, SUGGESTIONS_KEY, people => [suggested, ...without(userId)(people)]);
      }
    },
    onFailure(error) {
      Logger.log('Error unfollowing user', error);
      showFailure(t('Failed to unfollow user. Please try again.'));
    },
  });

  return { follow, unfollow };
}
