/*
 * Chooses the line under a friend's name from the incoming side of the relationship.
 */
import { t as translate } from 'attendee-common';
import { type Relationship, RelationshipType } from '../data/client/Relationship';

export const DescriptionType = { ACCEPT_PENDING: 0, FOLLOWS_YOU: 1, SUGGESTION: 2 } as const;
export type DescriptionType = (typeof DescriptionType)[keyof typeof DescriptionType];

/**
 * The outgoing side has no say: if the user has sent a request and nothing has come in, this is
 * still SUGGESTION. A pending incoming follow gives ACCEPT_PENDING, an accepted one FOLLOWS_YOU.
 */
export function getFriendCardDescriptionType({ in: incoming }: Relationship): DescriptionType {
  if (incoming?.type !== RelationshipType.FOLLOW) return DescriptionType.SUGGESTION;
  return incoming.isPending ? DescriptionType.ACCEPT_PENDING : DescriptionType.FOLLOWS_YOU;
}

export function getFriendCardDescriptionText(
  relationship: Relationship,
  t: (text: string) => string = translate,
) {
  switch (getFriendCardDescriptionType(relationship)) {
    case DescriptionType.ACCEPT_PENDING:
      return t('want to follow you');
    case DescriptionType.FOLLOWS_YOU:
      return t('follows you');
    case DescriptionType.SUGGESTION:
      return t('from your contacts');
  }
}
