import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  AuthenticationProvider,
  type FeatureRootProps,
  MixedNavigationContainer,
  PlainScreen,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { FriendManagementView } from './friends/FriendManagementView';
import { Routes } from './Routes';

const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

export function SocialGraphApp({ initialRoute, identifier }: FeatureRootProps) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider>
        <MixedNavigationContainer
          identifier={identifier}
          initialRoute={initialRoute || 'friends'}
          linking={LINKING}
          fullScreenPages={Object.values(Routes)}
        >
          <Stack.Navigator initialRouteName={Routes.friendManagement} screenOptions={{ headerShown: false }}>
            <Stack.Screen name={Routes.friendManagement} getComponent={() => FriendManagementView} />
            <Stack.Group
              screenOptions={{ headerShown: true, title: 'SocialGraph' }}
              screenLayout={({ children }) => <AuthenticationProvider>{children}</AuthenticationProvider>}
            >
              <Stack.Screen
                name={Routes.featureIntroduction}
                getComponent={() => PlainScreen}
                initialParams={{ displayType: 'PROFILE' }}
              />
              <Stack.Screen
                name={Routes.socialOnboarding}
                getComponent={() => PlainScreen}
                initialParams={{ isSocialGraphApp: 'true' }}
              />
              <Stack.Screen name={Routes.socialGraphRegistration} getComponent={() => PlainScreen} />
              <Stack.Screen name={Routes.loadFriendsSuggestions} getComponent={() => PlainScreen} />
            </Stack.Group>
          </Stack.Navigator>
        </MixedNavigationContainer>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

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
