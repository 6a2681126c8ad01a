/*
 * Checks the shared views through what they render, and the skeleton's layout and the keyboard
 * hook directly. Presses, app switches and keyboard events are simulated, and native calls are
 * read back from the host, which shows what was logged. Tests that depend on the platform set it
 * before they render.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { leaveApp, pass, poseAs, renderInRoot, returnToApp } from 'attendee-common/testing';
import { DeviceEventEmitter } from 'react-native';
import { host } from 'simulator/host';
import { HomeScreenState } from '../home/HomeScreenState';
import { EmptyStateView } from './EmptyStateView';
import { ErrorScreen, type ErrorScreenParams } from './ErrorScreen';
import { EventsFailure } from './EventsFailure';
import { skeletonLayout } from './loading/skeletonLayout';
import { CustomSpinner } from './spinner/CustomSpinner';
import { useKeyboardHeight } from './useKeyboardHeight';

it('lays out the skeleton of the feed, of results and of a single card', () => {
  const feed = skeletonLayout(HomeScreenState.feed, false, 358);
  // Picks out one kind of shape by its height: 179 for the large images, 1 for the divider, 23 for
  // the section's title, 96 for the small images.
  const topsOf = (height: number) => feed.rects.filter(rect => rect.height === height).map(rect => rect.y);
  expect([179, 1, 23, 96].map(topsOf)).toEqual([
    [22, 337, 652],
    [967],
    [984],
    [1023, 1135, 1247, 1359, 1471],
  ]);
  expect(feed.height).toBe(1601);
  // Twelve cards of 315 from 22 end at 3802, and the bottom margin adds 10.
  expect(skeletonLayout(HomeScreenState.searchResults, false, 358).height).toBe(3812);
  expect(skeletonLayout(HomeScreenState.feed, true, 358).height).toBe(347);
});

it.each([
  [{}, 36],
  [{ variant: 'LogoTrace' }, 100],
  [{ size: 0 }, 0],
] as const)('sizes the spinner %j at %p', async (props, side) => {
  await renderInRoot(<CustomSpinner {...props} />);
  expect(screen.getByTestId('custom-spinner')).toHaveStyle({ width: side, height: side });
});

it.each([
  ['ios', 'accessibilityTap'],
  ['android', 'accessibilityAction'],
] as const)(
  'gives an empty state a button only with an action, also for the screen reader of %s',
  async (platform, doubleTap) => {
    poseAs(platform);
    const texts = { title: 'Nothing', body: 'Try more', buttonTitle: 'Reset' };
    await renderInRoot(<EmptyStateView {...texts} />);
    expect(screen.queryByText('Reset')).toBeNull();

    const reset = jest.fn();
    await renderInRoot(<EmptyStateView {...texts} onButtonPress={reset} />);
    fireEvent.press(screen.getByRole('button', { name: 'Reset' }));
    // The screen reader's double tap arrives as a different event on each platform, and on the
    // element that carries title and body as one label.
    fireEvent(screen.getByLabelText('Nothing. Try more'), doubleTap);
    // Both ways call the action without arguments, so the press event doesn't leak into it.
    expect(reset.mock.calls).toEqual([[], []]);
  },
);

describe('the error screen', () => {
  // Shared by the cases so that one list shows the order: the retry has to come before going back.
  // Each case empties it first.
  const steps: string[] = [];

  it.each([
    [{ retry: () => steps.push('retry') }, ['retry', 'back']],
    [{ retry: 'from a link' } as unknown as ErrorScreenParams, ['back']],
    [undefined, ['back']],
  ])('with the params %p does %p', async (params, expected) => {
    jest.spyOn(console, 'log').mockImplementation();
    steps.length = 0;
    await renderInRoot(<ErrorScreen route={{ params }} navigation={{ goBack: () => steps.push('back') }} />);
    fireEvent.press(screen.getByText('Try Again'));
    await pass();
    expect(steps).toEqual(expected);
    // The press is logged in each case, even when there is nothing to retry.
    expect(host.callsOf('DevTrackerBridge', 'logAction')).toEqual([
      [{ feature: 'Discovery', label: 'error_screen_retry_clicked' }],
    ]);
  });
});

it('tries again on a press, and by itself when the user is back, which is logged as no press', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const retry = jest.fn();
  await renderInRoot(<EventsFailure onRetry={retry} />);
  expect(screen.getByLabelText(/We couldn't load the events/).props.accessibilityLiveRegion).toBe('polite');
  leaveApp();
  await returnToApp(1000);
  // Coming back has retried once without a log entry; the press below makes it two retries and one
  // entry.
  expect([retry.mock.calls.length, host.callsOf('DevTrackerBridge', 'logAction')]).toEqual([1, []]);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass();
  expect([retry.mock.calls.length, host.callsOf('DevTrackerBridge', 'logAction').length]).toEqual([2, 1]);
});

it.each([
  ['ios', 'Will'],
  ['android', 'Did'],
] as const)('follows the keyboard on %s', (platform, phase) => {
  poseAs(platform);
  const { result } = renderHook(useKeyboardHeight);
  act(() => DeviceEventEmitter.emit(`keyboard${phase}Show`, { endCoordinates: { height: 300 } }));
  expect(result.current).toEqual({ isKeyboardVisible: true, keyboardHeight: 300 });
  // The hide event carries no coordinates, so the height has to return to 0 without them.
  act(() => DeviceEventEmitter.emit(`keyboard${phase}Hide`, {}));
  expect(result.current).toEqual({ isKeyboardVisible: false, keyboardHeight: 0 });
});
