/*
 * Picks what an empty list tells the user and what its button does, from the kind of list, a
 * stored flag about contact sync and the number of followers. It adds the handlers that need
 * navigation to the ready-made settings and leaves the drawing to `EmptyStateView`.
 */
import { fireAndForget, useMixedFocusEffect, useMixedLinkTo, useStableCallback } from 'attendee-common';
import { useState } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { FOLLOWERS_KEY } from '../../data/relationships/friendLists';
import { useFollowersData } from '../../data/relationships/useFollowersData';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { EmptyStateView } from './EmptyStateView';
import {
  EMPTY_SETTING_DEFAULT,
  EMPTY_SETTING_FOLLOWER_EMPTY,
  EMPTY_SETTING_FOLLOWING_NO_FOLLOWERS,
  EMPTY_SETTING_FOLLOWING_NO_SYNC,
  EMPTY_SETTING_FOLLOWING_WITH_FOLLOWERS,
  type EmptyScreenSetting,
} from './emptyScreenSettings';

export const FriendButtonSetType = { FOLLOWING: 'FOLLOWING', FOLLOWER: 'FOLLOWER' } as const;

interface Props {
  isLoading: boolean;
  buttonSetType: (typeof FriendButtonSetType)[keyof typeof FriendButtonSetType];
}

export function EmptyState({ isLoading, buttonSetType }: Props) {
  const linkTo = useMixedLinkTo();
  const { confirmedFollowersCount } = useFollowersData({ refetchOnMount: false });
  const [hasSynced, setHasSynced] = useState(false);

  // The user may come back from the sync.
  useMixedFocusEffect(
    useStableCallback(() => {
      // Storage holds text, so anything but "true", a missing value included, means not synced. If
      // reading fails, the earlier answer stays.
      fireAndForget('Error reading whether contacts were synced', async () =>
        setHasSynced((await StorageContext.get(ContextKey.HasSyncedOnce)) === 'true'),
      );
    }),
  );

  function findFriends() {
    trackEvent({ action: HEAP_EVENTS.SYNC_CONTACTS_BUTTON_CLICKED });
    linkTo(`/${Routes.socialOnboarding}?askPermissionsDirectly=true`);
  }

  // The link leads to the screen that is already open, with the other tab in its parameters.
  function showFollowers() {
    trackEvent({ action: HEAP_EVENTS.FOLLOWERS_BACK_CLICKED });
    linkTo(`/${Routes.friendManagement}?tab=${FOLLOWERS_KEY}`);
  }

  // The order matters: before a sync the user is sent to find friends, whatever the number of
  // followers. After it, 0 followers lead to an invitation and 1 or more to the followers tab.
  // Settings are copied before a handler is added, because the constants are shared.
  function chooseSetting(): EmptyScreenSetting {
    if (buttonSetType === FriendButtonSetType.FOLLOWER) return EMPTY_SETTING_FOLLOWER_EMPTY;
    if (buttonSetType !== FriendButtonSetType.FOLLOWING) return EMPTY_SETTING_DEFAULT;
    if (!hasSynced) return { ...EMPTY_SETTING_FOLLOWING_NO_SYNC, buttonHandler: findFriends };
    if (confirmedFollowersCount === 0) return EMPTY_SETTING_FOLLOWING_NO_FOLLOWERS;
    return { ...EMPTY_SETTING_FOLLOWING_WITH_FOLLOWERS, buttonHandler: showFollowers };
  }

  return isLoading ? null : <EmptyStateView screenSetting={chooseSetting()} />;
}
