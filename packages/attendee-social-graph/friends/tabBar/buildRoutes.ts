/*
 * Builds the two tabs of the friends screen, with the count in a title once it is known.
 */
import type { ScreenText } from 'attendee-common';
import { FOLLOWERS_KEY, FOLLOWING_KEY } from '../../data/relationships/friendLists';
import type { FriendsTab } from '../FriendsRoute';

export interface TabRoute {
  /**
   * Also ends up in the tab's testID, as `tab-` plus the key.
   */
  key: FriendsTab;
  title: string;
  showBadge: boolean;
}

/** A count is undefined as long as its list has never loaded. */
export function buildRoutes(
  t: ScreenText,
  countFollowing: number | undefined,
  showBadge: boolean,
  countFollowers: number | undefined,
): TabRoute[] {
  // Following stays first, since FriendsTabBar tracks presses by position. A count of 0 is a known
  // count and gives "Following (0)".
  return [
    {
      key: FOLLOWING_KEY,
      title:
        countFollowing === undefined ? t('Following') : t('Following ({countFollowing})', { countFollowing }),
      showBadge: false,
    },
    {
      key: FOLLOWERS_KEY,
      title:
        countFollowers === undefined ? t('Followers') : t('Followers ({countFollowers})', { countFollowers }),
      showBadge,
    },
  ];
}
