/*
 * Mounts a feature root as the host would: registers it, takes the component that AppRegistry was
 * given and renders that with the host's props. A Root that throws on demand then shows what
 * replaces it, and how a retry, a new route in the props, a link or the back button gets on from
 * there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { installBackButton, pass, poseAs, sendFocus } from 'attendee-common/testing';
import type { ComponentType } from 'react';
import { AppRegistry, Text } from 'react-native';
import { host } from 'simulator/host';
import { AppFeatureModule, type FeatureRootProps } from './AppFeatureModule';

function Root({ initialRoute }: FeatureRootProps) {
  // The log test needs a message with a mail address in it to see that redacted.
  if (initialRoute?.startsWith('bad')) throw new Error('No such order of maya@mail.test');
  return <Text>{`At ${initialRoute}`}</Text>;
}

let Registered: ComponentType<FeatureRootProps>;

beforeEach(() => {
  // React reports a render that throws on the console.
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockReturnValue('');
  new AppFeatureModule('Tickets', Root).register();
  expect(register).toHaveBeenCalledWith('Tickets', expect.any(Function));
  // The second argument is a function that returns the component; calling it gives Root in its
  // wrapping.
  Registered = register.mock.calls[0]?.[1]() as typeof Registered;
});
afterEach(() => jest.restoreAllMocks());

async function open(initialRoute: string) {
  render(<Registered identifier="tab" initialRoute={initialRoute} />);
  await pass();
}

it('gives the root what the host has passed', async () => {
  await open('order?id=8');
  screen.getByText('At order?id=8');
});

it('shows the error screen for a root that cannot be rendered, logs why, and starts it without its link', async () => {
  await open('bad');
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toMatchObject([
    [
      {
        feature: 'Tickets',
        label: 'root_render_failed',
        attributes: { error: 'No such order of [redacted]' },
      },
    ],
  ]);
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  screen.getByText('At undefined');
  // A changed route in the props takes effect too, after a retry that dropped the first one.
  screen.rerender(<Registered identifier="tab" initialRoute="order?id=9" />);
  screen.getByText('At order?id=9');
});

it('leaves the back button, the tab bar and links in use meanwhile', async () => {
  poseAs('android');
  const pressBack = installBackButton();
  await open('bad');
  await sendFocus('tab', true);
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['tab']]);
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)).toEqual(['tab', false]);
  expect(pressBack()).toBe(true);
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([['tab']]);

  const follow = (identifier: string, route: string) =>
    act(() => host.send('navigationEvent', { type: 'setRoute', identifier, route }));
  // Ignored, being for another container.
  follow('another', 'order?id=7');
  screen.getByText('Try Again');
  // This route throws as well, and the error screen must still listen for the next.
  follow('tab', 'bad again');
  screen.getByText('Try Again');
  follow('tab', 'order?id=8');
  screen.getByText('At order?id=8');
});
