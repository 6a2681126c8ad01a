/*
 * Describes a person by id, name, optional picture and relationship.
 */
import type { Relationship } from '../data/client/Relationship';

export interface Friend {
  id: string;
  name: string;
  profilePictureUrl?: string;
  relationship: Relationship;
}
