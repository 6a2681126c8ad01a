import {
  AuthenticationProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  initI18n,
  type Linking,
  MixedNavigationContainer,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { getFullScreenPages } from './getFullScreenPages';
import { OnboardingContent } from './OnboardingContent';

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
  initI18n();
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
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
    </SafeAreaProvider>
  );
}

const LINKING: Linking = { prefixes: [] };

const isSet = (flag: HostFlag) => flag === true || flag === 'true';
