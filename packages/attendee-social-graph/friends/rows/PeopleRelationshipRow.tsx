/*
 * Lays out one person of a friend list: FriendRow gets the identity fields and the badge, and
 * FollowingButtonSet sits inside it with the whole item and the follow callback.
 */
import type { ReactNode } from 'react';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { FollowingButtonSet } from '../following/FollowingButtonSet';
import { FriendRow } from './FriendRow';

interface Props {
  item: FriendListItem;
  onFollow: (userId: string) => void;
  /**
   * Decided by the caller, so the row holds no rule about who is new.
   */
  badge: ReactNode;
}

export function PeopleRelationshipRow({ item, onFollow, badge }: Props) {
  return (
    <FriendRow userId={item.id} name={item.name} profilePictureUrl={item.profilePictureUrl} badge={badge}>
      <FollowingButtonSet friend={item} onFollow={onFollow} />
    </FriendRow>
  );
}
