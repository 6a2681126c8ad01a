/*
 * Checks for both kinds of failure view that the title follows the network on screen, while only
 * the first title is read out.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { setConnected } from '../../testing';
import { FlowErrorScreen } from '../flowKit/FlowErrorScreen';
import { LoadFailure } from './LoadFailure';

it.each([
  ['a list', <LoadFailure key="" onRetry={jest.fn()} />],
  ['a screen', <FlowErrorScreen key="" error onRetry={jest.fn()} />],
])('announces that %s has failed, but not that the network is back', async (_, failure) => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  // Must come before the render, because the announcement keeps the title of the first one.
  await setConnected(false);
  render(failure);
  // Throws when the text is missing, so it is a check too.
  screen.getByText('You’re offline');
  await setConnected(true);
  expect(screen.queryByText('You’re offline')).toBeNull();
  expect(announce.mock.calls).toEqual([['You’re offline', { queue: true }]]);
});
