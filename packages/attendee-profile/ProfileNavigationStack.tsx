/*
 * Chooses what the account's stack shows from the sign-in state: a spinner while it is loading,
 * then a navigator whose routes resolve to the user's screen or to the guest's invitation. The
 * same flag picks the header, and a layout around each screen passes down how to leave the
 * container when there is nothing below. An effect on `loading` surrounds the wait with traces, so
 * the start is reported as over only when the sign-in state is known.
 */
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import {
  FirstScreenBackContext,
  LoadingSpinner,
  SWIPE_BACK_FROM_EDGE,
  useAuth,
  useCloseScreen,
  useRefreshQueriesOnReturn,
  useReturnToFirstScreen,
  useT,
} from 'attendee-common';
import { type ComponentType, type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountSettings } from './accountSettings/AccountSettings';
import { Version } from './accountTab/menu/Version';
import { UserPrivateProfile } from './accountTab/UserPrivateProfile';
import { profileQueryClient } from './data/profileQueryClient';
import { BackButton } from './guest/BackButton';
import { GuestProfile } from './guest/GuestProfile';
import { Interests } from './interests/Interests';
import { NotificationCenter } from './notifications/NotificationCenter';
import { NotificationPreferences } from './notifications/preferences/NotificationPreferences';
import { OrganizersYouFollow } from './organizersYouFollow/OrganizersYouFollow';
import { ChangePassword } from './password/ChangePassword';
import { SetPassword } from './password/SetPassword';
import { SetPasswordEmailTrigger } from './password/SetPasswordEmailTrigger';
import { ROUTES } from './Routes';
import { startTrace, stopStartupTrace, stopTrace } from './telemetry/telemetry';
import { DEV_TRACES } from './telemetry/traces';

/**
 * Typed loosely: any route name is accepted, with params that are undefined or an object of
 * unknown values. The compiler therefore catches neither a misspelt name nor a wrong param.
 */
const Stack = createNativeStackNavigator<Record<string, Record<string, unknown> | undefined>>();

/** A guest sees the invitation to sign in on every route but the version's, and keeps their place on signing in. */
export function ProfileNavigationStack() {
  const t = useT();
  const { loggedIn, loading } = useAuth();
  const closeScreen = useCloseScreen();
  useRefreshQueriesOnReturn(profileQueryClient);
  useReturnToFirstScreen(ROUTES.userProfile);

  // Runs at mount and on each change of `loading`. With true and then false, the trace is started
  // once and stopped once; if the state is already known at mount, only the two stops run.
  useEffect(() => {
    if (loading) {
      startTrace(DEV_TRACES.checkAuthStatus);
    } else {
      stopStartupTrace();
      stopTrace(DEV_TRACES.checkAuthStatus);
    }
  }, [loading]);

  // Has to stay below the hooks, which React needs in the same order on every render. As no
  // navigator is mounted yet, a signed-in user does not see the guest's invitation flash up first.
  if (loading) {
    return (
      <View style={styles.loading}>
        <LoadingSpinner size="large" />
      </View>
    );
  }

  // `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown.
  const forUser = (getScreen: () => ComponentType) => () => (loggedIn ? getScreen() : GuestProfile);

  // `userProfile` does not use this one: its header is hidden for guests too, so the first screen
  // of the tab gets no back button from it.
  const header = loggedIn ? HIDDEN_HEADER : GUEST_HEADER;
  // Spread last, the swipe options win wherever both objects set the same key. The copy leaves the
  // two shared constants unchanged.
  const formHeader = { ...header, ...SWIPE_BACK_FROM_EDGE };

  // A link can open any screen in a container of its own, where there is neither a screen below nor a tab bar.
  const withWayOut = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
    <FirstScreenBackContext value={route.name === ROUTES.userProfile ? undefined : closeScreen}>
      {children}
    </FirstScreenBackContext>
  );

  // All ten routes are registered whoever is there, and only their components differ. If a guest's
  // stack left some out, React Navigation would drop those routes from its state at sign-out, and
  // the user's place with them.
  return (
    <Stack.Navigator screenLayout={withWayOut}>
      <Stack.Screen
        name={ROUTES.userProfile}
        getComponent={forUser(() => UserPrivateProfile)}
        options={HIDDEN_HEADER}
      />
      <Stack.Screen
        name={ROUTES.notificationCenter}
        getComponent={forUser(() => NotificationCenter)}
        options={header}
      />
      <Stack.Screen
        name={ROUTES.notificationsPreferences}
        getComponent={forUser(() => NotificationPreferences)}
        options={header}
      />
      <Stack.Screen name={ROUTES.interests} getComponent={forUser(() => Interests)} options={header} />
      <Stack.Screen
        name={ROUTES.version}
        getComponent={() => Version}
        options={{ title: t('Version'), headerTitle: t('Version'), headerTitleAlign: 'left' }}
      />
      <Stack.Screen
        name={ROUTES.editProfile}
        getComponent={forUser(() => AccountSettings)}
        options={formHeader}
      />
      <Stack.Screen
        name={ROUTES.changePassword}
        getComponent={forUser(() => ChangePassword)}
        options={formHeader}
      />
      <Stack.Screen
        name={ROUTES.organizersYouFollow}
        getComponent={forUser(() => OrganizersYouFollow)}
        options={header}
      />
      <Stack.Screen
        name={ROUTES.setPasswordEmail}
        getComponent={forUser(() => SetPasswordEmailTrigger)}
        options={formHeader}
      />
      <Stack.Screen
        name={ROUTES.setPasswordForm}
        getComponent={forUser(() => SetPassword)}
        options={formHeader}
      />
    </Stack.Navigator>
  );
}

/**
 * Declared below the component that uses it, as are the constants that follow. That works because
 * they are read only during a render, after the module has been evaluated.
 */
const HIDDEN_HEADER: NativeStackNavigationOptions = { headerShown: false };

/**
 * Without the empty `title`, React Navigation would fall back to the route's name and show, for
 * example, 'interests'.
 */
const GUEST_HEADER: NativeStackNavigationOptions = {
  title: '',
  headerBackTitle: '',
  headerShadowVisible: false,
  headerStyle: { backgroundColor: '#F5F5F0' },
  headerLeft: () => <BackButton />,
};

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
