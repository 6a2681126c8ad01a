import { useMutation, useQueryClient } from '@tanstack/react-query';
import { Logger, useT } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { RelationshipType } from '../client/Relationship';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import {
  changeList,
  FOLLOWERS_KEY,
  invalidateLists,
  restoreSnapshots,
  takeSnapshots,
  without,
} from './friendLists';

interface FollowBack {
  userId: string;
  /** The toast's text. */
  message: string;
}

interface Decline extends FollowBack {
  name?: string;
  profilePictureUrl?: string;
  showAvatar?: boolean;
}

/**
 * The actions on a follower or their request. The lists are refetched after a failure too, because the restored
 * snapshot may be older than another row's change.
 */
export function useFollowerActions() {
  const t = useT();
  const client = useQueryClient();
  const { showToast } = useToastNotification();

  const accept = useMutation({
    mutationFn: (userId: string) => SocialGraphHttpClient.acceptFollow(userId),
  });

  const decline = useMutation({
    mutationFn: ({ userId }: Decline) => SocialGraphHttpClient.declineFollowRequest(userId),
    async onMutate({ userId, ...toast }) {
      const snapshots = await takeSnapshots(client, FOLLOWERS_KEY);
      changeList(client, FOLLOWERS_KEY, without(userId));
      showToast(toast);
      return snapshots;
    },
    onError(error, _decline, snapshots) {
      Logger.log('Error declining follow request', error);
      trackEvent({ action: HEAP_EVENTS.DECLINE_FOLLOWER_REQUEST_FAILED });
      showToast({ message: t('Error declining follow request') });
      restoreSnapshots(client, snapshots);
    },
    onSettled: () => invalidateLists(client),
  });

  const follow = useMutation({
    mutationFn: ({ userId }: FollowBack) => SocialGraphHttpClient.requestFollow(userId),
    async onMutate({ userId, message }) {
      const snapshots = await takeSnapshots(client, FOLLOWERS_KEY);
      const relationship = {
        in: { type: RelationshipType.FOLLOW, isPending: false },
        out: { type: RelationshipType.FOLLOW, isPending: true },
      };
      changeList(client, FOLLOWERS_KEY, people =>
        people.map(person => (person.id === userId ? { ...person, relationship } : person)),
      );
      showToast({ message });
      return snapshots;
    },
    onError(error, _followBack, snapshots) {
      Logger.log('Error following user', error);
      trackEvent({ action: HEAP_EVENTS.FOLLOW_BACK_FAILED });
      showToast({ message: t('Error following user') });
      restoreSnapshots(client, snapshots);
    },
    onSettled: () => invalidateLists(client),
  });

  return { accept, decline, follow };
}
