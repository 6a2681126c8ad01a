/*
 * Splits a list of people by whether their follow request is still pending, keeping the order
 * within both parts.
 */
import type { FriendListItem } from './FriendListItem';

export const FriendListType = { FOLLOWING: 'FOLLOWING', FOLLOWERS: 'FOLLOWERS' } as const;
export type FriendListType = (typeof FriendListType)[keyof typeof FriendListType];

export function dividePendingAndConfirmedRequests(people: readonly FriendListItem[], type: FriendListType) {
  const side = type === FriendListType.FOLLOWERS ? 'in' : 'out';
  // A missing side or flag counts as confirmed, so everybody lands in exactly one part.
  const isPending = ({ relationship }: FriendListItem) => relationship[side]?.isPending === true;
  return { pending: people.filter(isPending), confirmed: people.filter(person => !isPending(person)) };
}
