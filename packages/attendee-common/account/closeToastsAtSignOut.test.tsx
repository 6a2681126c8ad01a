/*
 * Shows a toast as one user, signs another in and checks that the toast is gone; the closing
 * module is imported only for its subscription.
 */
import { act, screen } from '@testing-library/react-native';
import { useToast } from 'pellucine';
import { Text } from 'react-native';
import { people } from 'simulator/services';
import { pass, renderInRoot, signIn } from '../testing';
import './closeToastsAtSignOut';

it('closes the toasts of every root before the next user sees them', async () => {
  await signIn(people.maya);
  let toast: ReturnType<typeof useToast> | undefined;
  function Screen() {
    // Handed out of the component so that the test can call `show` outside a render.
    toast = useToast();
    return null;
  }
  await renderInRoot(<Screen />);
  act(() => void toast?.show({ render: () => <Text>You're following Harbour</Text> }));
  expect(screen.getByText(/following/)).toBeOnTheScreen();
  await signIn(people.jonas);
  await pass(500);
  expect(screen.queryByText(/following/)).toBeNull();
});
