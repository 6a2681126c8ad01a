export const RelationshipType = { FOLLOW: 'FOLLOW', CONTACT: 'CONTACT', NONE: 'NONE' } as const;
export type RelationshipType = (typeof RelationshipType)[keyof typeof RelationshipType];

export interface RelationshipSide {
  type?: RelationshipType;
  /** True while the follow request waits to be accepted. */
  isPending?: boolean;
  /** In milliseconds since the epoch. */
  createdAt?: number;
}

export interface Relationship {
  /** The other person towards the user. */
  in?: RelationshipSide;
  /** The user towards the other person. */
  out?: RelationshipSide;
}

export interface UserRelationship {
  user: { id: string; name: string; profilePictureUrl?: string; createdAt?: number };
  relationship: Relationship;
}
