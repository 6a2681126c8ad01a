/*
 * Puts together the Account tab: profile card, prompt for interests, menu and location reminder,
 * with two icons in the top bar. Coming into view syncs the account badge and fetches the profile
 * again; a separate effect reports the screen view. The profile read here only serves the timing
 * and the check of the email, as the card and the menu get no props from it. Whether the reminder
 * sheet is open is decided by `useReminders`, not by this component.
 */
import {
  DevViewTracingProvider,
  LocationReminder,
  ScrollViewWithTopNavBar,
  useSession,
  useStableCallback,
  useT,
  useViewFocusEffect,
} from 'attendee-common';
import { useCallback, useEffect } from 'react';
import { useProfileContext } from '../data/account/ProfileContext';
import { useGetAllInterests } from '../data/interests/useGetAllInterests';
import { useUserProfileData } from '../data/userProfile/useUserProfileData';
import { syncAccountBadge } from '../notifications/accountBadge/accountBadge';
import { runAgainOnReturn } from '../runAgainOnReturn';
import { HEAP_SCREENS } from '../telemetry/heapEvents';
import { trackScreenView } from '../telemetry/telemetry';
import { DEV_TRACES } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { InterestsPrompt } from './card/InterestsPrompt';
import { ProfileCard } from './card/ProfileCard';
import { useReminders } from './locationReminder/ReminderProvider';
import { UserMenuList } from './menu/UserMenuList';
import { useShowNewBadgeForFriendsOption } from './menu/useShowNewBadgeForFriendsOption';
import { AccountSettingsIcon } from './topBar/AccountSettingsIcon';
import { NotificationIcon } from './topBar/NotificationIcon';
import { useReportTitleMismatch } from './topBar/useReportTitleMismatch';

/** The Account tab of a signed-in user. */
export const UserPrivateProfile = () => (
  <DevViewTracingProvider ttiTraceInfo={DEV_TRACES.ttiPrivateProfile}>
    <UserPrivateProfileContent />
  </DevViewTracingProvider>
);

function UserPrivateProfileContent() {
  const t = useT();
  const title = t('Account');
  const { userData, isLoading, refetchAll } = useUserProfileData();
  const { checkSoftAccount } = useProfileContext();
  const reminders = useReminders();
  // Loads the catalogue before the interests screen needs it.
  useGetAllInterests();

  useStopTti(!isLoading);
  useReportTitleMismatch(title);
  useTrackScreenView();

  // Separate from the tracking below, which has to run again when the badge changes; a refresh for
  // that reason would be wasted.
  useViewFocusEffect(
    useStableCallback(() => {
      syncAccountBadge();
      refetchAll();
      return runAgainOnReturn;
    }),
  );

  const email = userData?.email;
  // Waits for the profile to bring an email. A refresh that brings the same address does not
  // repeat the check, since the dependencies stay equal.
  useEffect(() => {
    if (email) checkSoftAccount(email);
  }, [email, checkSoftAccount]);

  // The session as key of the prompt makes it start afresh for the next user, without mounting the
  // whole tab again.
  return (
    <ScrollViewWithTopNavBar title={title} rightContent={TOP_BAR_ICONS}>
      <ProfileCard />
      <InterestsPrompt key={useSession()} />
      <UserMenuList />
      <LocationReminder
        showLocationReminderSheet={reminders.showLocationReminderSheet}
        handleOpenLocationReminderSheet={reminders.handleShowLocationReminder}
        handleCloseLocationReminderSheet={reminders.handleCloseLocationReminder}
        showNotNowButton={false}
      />
    </ScrollViewWithTopNavBar>
  );
}

/**
 * Kept outside the component, so each render passes the same array.
 */
const TOP_BAR_ICONS = [NotificationIcon, AccountSettingsIcon];

/** Waits for the badge of "Friends", which the screen view reports. */
function useTrackScreenView() {
  const { showNewBadge, loading } = useShowNewBadgeForFriendsOption();
  useViewFocusEffect(
    // A new identity sends the view again.
    useCallback(() => {
      // Sends nothing while the badge is unknown. The end of the loading changes the callback,
      // which then reports the real value.
      if (loading) return undefined;
      // `label_new` is "friends" while the badge shows and "-" otherwise, so the two kinds of
      // views can be told apart.
      trackScreenView({
        screen: HEAP_SCREENS.MY_PROFILE,
        customDimensions: { logged: 'true', label_new: showNewBadge ? 'friends' : '-' },
      });
      return runAgainOnReturn;
    }, [loading, showNewBadge]),
  );
}
