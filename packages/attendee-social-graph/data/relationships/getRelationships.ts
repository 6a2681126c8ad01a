/*
 * Reads a relationship's two directions separately: `out` tells suggestions, requested and
 * confirmed follows apart, `in` tells pending requests from followers, and `getRelationships`
 * gathers the five answers.
 */
import { type Relationship, RelationshipType } from '../client/Relationship';

export function getRelationships(relationship: Relationship) {
  return {
    isSuggestion: isSuggestion(relationship),
    isPendingFollowing: isPendingFollowing(relationship),
    isFollowing: isFollowing(relationship),
    isPendingFollower: isPendingFollower(relationship),
    isFollower: isFollower(relationship),
  };
}

/**
 * A missing `out` side is no suggestion; it takes an explicit NONE.
 */
export const isSuggestion = ({ out }: Relationship) => out?.type === RelationshipType.NONE;

export const isPendingFollowing = ({ out }: Relationship) =>
  out?.type === RelationshipType.FOLLOW && out.isPending === true;

/**
 * A FOLLOW without `isPending` counts as confirmed, so `isPendingFollowing` and this never hold
 * together.
 */
export const isFollowing = ({ out }: Relationship) =>
  out?.type === RelationshipType.FOLLOW && out.isPending !== true;

export const isPendingFollower = (relationship: Relationship) => relationship.in?.isPending === true;

/** Only meaningful in the list of followers: it also holds where there is no incoming side. */
export const isFollower = (relationship: Relationship) => !isPendingFollower(relationship);
