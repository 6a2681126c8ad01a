/*
 * Checks that the status bar is set only while the guides have the focus, as the component stays
 * mounted when covered.
 */
import { screen } from '@testing-library/react-native';
import { renderInRoot, sendFocus } from 'attendee-common/testing';
import { StatusBar } from 'react-native';
import { Mode, StatusBarSettings } from './StatusBarSettings';

it('leaves the status bar to whatever covers the guide', async () => {
  await renderInRoot(<StatusBarSettings mode={Mode.Dark} />, { identifier: 'guides' });
  // Queries anew at each call, since the element comes and goes.
  const isSet = () => screen.UNSAFE_queryByType(StatusBar) !== null;
  sendFocus('guides', true);
  expect(isSet()).toBe(true);
  sendFocus('guides', false);
  expect(isSet()).toBe(false);
});
