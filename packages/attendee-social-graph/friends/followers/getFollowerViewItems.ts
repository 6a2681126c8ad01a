/*
 * Lays out the followers tab as one flat list: an alert, a counted title and the requests by
 * creation, then the followers by name. Without requests, only the followers remain.
 */
import type { ScreenText } from 'attendee-common';
import {
  dividePendingAndConfirmedRequests,
  FriendListType,
} from '../../data/relationships/dividePendingAndConfirmedRequests';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { sortByCreatedAt, sortByName } from '../../data/relationships/friendOrders';
import { ACCEPTING_FOLLOWERS_ALERT, type FriendsListEntry, SEPARATOR_ITEM } from '../list/FriendsListEntry';

export function getFollowerViewItems(
  t: ScreenText,
  followers: readonly FriendListItem[],
): FriendsListEntry[] {
  const { pending, confirmed } = dividePendingAndConfirmedRequests(followers, FriendListType.FOLLOWERS);
  confirmed.sort(sortByName);
  if (pending.length === 0) return confirmed;
  // Two requests and no followers give the alert, "Requests (2)" and two rows, with no separator
  // dangling at the end.
  return [
    ACCEPTING_FOLLOWERS_ALERT,
    t('Requests ({pendingRequests})', { pendingRequests: pending.length }),
    ...pending.sort(sortByCreatedAt),
    ...(confirmed.length > 0 ? [SEPARATOR_ITEM, ...confirmed] : []),
  ];
}
