/*
 * Builds the root component of the onboarding and hands the host's props down. The content sits
 * inside the theme, navigation, authentication and followed-organizers wrappers, so a step can
 * rely on each of them. Flags that come as strings become booleans here, and the code below
 * handles booleans only.
 */
import {
  AuthenticationProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  initI18n,
  type Linking,
  MixedNavigationContainer,
} from 'attendee-common';
import { SocialGraphRoutes } from 'attendee-social-graph';
import { ThemeProvider } from 'pellucine';
import { Platform } from 'react-native';
import { OnboardingContent } from './OnboardingContent';
import { ROUTES } from './ROUTES';

/** The host passes each flag as a boolean or, from a link, as a string. */
type HostFlag = boolean | 'true' | 'false';

export interface OnboardingProps extends FeatureRootProps {
  hasSeenOnboardingBefore?: HostFlag;
  showSocialOnboardingOnly?: HostFlag;
}

export function Onboarding({
  initialRoute,
  identifier,
  hasSeenOnboardingBefore = false,
  showSocialOnboardingOnly = false,
}: OnboardingProps) {
  // Runs during render, ahead of the children, which ask for translated texts as soon as they
  // render.
  initI18n();
  return (
    <ThemeProvider>
      <MixedNavigationContainer
        initialRoute={initialRoute}
        identifier={identifier}
        linking={LINKING}
        fullScreenPages={getFullScreenPages()}
      >
        <AuthenticationProvider>
          <FollowOrganizersProvider identifier={identifier ?? ''}>
            <OnboardingContent
              hasSeenOnboardingBefore={isSet(hasSeenOnboardingBefore)}
              showSocialOnboardingOnly={isSet(showSocialOnboardingOnly)}
            />
          </FollowOrganizersProvider>
        </AuthenticationProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

/**
 * Kept outside the component, so that each render passes the same object.
 */
const LINKING: Linking = { prefixes: [] };

/** The routes on which the host hides its tab bar. On iOS it presents the whole onboarding above the bar. */
function getFullScreenPages(): string[] {
  if (Platform.OS === 'ios') return [];
  return [
    ...Object.values(ROUTES),
    SocialGraphRoutes.addFriends,
    SocialGraphRoutes.addPhoneNumber,
    SocialGraphRoutes.verifyPhoneNumber,
    SocialGraphRoutes.contactsPermissions,
    SocialGraphRoutes.loadContacts,
  ];
}

/**
 * A plain truth test would take the string 'false' as set. Here only true and 'true' count.
 */
const isSet = (flag: HostFlag) => flag === true || flag === 'true';
