/*
 * Follows all suggested people with one request and shows the outcome before the service has
 * answered. `onMutate` takes snapshots of both lists, then moves the people over in the cache;
 * what it returns reaches `onError`, which puts the lists back. `onSettled` runs last and decides
 * from the suggestions' cache entry whether to refetch.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { AccountChangedError, Logger, useT, whileSameAccount } from 'attendee-common';
import { useToastNotification } from '../../toasts/useToastNotification';
import { getLoggableMessage } from '../client/errorMessages';
import { RelationshipType } from '../client/Relationship';
import { SocialGraphHttpClient } from '../client/SocialGraphHttpClient';
import type { FriendListItem } from './FriendListItem';
import {
  changeList,
  FOLLOWING_KEY,
  type ListKey,
  restoreSnapshots,
  SUGGESTIONS_KEY,
  takeSnapshots,
} from './friendLists';

const LISTS: ListKey[] = [FOLLOWING_KEY, SUGGESTIONS_KEY];

/** Moves every suggestion to the following list at once. Unlike the other actions, it refetches only where it must. */
export function useFollowAllAction() {
  const t = useT();
  const client = useQueryClient();
  const { showFailure } = useToastNotification();

  return useMutation({
    mutationFn: () => whileSameAccount(SocialGraphHttpClient.followAll()),
    async onMutate() {
      const snapshots = await takeSnapshots(client, LISTS);
      // Undefined if the suggestions were never cached; the following list then stays untouched.
      const requested = snapshots.suggestions?.map(asRequested);
      changeList(client, SUGGESTIONS_KEY, () => []);
      if (requested) {
        // Keeps anybody from being listed twice: suggestions A, B and following B, C become A, B,
        // C.
        const ids = new Set(requested.map(({ id }) => id));
        changeList(client, FOLLOWING_KEY, people => [
          ...requested,
          ...people.filter(({ id }) => !ids.has(id)),
        ]);
      }
      return snapshots;
    },
    onError(error, _input, snapshots) {
      // The snapshots belong to the former user, so neither they nor a toast may reach the next
      // one.
      if (error instanceof AccountChangedError) return;
      Logger.log('Error following user', getLoggableMessage(error));
      showFailure(t('Something went wrong. Please try again later.'));
      restoreSnapshots(client, snapshots);
    },
    onSettled() {
      // There are suggestions again after a failure, and if a single follow has refetched them meanwhile.
      const { data, fetchStatus } = client.getQueryState<FriendListItem[]>([SUGGESTIONS_KEY]) ?? {};
      // After a plain success the suggestions are still empty and idle, so both lists keep what
      // `onMutate` wrote.
      if (!data?.length && fetchStatus !== 'fetching') return;
      for (const key of LISTS) client.invalidateQueries({ queryKey: [key] });
    },
  });
}

const asRequested = (person: FriendListItem): FriendListItem => ({
  ...person,
  relationship: {
    in: { ...person.relationship.in },
    out: { type: RelationshipType.FOLLOW, isPending: true },
  },
});
