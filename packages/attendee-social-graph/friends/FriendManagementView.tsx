/*
 * Shows the people a user follows and those who follow them, as two pages under one tab bar. The
 * outer component sets up the query client, the trace and the banner state, and the inner one
 * reads them. The tab isn't kept in state: links, presses and swipes set the route's `tab`, and
 * the index is derived from it on the next render.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { TabPager, useRefreshQueriesOnReturn, useSession, useT } from 'attendee-common';
import { SafeAreaView } from 'pellucine';
import { FOLLOWERS_KEY, FOLLOWING_KEY } from '../data/relationships/friendLists';
import { useFollowersData } from '../data/relationships/useFollowersData';
import { useFollowingData } from '../data/relationships/useFollowingData';
import { socialGraphQueryClient } from '../data/socialGraphQueryClient';
import { onboardingStyles } from '../onboardingStyles';
import { TTI_TRACES, VIEW_TRACES } from '../telemetry/traces';
import { useStartStopView } from '../telemetry/useStartStopView';
import { DevTracingProvider } from './DevTracingProvider';
import type { FriendsParams, FriendsRoute } from './FriendsRoute';
import { FollowersTabView } from './followers/FollowersTabView';
import { FollowingTabView } from './following/FollowingTabView';
import { LimitedAccessBannerProvider } from './limitedAccess/LimitedAccessBannerProvider';
import { buildRoutes } from './tabBar/buildRoutes';
import { FriendsTabBar } from './tabBar/FriendsTabBar';
import { useFriendsTraces } from './useFriendsTraces';

/**
 * The key on the banner provider remounts it and the tabs when the session changes, so no
 * component state passes from one user to the next. The query client and the trace sit outside the
 * key and stay. The client is handed to the refresh hook directly, since that hook runs above the
 * provider.
 */
export function FriendManagementView() {
  useStartStopView({ viewInfo: VIEW_TRACES.FRIENDS_MANAGEMENT });
  const session = useSession();
  useRefreshQueriesOnReturn(socialGraphQueryClient);
  return (
    <QueryClientProvider client={socialGraphQueryClient}>
      <DevTracingProvider traceInfo={TTI_TRACES.FRIENDS_MANAGEMENT}>
        <LimitedAccessBannerProvider key={session}>
          <FriendsTabs />
        </LimitedAccessBannerProvider>
      </DevTracingProvider>
    </QueryClientProvider>
  );
}

/**
 * A component of its own because its hooks need the providers that its parent renders.
 */
function FriendsTabs() {
  const t = useT();
  useFriendsTraces();
  const navigation = useNavigation<NativeStackNavigationProp<FriendsParams>>();
  const { params } = useRoute<FriendsRoute>();
  const followers = useFollowersData();
  const following = useFollowingData();
  // While a list is loading or has failed its count is passed as undefined, so the tab shows a
  // plain title and not a misleading 0.
  const areFollowersKnown = !followers.isLoadingFollowers && !followers.loadError;
  const isFollowingKnown = !following.isLoadingFollowing && !following.loadError;

  // Any text other than the key of the followers gives 0, so an unknown tab in a link opens the
  // first page. The pages below must keep this order.
  const index = params?.tab === FOLLOWERS_KEY ? 1 : 0;
  const showTab = (position: number) =>
    navigation.setParams({ tab: position === 1 ? FOLLOWERS_KEY : FOLLOWING_KEY });

  return (
    <SafeAreaView edges={['top']} style={[onboardingStyles.root, onboardingStyles.flex]}>
      <FriendsTabBar
        routes={buildRoutes(
          t,
          isFollowingKnown ? following.confirmedFollowingCount : undefined,
          followers.hasPendingFollowRequests,
          areFollowersKnown ? followers.confirmedFollowersCount : undefined,
        )}
        index={index}
        onIndexChange={showTab}
      />
      <TabPager
        index={index}
        onIndexChange={showTab}
        pages={[<FollowingTabView key={FOLLOWING_KEY} />, <FollowersTabView key={FOLLOWERS_KEY} />]}
      />
    </SafeAreaView>
  );
}
