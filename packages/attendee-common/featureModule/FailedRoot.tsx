/*
 * Stands in for a root that failed to render: shows an error screen in a small navigation stack
 * and waits for a way to start over. Retry restarts without a path; a route event for the same
 * container restarts at the event's route.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent } from 'react';
import { ErrorScreen } from '../components/errorScreen/ErrorScreen';
import { SET_ROUTE_EVENT_TYPE } from '../host';
import { MixedNavigationContainer } from '../navigation/MixedNavigationContainer';
import { NativeNavigation } from '../navigation/NativeNavigation';
import type { Linking } from '../navigation/stateFromPath';
import { useCloseScreen } from '../navigation/useCloseScreen';

interface Props {
  feature: string;
  identifier: string | undefined;
  /** Without a path, the root starts at its first screen. */
  onRestart(path?: string): void;
}

const Stack = createNativeStackNavigator();

/** The error screen in a stack of its own: the host's back button, tab bar and links work as in any root. */
export function FailedRoot({ feature, identifier, onRestart }: Props) {
  // Calls the latest onRestart without making it a dependency, so a new function from the parent
  // doesn't renew the subscription.
  const restartAt = useEffectEvent(onRestart);
  useEffect(
    () =>
      NativeNavigation.subscribe(event => {
        if (event.type === SET_ROUTE_EVENT_TYPE && event.identifier === identifier) restartAt(event.route);
      }),
    [identifier],
  );

  return (
    <MixedNavigationContainer identifier={identifier} linking={NO_PATHS}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={feature}>
          {screen => <Page {...screen} onRetry={() => onRestart()} />}
        </Stack.Screen>
      </Stack.Navigator>
    </MixedNavigationContainer>
  );
}

/**
 * Resolves no path: this stack has only the error, and a route for the root comes through the
 * subscription.
 */
const NO_PATHS: Linking = { prefixes: [], getStateFromPath: () => undefined };

type PageProps = Pick<NativeStackScreenProps<Record<string, undefined>>, 'navigation'> & {
  onRetry(): void;
};

/**
 * A component, since useCloseScreen is a hook and doesn't belong in the screen's render callback.
 */
function Page({ navigation, onRetry }: PageProps) {
  return (
    <ErrorScreen navigation={navigation} route={{ params: { back: useCloseScreen(), retry: onRetry } }} />
  );
}
