/*
 * Gives a feature a navigable root without screens of its own. Each route name becomes a screen of
 * one stack, and all of them render the same component, which shows the route, its params, the
 * sign-in, whether it is in view and repeated tab taps. From there a typed path or a button per
 * route leads on, so links and navigation can be tried by hand.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, TextInput } from 'react-native';
import { AuthenticationProvider, useAuthenticationState } from '../authentication/AuthenticationProvider';
import { MixedNavigationContainer } from '../navigation/MixedNavigationContainer';
import type { Linking } from '../navigation/stateFromPath';
import { useDiscoverTabTapEffect } from '../navigation/useDiscoverTabTapEffect';
import { useMixedLinkTo } from '../navigation/useMixedLinkTo';
import { useViewFocusEffect } from '../navigation/useViewFocusEffect';
import type { FeatureRootProps } from './AppFeatureModule';

/**
 * Any route name, with any params or none: the names are known only at run time.
 */
type Params = Record<string, Record<string, unknown> | undefined>;

interface Props extends FeatureRootProps {
  feature: string;
  /**
   * They also serve as keys, so they must differ. By default a stack opens at the first.
   */
  routes: readonly string[];
  fullScreenPages?: readonly string[];
  linking?: Linking;
}

const Stack = createNativeStackNavigator<Params>();

/** Holds the place of a feature that isn't built yet: every route shows its name and what it was given. */
export function PlainRoot({ feature, routes, ...container }: Props) {
  // `container` holds the initial route, identifier, full-screen pages and linking that PlainRoot
  // was given.
  return (
    <MixedNavigationContainer {...container}>
      <AuthenticationProvider>
        <Stack.Navigator screenOptions={{ title: feature }}>
          {routes.map(name => (
            <Stack.Screen key={name} name={name} component={PlainScreen} />
          ))}
        </Stack.Navigator>
      </AuthenticationProvider>
    </MixedNavigationContainer>
  );
}

/** For a stack of such a feature that another one embeds. */
export function PlainScreen({ route, navigation }: NativeStackScreenProps<Params>) {
  const linkTo = useMixedLinkTo();
  // PlainRoot supplies the AuthenticationProvider for this; where another feature embeds the
  // screen, PlainRoot's isn't there.
  const { authState, authLoading } = useAuthenticationState();
  const [path, setPath] = useState('');
  const [isInView, setIsInView] = useState(false);
  const [tabTaps, setTabTaps] = useState(0);

  // A steady callback: the state it sets renders the screen again, which mustn't hand the hook a
  // new effect.
  useViewFocusEffect(
    useCallback(() => {
      setIsInView(true);
      return () => setIsInView(false);
    }, []),
  );
  // Counting from the previous value lets the callback have no dependencies.
  useDiscoverTabTapEffect(useCallback(() => setTabTaps(taps => taps + 1), []));

  // The buttons push, so a route can lie on the stack more than once. They pass no params, which
  // then show as {}.
  return (
    <ScrollView contentContainerStyle={styles.screen}>
      <Text accessibilityRole="header" style={styles.title}>
        {route.name}
      </Text>
      <Text>{JSON.stringify(route.params ?? {})}</Text>
      <Text>
        {authLoading ? 'Reading the sign-in' : authState?.isAuthenticated ? 'Signed in' : 'Signed out'}
      </Text>
      <Text>{isInView ? 'In view' : 'Out of view'}</Text>
      {tabTaps > 0 && <Text>{`Discover tapped again: ${tabTaps}`}</Text>}
      <TextInput
        accessibilityLabel="Path"
        autoCapitalize="none"
        placeholder="/TicketDetails?order_id=1"
        placeholderTextColor="#767676"
        value={path}
        onChangeText={setPath}
        style={styles.path}
      />
      <Pressable accessibilityRole="button" onPress={() => linkTo(path)} style={styles.button}>
        <Text>Open path</Text>
      </Pressable>
      {navigation.getState().routeNames.map(name => (
        <Pressable
          key={name}
          accessibilityRole="button"
          onPress={() => navigation.push(name)}
          style={styles.button}
        >
          <Text>{`Push ${name}`}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { padding: 16, gap: 8 },
  title: { fontSize: 20 },
  path: { borderWidth: 1, borderColor: '#767676', padding: 12 },
  button: { minHeight: 44, justifyContent: 'center' },
});
