/*
 * Mounts a container with two screens already in its stack and presses through both, to check
 * which presses go back and which reach the host.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { pass } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { useGoBackOrClose } from './useGoBackOrClose';

const Stack = createNativeStackNavigator();

const Page = ({ route }: { route: { name: string } }) => (
  <Text onPress={useGoBackOrClose()}>{route.name}</Text>
);

it('goes back one screen for a double press, and closes the container from the first one', async () => {
  // Index 1 puts Collection on top, so exactly one screen lies below it.
  const routes = [{ name: 'Organizer' }, { name: 'Collection' }];
  render(
    <MixedNavigationContainer identifier="organizer" initialState={{ index: 1, routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Organizer" component={Page} />
        <Stack.Screen name="Collection" component={Page} />
      </Stack.Navigator>
    </MixedNavigationContainer>,
  );
  await pass();
  const collection = screen.getByText('Collection');
  fireEvent.press(collection);
  // The same element again: its screen has lost focus by now, so the `isFocused` check drops the
  // press.
  fireEvent.press(collection);
  await pass();
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([]);
  // Nothing is left to go back to and no `FirstScreenBackContext` is provided, so the container's
  // own identifier is closed.
  fireEvent.press(screen.getByText('Organizer'));
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['organizer']]);
});
