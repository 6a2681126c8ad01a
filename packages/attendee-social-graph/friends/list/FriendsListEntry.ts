import type { FriendListItem } from '../../data/relationships/FriendListItem';

/** A person, one of the markers below, or the title of a section. */
export type FriendsListEntry = FriendListItem | string;

export const ACCEPTING_FOLLOWERS_ALERT = 'ACCEPTING_FOLLOWERS_ALERT';
export const DISCOVER_WHO_JOINED_ITEM = 'DISCOVER_WHO_JOINED';
export const SEPARATOR_ITEM = 'SEPARATOR_ITEM';
