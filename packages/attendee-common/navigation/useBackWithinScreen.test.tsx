/*
 * Presses the back button three times on one screen: while its root lacks focus, while it is
 * visible and open, and after it has closed.
 */
import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { installBackButton, renderInRoot, sendFocus } from '../testing';
import { useBackWithinScreen } from './useBackWithinScreen';

function Results() {
  const [isOpen, setIsOpen] = useState(true);
  useBackWithinScreen(isOpen ? () => setIsOpen(false) : undefined);
  return <Text>{isOpen ? 'Open' : 'Closed'}</Text>;
}

it('gives the back button to the visible screen first, and then to the host', async () => {
  const pressBack = installBackButton();
  await renderInRoot(<Results />);

  sendFocus('test', false);
  expect(pressBack()).toBe(false);
  expect(screen.getByText('Open')).toBeTruthy();

  sendFocus('test', true);
  expect(pressBack()).toBe(true);
  expect(screen.getByText('Closed')).toBeTruthy();
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([]);

  // The last press set `isOpen` to false, so the hook now holds undefined and offers nothing, and
  // this press falls through to the host.
  pressBack();
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([['test']]);
});
