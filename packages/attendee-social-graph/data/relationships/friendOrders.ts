import type { FriendListItem } from './FriendListItem';

// `localeCompare` would set up a collator for each of a long list's comparisons.
const collator = new Intl.Collator();

export const sortByName = (one: FriendListItem, other: FriendListItem) =>
  collator.compare(one.name, other.name);

/** Whoever joined last comes first. */
export const sortByUserCreatedAt = (one: FriendListItem, other: FriendListItem) =>
  (other.createdAt ?? 0) - (one.createdAt ?? 0);

/** The newest incoming request comes first. */
export const sortByCreatedAt = (one: FriendListItem, other: FriendListItem) =>
  (other.relationship.in?.createdAt ?? 0) - (one.relationship.in?.createdAt ?? 0);
