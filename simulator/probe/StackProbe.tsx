/*
 * Renders a native stack of three routes that share one screen component, so that navigation can
 * be watched from each of them. A screen prints its own parameters, whether it is in view and how
 * many Discover taps it was told of, and offers a typed path or a push to move on. These values
 * are local to a mounted screen, so a second copy of Second starts afresh.
 */
import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  type FeatureRootProps,
  MixedNavigationContainer,
  useDiscoverTabTapEffect,
  useMixedLinkTo,
  useViewFocusEffect,
} from 'attendee-common';
import { useCallback, useState } from 'react';
import { Button, Text, TextInput, View } from 'react-native';

type Params = Record<string, Record<string, unknown> | undefined>;

const Stack = createNativeStackNavigator<Params>();
const ROUTES = ['First', 'Second', 'FullScreen'];
/**
 * Kept outside the component so that each render hands over the same array.
 */
const FULL_SCREEN_ROUTES = ['FullScreen'];

/** A root of the simulator's own: a stack that shows what the app's navigation tells its screens. */
export function StackProbe({ name, identifier, initialRoute }: FeatureRootProps & { name: string }) {
  return (
    <MixedNavigationContainer
      identifier={identifier}
      initialRoute={initialRoute}
      fullScreenPages={FULL_SCREEN_ROUTES}
    >
      <Stack.Navigator>
        {ROUTES.map(route => (
          <Stack.Screen
            key={route}
            name={route}
            component={Screen}
            options={{ title: `${name}: ${route}` }}
          />
        ))}
      </Stack.Navigator>
    </MixedNavigationContainer>
  );
}

function Screen({ route, navigation }: NativeStackScreenProps<Params>) {
  const linkTo = useMixedLinkTo();
  const [path, setPath] = useState('');
  const [isInView, setIsInView] = useState(false);
  const [tabTaps, setTabTaps] = useState(0);

  // The empty dependency list keeps the callback the same between renders, so the state it sets
  // doesn't start the effect again. The function it returns marks the screen as out of view.
  useViewFocusEffect(
    useCallback(() => {
      setIsInView(true);
      return () => setIsInView(false);
    }, []),
  );
  // Counts from the latest value, so the callback needs no dependency on `tabTaps`.
  useDiscoverTabTapEffect(useCallback(() => setTabTaps(taps => taps + 1), []));

  return (
    <View>
      <Text>{JSON.stringify(route.params ?? {})}</Text>
      <Text>{isInView ? 'In view' : 'Out of view'}</Text>
      <Text>{`Discover tapped again: ${tabTaps}`}</Text>
      <TextInput
        accessibilityLabel="Path"
        placeholder="/Second?from=first"
        value={path}
        onChangeText={setPath}
      />
      <Button title="Open path" onPress={() => linkTo(path)} />
      <Button title="Push Second" onPress={() => navigation.push('Second')} />
    </View>
  );
}
