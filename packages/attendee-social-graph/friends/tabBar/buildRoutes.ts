import { t } from 'attendee-common';
import { FOLLOWERS_KEY, FOLLOWING_KEY } from '../../data/relationships/friendLists';
import type { FriendsTab } from '../FriendsRoute';

export interface TabRoute {
  key: FriendsTab;
  title: string;
  showBadge: boolean;
}

export function buildRoutes(countFollowing: number, showBadge: boolean, countFollowers: number): TabRoute[] {
  return [
    { key: FOLLOWING_KEY, title: t('Following ({countFollowing})', { countFollowing }), showBadge: false },
    { key: FOLLOWERS_KEY, title: t('Followers ({countFollowers})', { countFollowers }), showBadge },
  ];
}
