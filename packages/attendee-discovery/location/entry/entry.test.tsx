/*
 * Checks the two entries to the choice of a location: the button that reports its taps, and the
 * popover that invites the user to it. Both are rendered in the app's root against a simulated
 * host, and spies are restored after each test.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { LocationType, storage } from 'attendee-common';
import { pass, renderInRoot } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { trackedEvents } from '../../testing';
import { LocationButton } from './LocationButton';
import { LocationPopover } from './LocationPopover';

afterEach(() => jest.restoreAllMocks());

it.each([
  [false, 'home-feed', 'Feed'],
  [true, 'search', 'SearchResults'],
])('reports a tap on the chip (over results: %s)', async (isActiveSearch, category, Screen) => {
  const onPress = jest.fn();
  // With an empty name the button falls back to the text "Location", by which it is found below.
  const nameless = { name: '', location_type: LocationType.ip };
  await renderInRoot(
    <LocationButton location={nameless} onPress={onPress} isActiveSearch={isActiveSearch} />,
  );
  fireEvent.press(screen.getByText('Location'));
  expect(onPress).toHaveBeenCalled();
  expect(await trackedEvents('LocationClick')).toMatchObject([{ category }]);
  expect(host.callsOf('StatsigClientBridge', 'logActionEvent')).toMatchObject([
    ['LocationClick', { Screen }],
  ]);
});

it('keeps a closed invitation closed, unless the storage is unreadable', async () => {
  await renderInRoot(<LocationPopover />);
  fireEvent.press(screen.getByTestId('xclose-button'));
  await pass();
  expect(screen.queryByTestId('popover-content')).toBeNull();

  // A new mount has no component state from the first, so only something kept outside it can hide
  // the popover.
  await renderInRoot(<LocationPopover />);
  expect(screen.queryByTestId('popover-content')).toBeNull();

  jest.spyOn(console, 'log').mockImplementation();
  // The popover was closed above, yet a failed read has to show it again.
  jest.spyOn(storage, 'get').mockRejectedValue(new Error('Disk failure'));
  await renderInRoot(<LocationPopover />);
  expect(screen.getByTestId('popover-content')).toBeTruthy();
});
