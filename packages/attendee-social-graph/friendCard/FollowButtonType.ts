/*
 * Derives the state that a follow button starts in from both sides of a relationship, and gives
 * the text for a state.
 */
import { t as translate } from 'attendee-common';
import { RelationshipType } from '../data/client/Relationship';
import type { FriendListItem } from '../data/relationships/FriendListItem';

export const FollowButtonType = {
  ACCEPT_FOLLOW_REQUEST: 0,
  FOLLOW_BACK: 1,
  FOLLOW: 2,
  FOLLOWING: 3,
  REQUEST_ACCEPTED: 4,
  REQUEST_SENT: 5,
} as const;
export type FollowButtonType = (typeof FollowButtonType)[keyof typeof FollowButtonType];

/**
 * A pending incoming follow comes first, then any outgoing follow, then an accepted incoming one.
 * So a pending follow in with an accepted one out gives ACCEPT_FOLLOW_REQUEST, accepted follows
 * both ways give FOLLOWING, and an empty relationship gives FOLLOW. Types other than FOLLOW, such
 * as CONTACT, count as no follow.
 */
export function getInitialFollowButtonType({ relationship }: FriendListItem): FollowButtonType {
  const { in: incoming, out: outgoing } = relationship;
  const followsUser = incoming?.type === RelationshipType.FOLLOW;
  if (followsUser && incoming.isPending) return FollowButtonType.ACCEPT_FOLLOW_REQUEST;
  if (outgoing?.type === RelationshipType.FOLLOW) {
    return outgoing.isPending ? FollowButtonType.REQUEST_SENT : FollowButtonType.FOLLOWING;
  }
  return followsUser ? FollowButtonType.FOLLOW_BACK : FollowButtonType.FOLLOW;
}

export function getFollowButtonText(type: FollowButtonType, t: (text: string) => string = translate) {
  switch (type) {
    case FollowButtonType.ACCEPT_FOLLOW_REQUEST:
      return t('Accept');
    case FollowButtonType.FOLLOW_BACK:
      return t('Follow back');
    case FollowButtonType.FOLLOW:
      return t('Follow');
    case FollowButtonType.FOLLOWING:
      return t('Following');
    case FollowButtonType.REQUEST_ACCEPTED:
      return t('Request accepted');
    case FollowButtonType.REQUEST_SENT:
      return t('Request sent');
  }
}
