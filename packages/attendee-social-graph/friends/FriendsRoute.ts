import type { RouteProp } from '@react-navigation/native';
import type { FOLLOWERS_KEY, FOLLOWING_KEY } from '../data/relationships/friendLists';
import type { Routes } from '../Routes';

export type FriendsTab = typeof FOLLOWING_KEY | typeof FOLLOWERS_KEY;

/** `tab` comes from links, so it can be any text. */
export type FriendsParams = { [Routes.friendManagement]: { tab?: string } | undefined };

export type FriendsRoute = RouteProp<FriendsParams>;
