import { type NavigationContainerRef, NavigationContainerRefContext } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { type ComponentType, type ReactNode, useContext, useEffect } from 'react';
import { BackHandler, Text } from 'react-native';
import { host } from 'simulator/host';

type Params = Record<string, object | undefined>;
export type TestScreens = Record<string, ComponentType | undefined>;
export type TestNavigator = NavigationContainerRef<Params>;

const Stack = createNativeStackNavigator<Params>();

/** A stack whose screens show their name and parameters; `onNavigator` hands the test its navigator. */
export function TestStack({
  screens,
  onNavigator,
}: {
  screens: TestScreens;
  onNavigator?: (navigator: TestNavigator) => void;
}) {
  const navigator = useContext(NavigationContainerRefContext) as TestNavigator | undefined;
  useEffect(() => {
    if (navigator) onNavigator?.(navigator);
  }, [navigator, onNavigator]);
  return (
    <Stack.Navigator>
      {Object.entries(screens).map(([name, Content]) => (
        <Stack.Screen key={name} name={name}>
          {({ route }): ReactNode => (
            <>
              <Text>{`${name} ${JSON.stringify(route.params ?? {})}`}</Text>
              {Content && <Content />}
            </>
          )}
        </Stack.Screen>
      ))}
    </Stack.Navigator>
  );
}

/** The host tells a root that its container gained or lost the focus. */
export const sendFocus = (identifier: string, hasFocus?: boolean) =>
  act(() => host.send('navigationEvent', { type: 'focus', identifier, hasFocus }));

/** Gives Android's back button to a test that runs as iOS. The returned function presses it and returns whether the app handled it. */
export function installBackButton() {
  const handlers: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_event, handler) => {
    handlers.push(handler);
    return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
  });
  return (): boolean => {
    let taken = false;
    act(() => {
      taken = [...handlers].reverse().some(handler => handler({ type: 'hardwareBackPress', timeStamp: 0 }));
    });
    return taken;
  };
}
