import { useMutation, useQueryClient } from '@tanstack/react-query';
import { Logger, useT } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { RelationshipType } from '../client/Relationship';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import {
  changeList,
  FOLLOWING_KEY,
  invalidateLists,
  restoreSnapshots,
  SUGGESTIONS_KEY,
  takeSnapshots,
  without,
} from './friendLists';

/** Both actions take a user id, and move the person between the suggestions and the following list at once. */
export function useFollowingActions() {
  const t = useT();
  const client = useQueryClient();
  const { showToast } = useToastNotification();

  const follow = useMutation({
    mutationFn: (userId: string) => SocialGraphHttpClient.requestFollow(userId),
    async onMutate(userId) {
      const snapshots = await takeSnapshots(client, FOLLOWING_KEY, SUGGESTIONS_KEY);
      const person = snapshots.suggestions?.find(({ id }) => id === userId);
      if (person) {
        const out = { type: RelationshipType.FOLLOW, isPending: true };
        const requested = { ...person, relationship: { ...person.relationship, out } };
        changeList(client, SUGGESTIONS_KEY, without(userId));
        changeList(client, FOLLOWING_KEY, people => [requested, ...without(userId)(people)]);
      }
      showToast({ message: t('Request sent.') });
      return snapshots;
    },
    onError(error, _userId, snapshots) {
      Logger.log('Error following user', error);
      trackEvent({ action: HEAP_EVENTS.FOLLOW_FRIEND_FAILED });
      showToast({ message: t('Failed to follow user. Please try again.') });
      restoreSnapshots(client, snapshots);
    },
    onSettled: () => invalidateLists(client),
  });

  const unfollow = useMutation({
    mutationFn: (userId: string) => SocialGraphHttpClient.unfollow(userId),
    async onMutate(userId) {
      const snapshots = await takeSnapshots(client, FOLLOWING_KEY, SUGGESTIONS_KEY);
      const person = snapshots.following?.find(({ id }) => id === userId);
      changeList(client, FOLLOWING_KEY, without(userId));
      if (person) {
        const out = { type: RelationshipType.NONE };
        const suggested = { ...person, relationship: { ...person.relationship, out } };
        changeList(client, SUGGESTIONS_KEY, people => [suggested, ...without(userId)(people)]);
      }
      return snapshots;
    },
    onError(error, _userId, snapshots) {
      Logger.log('Error unfollowing user', error);
      showToast({ message: t('Failed to unfollow user. Please try again.') });
      restoreSnapshots(client, snapshots);
    },
    onSettled: () => invalidateLists(client),
  });

  return { follow, unfollow };
}
