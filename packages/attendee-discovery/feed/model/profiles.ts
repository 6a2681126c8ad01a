/*
 * Defines the two kinds of profile that a feed bucket can hold, and maps a user of the social
 * graph to the friend kind. Since the class carries the difference at run time, a profile read
 * from JSON has to be built again with its constructor.
 */
import { type Relationship, RelationshipType, type UserRelationship } from 'attendee-social-graph';

/** The carousel tells the two apart by class. */
export type FeedProfile = FriendProfileDTO | OrganizerProfileDTO;

export class FriendProfileDTO {
  constructor(
    readonly id: string,
    readonly profilePictureUrl: string | undefined,
    readonly name: string,
    readonly relationship: Relationship,
    readonly createdAt?: number,
  ) {}
}

/**
 * Has all the fields of `FriendProfileDTO`, so the compiler accepts it where a friend is expected.
 * Only a check at run time tells them apart.
 */
export class OrganizerProfileDTO {
  constructor(
    readonly id: string,
    /** Empty for an organizer without a logo. */
    readonly profilePictureUrl: string,
    readonly name: string,
    readonly relationship: Relationship,
    /** An event of theirs that the user attended. */
    readonly eventName: string,
    readonly showBadge: boolean,
    readonly createdAt?: number,
  ) {}
}

export const mapUserRelationshipToFriendListItem = ({ user, relationship }: UserRelationship) =>
  new FriendProfileDTO(
    user.id,
    user.profilePictureUrl,
    user.name,
    withBothSides(relationship),
    user.createdAt,
  );

/**
 * Fills a missing side with NONE, so both can be read without a check. Called with nothing, it
 * gives NONE twice.
 */
export const withBothSides = (relationship: Relationship = {}): Relationship => ({
  in: relationship.in ?? { type: RelationshipType.NONE },
  out: relationship.out ?? { type: RelationshipType.NONE },
});
