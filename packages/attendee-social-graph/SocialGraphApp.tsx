/*
 * Puts the theme, the shared query client and the navigation container around a native stack of
 * five screens. While the account status is 'nobody', four of them are replaced by `GuestPage`;
 * the introduction is the same for everybody. The names in `Routes` tie the stack, the linking
 * paths and the full-screen pages together, so a screen that is to be reached by a path needs an
 * entry both in the stack and in `LINKING`.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import {
  type FeatureRootProps,
  MixedNavigationContainer,
  SWIPE_BACK_FROM_EDGE,
  useAccount,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import type { ComponentType } from 'react';
import { rootQueryClient } from './data/rootQueryClient';
import { FriendManagementView } from './friends/FriendManagementView';
import { GuestPage } from './GuestPage';
import { LoadFriendsSuggestions } from './onboarding/entries/LoadFriendsSuggestions';
import { SocialGraphRegistration } from './onboarding/entries/SocialGraphRegistration';
import { SocialOnboarding } from './onboarding/entries/SocialOnboarding';
import { FeatureIntroductionScreen } from './onboarding/introduction/FeatureIntroductionScreen';
import { OnboardingDisplayType } from './permissions/OnboardingDisplayType';
import { Routes } from './Routes';

/**
 * The parameters of every route are loose records, so the compiler doesn't check what a screen is
 * given.
 */
const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

export function SocialGraphApp({ initialRoute, identifier }: FeatureRootProps) {
  const isGuest = useAccount().status === 'nobody';
  // Takes a getter, not the component, so that a screen is looked up only when the navigator asks
  // for it, and not at all for a guest. Any status other than 'nobody' gets the real screen.
  const forUser = (getScreen: () => ComponentType) => () => (isGuest ? GuestPage : getScreen());
  return (
    <ThemeProvider>
      <QueryClientProvider client={rootQueryClient}>
        <MixedNavigationContainer
          identifier={identifier}
          initialRoute={initialRoute || 'friends'}
          linking={LINKING}
          fullScreenPages={Object.values(Routes)}
        >
          <Stack.Navigator
            initialRouteName={Routes.friendManagement}
            screenOptions={{ headerShown: false, ...SWIPE_BACK_FROM_EDGE }}
          >
            <Stack.Screen
              name={Routes.featureIntroduction}
              getComponent={() => FeatureIntroductionScreen}
              initialParams={{ displayType: OnboardingDisplayType.PROFILE }}
            />
            <Stack.Screen name={Routes.friendManagement} getComponent={forUser(() => FriendManagementView)} />
            <Stack.Screen
              name={Routes.socialOnboarding}
              getComponent={forUser(() => SocialOnboarding)}
              initialParams={{ isSocialGraphApp: 'true' }}
            />
            <Stack.Screen
              name={Routes.socialGraphRegistration}
              getComponent={forUser(() => SocialGraphRegistration)}
            />
            <Stack.Screen
              name={Routes.loadFriendsSuggestions}
              getComponent={forUser(() => LoadFriendsSuggestions)}
            />
          </Stack.Navigator>
        </MixedNavigationContainer>
      </QueryClientProvider>
    </ThemeProvider>
  );
}

/**
 * Maps the path in `initialRoute` to a screen. An absent or empty `initialRoute` becomes
 * 'friends', which opens the friend management. Being declared below the component does no harm,
 * as it is read only when the component renders.
 */
const LINKING = {
  prefixes: [],
  config: {
    screens: {
      [Routes.featureIntroduction]: 'introduction',
      // Links from inside the feature use the route's name.
      [Routes.friendManagement]: { path: 'friends', alias: [Routes.friendManagement] },
      [Routes.socialOnboarding]: 'onboarding',
      [Routes.socialGraphRegistration]: 'registration',
      [Routes.loadFriendsSuggestions]: 'loadSuggestions',
    },
  },
};
