/*
 * Brings the followed people, the contacts permission and the limited access banner together in
 * one tab. `TabContent` decides between loading, error and content, and `FriendsList` shows the
 * entries, or the empty state if there are none. The contacts notice stands above the list, or
 * scrolls with it as its header at large type. Beside the rendering, an effect reports the screen
 * view.
 */
import { useRoute } from '@react-navigation/native';
import { fireAndForget } from 'attendee-common';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { FOLLOWING_KEY } from '../../data/relationships/friendLists';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';
import { trackScreenView } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { EmptyState, FriendButtonSetType } from '../emptyStates/EmptyState';
import type { FriendsRoute } from '../FriendsRoute';
import { isLargeType } from '../isLargeType';
import { useLimitedAccessBannerContext } from '../limitedAccess/LimitedAccessBannerProvider';
import { FriendsList } from '../list/FriendsList';
import { TabContent } from '../list/TabContent';
import { ContactSyncCTA } from './ContactSyncCTA';
import { useContactsStatus } from './useContactsStatus';
import { useFollowingViewData } from './useFollowingViewData';

export function FollowingTabView() {
  const route = useRoute<FriendsRoute>();
  const {
    viewData,
    isLoading,
    isLoadingFollowers,
    confirmedFollowersCount,
    confirmedFollowingCount,
    error,
    refetch,
  } = useFollowingViewData();
  const contacts = useContactsStatus();
  const banner = useLimitedAccessBannerContext();
  // Above the list it would leave no room for the people.
  const scrollsContactSync = isLargeType(useWindowDimensions().fontScale);

  useEffect(() => {
    // Without a `tab` parameter this tab is the one shown.
    const isShown = (route.params?.tab ?? FOLLOWING_KEY) === FOLLOWING_KEY;
    // Both lists must be in, because a count that is still 0 would be reported as having no
    // followers. A later change of the route or of a count reports again.
    if (!isShown || isLoading || isLoadingFollowers) return;
    fireAndForget('Following screen view', () =>
      trackFollowingView(confirmedFollowersCount, confirmedFollowingCount),
    );
  }, [route, isLoading, isLoadingFollowers, confirmedFollowersCount, confirmedFollowingCount]);

  // For an empty list this is `false`, which React doesn't render, so the empty state stands
  // alone.
  const contactSync = viewData.length > 0 && (
    <ContactSyncCTA status={contacts.status} onStatusChange={contacts.setStatus} />
  );

  // `isTopKnown` holds the list back until the notice and the banner are settled; otherwise they
  // would push the rows down under the user's finger.
  return (
    <TabContent
      isLoading={isLoading}
      isTopKnown={contacts.isKnown && banner.isKnown}
      error={error}
      retry={refetch}
    >
      {!scrollsContactSync && contactSync}
      <FriendsList
        listType={FOLLOWING_KEY}
        entries={viewData}
        header={scrollsContactSync && contactSync}
        onRefresh={refetch}
        emptyState={<EmptyState isLoading={isLoading} buttonSetType={FriendButtonSetType.FOLLOWING} />}
      />
    </TabContent>
  );
}

/**
 * The three lookups run side by side. If one of them rejects, no view is tracked and the error
 * goes to `fireAndForget`.
 */
async function trackFollowingView(followersCount: number, followingCount: number) {
  const [isVerified, hasSynced, permission] = await Promise.all([
    isPhoneNumberVerified(),
    StorageContext.get(ContextKey.HasSyncedOnce),
    DeviceContacts.checkPermissionStatus(),
  ]);
  // The values are sent as strings: 3 followers give "true" and 0 give "false". A permission other
  // than "granted", such as "blocked", counts as not given.
  trackScreenView({
    screen: VIEWS.FOLLOWING,
    customDimensions: {
      hasFollowers: String(followersCount > 0),
      hasFollowings: String(followingCount > 0),
      hasPhoneNumberVerified: String(isVerified),
      hasSyncContacts: String(hasSynced === 'true'),
      hasGivenContactPermission: String(permission === 'granted'),
    },
  });
}
