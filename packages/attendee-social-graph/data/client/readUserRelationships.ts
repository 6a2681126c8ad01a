/*
 * Turns the untyped body of a list response into typed people and relationships. An entry without
 * an id is left out, while other unusable fields become undefined or, for the name, empty, so one
 * bad value doesn't cost the whole person.
 */
import { asBoolean, asNumber, asRecord, asText, asTextOrDigits, readEach, required } from 'attendee-common';
import {
  type Relationship,
  type RelationshipSide,
  RelationshipType,
  type UserRelationship,
} from './Relationship';

/** The people of a list response. It throws if there is no list or nobody in it can be read, so that a good list is kept. */
export function readUserRelationships(response: unknown): UserRelationship[] {
  return readEach(asRecord<{ data: unknown }>(response)?.data, 'data', readUserRelationship);
}

function readUserRelationship(value: unknown): UserRelationship {
  const item = asRecord<UserRelationship>(value);
  const user = asRecord<UserRelationship['user']>(item?.user);
  // An empty id counts as missing, since nobody could be followed or found by it.
  return {
    user: {
      id: required(asTextOrDigits(user?.id) || undefined, 'id'),
      name: asText(user?.name) ?? '',
      profilePictureUrl: asText(user?.profilePictureUrl) || undefined,
      createdAt: asNumber(user?.createdAt),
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
  // A missing side stays undefined. An unknown `type` becomes undefined too, and the rest of the
  // side is kept.
  return (
    side && {
      type: Object.values(RelationshipType).find(type => type === side.type),
      isPending: asBoolean(side.isPending),
      createdAt: asNumber(side.createdAt),
    }
  );
}
