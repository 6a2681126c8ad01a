/*
 * Builds the root of the account's container: it sets up the translations and nests the providers,
 * with the navigation stack innermost. The query client given to the provider here is the one
 * `ProfileNavigationStack` refreshes on return, so both must keep using the same instance.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import {
  AuthenticationProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  initI18n,
  MixedNavigationContainer,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { ReminderProvider } from './accountTab/locationReminder/ReminderProvider';
import { ProfileContextProvider } from './data/account/ProfileContext';
import { profileQueryClient } from './data/profileQueryClient';
import { AccountBadgeSyncProvider } from './notifications/accountBadge/AccountBadgeSyncProvider';
import { ProfileNavigationStack } from './ProfileNavigationStack';
import { ROUTES } from './Routes';

export function UserProfileApp({ initialRoute, identifier }: FeatureRootProps) {
  // Called during the render because the children render next; an effect would run only after
  // their first texts were made.
  initI18n();
  return (
    <ThemeProvider>
      <QueryClientProvider client={profileQueryClient}>
        <AccountBadgeSyncProvider>
          <ProfileContextProvider>
            <ReminderProvider>
              <MixedNavigationContainer
                linking={LINKING}
                identifier={identifier}
                initialRoute={initialRoute}
                fullScreenPages={FULL_SCREEN_PAGES}
              >
                <AuthenticationProvider>
                  <FollowOrganizersProvider identifier={identifier ?? ''}>
                    <ProfileNavigationStack />
                  </FollowOrganizersProvider>
                </AuthenticationProvider>
              </MixedNavigationContainer>
            </ReminderProvider>
          </ProfileContextProvider>
        </AccountBadgeSyncProvider>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

/**
 * Kept outside the component, like the list below, so that each render passes the same object.
 */
const LINKING = { prefixes: [] };

/**
 * The tab bar is hidden on these. It stays on the other three routes: `userProfile`, `version` and
 * `setPasswordForm`.
 */
const FULL_SCREEN_PAGES = [
  ROUTES.notificationCenter,
  ROUTES.notificationsPreferences,
  ROUTES.interests,
  ROUTES.editProfile,
  ROUTES.organizersYouFollow,
  ROUTES.changePassword,
  ROUTES.setPasswordEmail,
];
