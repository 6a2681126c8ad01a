/*
 * Shows the followers and their requests in the second tab, and reports a screen view when that
 * tab is the one shown. The data hook supplies list, counts and error; `TabContent` decides
 * between loading, error and list.
 */
import { useRoute } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { useEffect } from 'react';
import { FOLLOWERS_KEY } from '../../data/relationships/friendLists';
import { useFollowersData } from '../../data/relationships/useFollowersData';
import { trackScreenView } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { EmptyStateView } from '../emptyStates/EmptyStateView';
import { EmptyScreenTypes, getEmptyScreenSettings } from '../emptyStates/emptyScreenSettings';
import type { FriendsRoute } from '../FriendsRoute';
import { useLimitedAccessBannerContext } from '../limitedAccess/LimitedAccessBannerProvider';
import { FriendsList } from '../list/FriendsList';
import { TabContent } from '../list/TabContent';
import { useAcceptingFollowersAlert } from './AcceptingFollowersAlert';
import { getFollowerViewItems } from './getFollowerViewItems';

export function FollowersTabView() {
  const t = useT();
  const route = useRoute<FriendsRoute>();
  const {
    followers,
    confirmedFollowersCount,
    hasPendingFollowRequests,
    isLoadingFollowers,
    refetchFollowers,
    loadError,
  } = useFollowersData();
  const alert = useAcceptingFollowersAlert();
  const banner = useLimitedAccessBannerContext();

  // Waits for the lists, so that the reported values are real, and for the route to name this tab,
  // because the page can be mounted while the other one is shown. A swipe changes the route's
  // parameters, which runs this again. With 4 followers and 2 requests both values are "true".
  useEffect(() => {
    if (isLoadingFollowers || route.params?.tab !== FOLLOWERS_KEY) return;
    trackScreenView({
      screen: VIEWS.FOLLOWERS,
      customDimensions: {
        hasRequests: String(hasPendingFollowRequests),
        hasFollowers: String(confirmedFollowersCount > 0),
      },
    });
  }, [route, isLoadingFollowers, confirmedFollowersCount, hasPendingFollowRequests]);

  // The alert and the banner sit above the rows, and each reads its state on its own. Both must be
  // known first, or the rows would jump when one of them appears.
  return (
    <TabContent
      isLoading={isLoadingFollowers}
      isTopKnown={alert.isKnown && banner.isKnown}
      error={loadError}
      retry={refetchFollowers}
    >
      <FriendsList
        listType={FOLLOWERS_KEY}
        entries={getFollowerViewItems(t, followers)}
        onRefresh={refetchFollowers}
        emptyState={
          <EmptyStateView screenSetting={getEmptyScreenSettings(EmptyScreenTypes.FOLLOWER_EMPTY)} />
        }
      />
    </TabContent>
  );
}
