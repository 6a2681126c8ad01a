/*
 * Offers three mutations on the people in the followers list. `decline` and `follow` run through
 * `useListAction`: the cached list and the toast change first, then the request goes out, and a
 * failure reports itself before the old list returns. `accept` is a bare mutation that only sends
 * its request.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { Logger, useT, whileSameAccount } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { RelationshipType } from '../client/Relationship';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import { changeList, FOLLOWERS_KEY, without } from './friendLists';
import { useListAction } from './useListAction';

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

/** The actions on a follower or their request. `accept` changes no list: that is up to its caller. */
export function useFollowerActions() {
  const t = useT();
  const client = useQueryClient();
  const { showToast, showFailure } = useToastNotification();

  const accept = useMutation({
    // There is no `onError` here, so a caller that wants to tell the user about a failure has to
    // handle it.
    mutationFn: (userId: string) => whileSameAccount(SocialGraphHttpClient.acceptFollow(userId)),
  });

  const decline = useListAction({
    lists: [FOLLOWERS_KEY],
    request: ({ userId }: Decline) => SocialGraphHttpClient.declineFollowRequest(userId),
    // Everything in the input but the id goes to the toast, so a field added to `Decline` ends up
    // there too.
    change({ userId, ...toast }) {
      changeList(client, FOLLOWERS_KEY, without(userId));
      showToast(toast);
    },
    onFailure(error, { name }) {
      Logger.log('Error declining follow request', error);
      trackEvent({ action: HEAP_EVENTS.DECLINE_FOLLOWER_REQUEST_FAILED });
      showFailure(t('Error declining follow request'), name);
    },
  });

  const follow = useListAction({
    lists: [FOLLOWERS_KEY],
    request: ({ userId }: FollowBack) => SocialGraphHttpClient.requestFollow(userId),
    change({ userId, message }) {
      // Both sides are replaced. With `in.isPending` false, a person whose request was pending now
      // counts as a confirmed follower in `useFollowersData`, and no longer as a request.
      const relationship = {
        in: { type: RelationshipType.FOLLOW, isPending: false },
        out: { type: RelationshipType.FOLLOW, isPending: true },
      };
      changeList(client, FOLLOWERS_KEY, people =>
        people.map(person => (person.id === userId ? { ...person, relationship } : person)),
      );
      showToast({ message });
    },
    onFailure(error) {
      Logger.log('Error following user', error);
      trackEvent({ action: HEAP_EVENTS.FOLLOW_BACK_FAILED });
      showFailure(t('Error following user'));
    },
  });

  return { accept, decline, follow };
}
