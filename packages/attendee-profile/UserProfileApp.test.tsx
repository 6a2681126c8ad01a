/*
 * Opens the whole root on a simulated host and checks both sides of it: what the user finds on the
 * screen, and what the host is told about the tab bar, the closing of the container and the
 * traces.
 */
import { screen } from '@testing-library/react-native';
import { signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { ROUTES } from './Routes';
import { openProfile, press } from './testing';

const invitation = () => screen.queryByText('Sign in to find fun things to do');
/**
 * The counterpart of `FULL_SCREEN_PAGES`, so a new route belongs in one of the two lists. For
 * 'interests' the expected call is ['account', true], for 'version' ['account', false].
 */
const withTabBar: string[] = [ROUTES.userProfile, ROUTES.version, ROUTES.setPasswordForm];

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it.each(Object.values(ROUTES))('opens "%s", with the tab bar or without', async route => {
  await openProfile({ route });
  expect(invitation()).toBeNull();
  // Only the last call counts, as the bar may be set more than once while the root opens.
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)).toEqual([
    'account',
    !withTabBar.includes(route),
  ]);
});

it('invites a guest to sign in on a screen that needs it, and shows the screen then', async () => {
  await openProfile({ route: ROUTES.interests });
  await signOut();
  expect(invitation()).toBeTruthy();
  expect(screen.queryByText('Preferences')).toBeNull();
  // 'interests' is the first screen of this container, so going back has nothing to pop and asks
  // the host to close it.
  await press('Go back');
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['account']]);
  await signIn(people.jonas);
  expect(invitation()).toBeNull();
});

it('lets the user leave a screen that a link has opened, and not the tab itself', async () => {
  await openProfile({ route: ROUTES.interests });
  await press('Go back');
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['account']]);
  screen.unmount();
  await openProfile();
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull();
});

it('ends the traces of its start once the sign-in is known', async () => {
  await openProfile();
  const trace = { feature: 'Profile', label: 'CheckAuthStatus', variable: 'network' };
  expect(host.callsOf('DevTrackerBridge', 'startTrace')).toContainEqual([trace]);
  expect(host.callsOf('DevTrackerBridge', 'stopStartupTrace')).toEqual([['profile']]);
  expect(host.callsOf('DevTrackerBridge', 'stopTrace')).toContainEqual([trace]);
});
