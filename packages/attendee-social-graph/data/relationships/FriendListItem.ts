import type { Relationship, UserRelationship } from '../client/Relationship';

/** A person in a list or on a card, with how they and the user are related. */
export interface FriendListItem {
  id: string;
  name: string;
  profilePictureUrl?: string;
  /** When the person joined, in milliseconds since the epoch. */
  createdAt?: number;
  relationship: Relationship;
}

export function mapUserRelationshipToFriendListItem({
  user,
  relationship,
}: UserRelationship): FriendListItem {
  const { id, name, profilePictureUrl, createdAt } = user;
  return { id, name, profilePictureUrl, createdAt, relationship };
}
