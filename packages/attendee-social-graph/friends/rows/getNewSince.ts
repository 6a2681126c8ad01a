import type { FriendListItem } from '../../data/relationships/FriendListItem';

/** The time that decides on a row's "NEW" badge; 0 if none is known. */
export const getNewSince = ({ createdAt, relationship }: FriendListItem) =>
  Math.max(createdAt ?? 0, relationship.out?.createdAt ?? 0);
