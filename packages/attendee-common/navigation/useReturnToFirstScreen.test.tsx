/*
 * Opens a container right at a form with no screen below it, asks the host to close it, and looks
 * at what is shown when the host leaves it in place. Time is advanced by hand around the hook's
 * delay of 1000 ms.
 */
import { act, render, screen } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { installBackButton, pass, sendFocus, TestStack } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { useCloseScreen } from './useCloseScreen';
import { useReturnToFirstScreen } from './useReturnToFirstScreen';

const FORM = 'SetPassword?token=1';
let close: () => void;

function Tab() {
  useReturnToFirstScreen('Account');
  return <TestStack screens={{ Account: undefined, SetPassword: Form }} />;
}

function Form() {
  close = useCloseScreen();
  return null;
}

/** A tab that a link has opened at its form, with nothing below it. */
async function openForm() {
  const pressBack = installBackButton();
  render(
    <MixedNavigationContainer identifier="account" initialRoute={FORM}>
      <Tab />
    </MixedNavigationContainer>,
  );
  await sendFocus('account', true);
  return { pressBack };
}

it.each([
  ['the arrow', 'close', () => close()],
  ["Android's button", 'onBack', (pressBack: () => boolean) => pressBack()],
] as const)('shows its first screen when the host keeps it after a press on %s', async (_, call, leave) => {
  const { pressBack } = await openForm();
  // `void` drops the boolean that the back button returns, so `act` gets no value.
  act(() => void leave(pressBack));
  expect(host.callsOf('NativeNavigation', call)).toEqual([['account']]);
  // A container that closes still shows its screen as it moves out.
  await pass(500);
  // 500 of the 1000 ms have passed, so the form must still be there.
  screen.getByText(/^SetPassword/);
  await pass(500);
  screen.getByText(/^Account/);
  // Hidden elements count too: the form must be gone from the stack, not merely covered.
  expect(screen.queryByText(/^SetPassword/, { includeHiddenElements: true })).toBeNull();
});

it('stays where another link leads meanwhile', async () => {
  await openForm();
  close();
  // The new route changes the navigation state, which cancels the timer; 5000 ms is well past its
  // end.
  await act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'account', route: FORM }));
  await pass(5000);
  screen.getByText(/^SetPassword/);
});
