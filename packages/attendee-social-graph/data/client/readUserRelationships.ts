import {
  asBoolean,
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  Logger,
  required,
} from 'attendee-common';
import {
  type Relationship,
  type RelationshipSide,
  RelationshipType,
  type UserRelationship,
} from './Relationship';

/** The people of a list response. A response without a list throws, so that it never replaces a good one. */
export function readUserRelationships(response: unknown): UserRelationship[] {
  return required(asList(asRecord<{ data: unknown }>(response)?.data, readUserRelationship), 'data');
}

function readUserRelationship(value: unknown): UserRelationship | undefined {
  const item = asRecord<UserRelationship>(value);
  const user = asRecord<UserRelationship['user']>(item?.user);
  const id = asTextOrDigits(user?.id);
  if (!user || !id) {
    Logger.log('Logger', 'Left out a person without an id');
    return undefined;
  }
  return {
    user: {
      id,
      name: asText(user.name) ?? '',
      profilePictureUrl: asText(user.profilePictureUrl) || undefined,
      createdAt: asNumber(user.createdAt),
    },
    relationship: readRelationship(item?.relationship),
  };
}

export function readRelationship(value: unknown): Relationship {
  const relationship = asRecord<Relationship>(value);
  return { in: readSide(relationship?.in), out: readSide(relationship?.out) };
}

function readSide(value: unknown): RelationshipSide | undefined {
  const side = asRecord<RelationshipSide>(value);
  return (
    side && {
      type: Object.values(RelationshipType).find(type => type === side.type),
      isPending: asBoolean(side.isPending),
      createdAt: asNumber(side.createdAt),
    }
  );
}
