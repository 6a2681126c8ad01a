/*
 * Builds the flat list of the following tab: a few suggestions, then the requests sent, then the
 * people followed. A section without people leaves neither a title nor a separator behind.
 */
import type { ScreenText } from 'attendee-common';
import {
  dividePendingAndConfirmedRequests,
  FriendListType,
} from '../../data/relationships/dividePendingAndConfirmedRequests';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { sortByName, sortByUserCreatedAt } from '../../data/relationships/friendOrders';
import { isLargeType } from '../isLargeType';
import { DISCOVER_WHO_JOINED_ITEM, type FriendsListEntry, SEPARATOR_ITEM } from '../list/FriendsListEntry';

/**
 * `DiscoverWhoJoined` compares with the same number, so its link appears just when suggestions are
 * cut off here.
 */
export const MAX_LISTED_SUGGESTIONS = 4;

export function getFollowingViewItems(
  t: ScreenText,
  following: readonly FriendListItem[],
  suggestions: readonly FriendListItem[],
  fontScale = 1,
): FriendsListEntry[] {
  // At large type the rows' buttons lose their labels, so titles tell the sections apart.
  const hasTitles = isLargeType(fontScale);
  const { pending, confirmed } = dividePendingAndConfirmedRequests(following, FriendListType.FOLLOWING);
  // The two lists arrive separately, so for a moment a person can be in both.
  const followed = new Set(following.map(({ id }) => id));
  // Filtering comes before the cut to four, so a person dropped as a duplicate makes room for the
  // next. It also yields a new array, which can be sorted without touching the caller's.
  const suggested = suggestions.filter(({ id }) => !followed.has(id)).sort(sortByUserCreatedAt);
  const entries: FriendsListEntry[] = [];

  if (suggested.length > 0)
    entries.push(DISCOVER_WHO_JOINED_ITEM, ...suggested.slice(0, MAX_LISTED_SUGGESTIONS));
  if (pending.length > 0) {
    if (hasTitles) entries.push(t('Requests sent'));
    entries.push(...pending.sort(sortByName));
  }
  if (confirmed.length > 0) {
    // Two sent requests and one followed person give two rows, a separator and a row; the followed
    // person alone gives one row.
    if (entries.length > 0) entries.push(SEPARATOR_ITEM);
    if (hasTitles) entries.push(t('Following'));
  }
  return entries.concat(confirmed.sort(sortByName));
}
