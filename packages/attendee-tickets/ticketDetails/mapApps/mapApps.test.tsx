/*
 * Runs the selector and the app list against a simulated phone whose installed apps are given as
 * address schemes. Presses go through the rendered control, and the results are read from the
 * opened addresses, the logged errors and the analytics that reach the simulated backend.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type MapApp, mapLinks } from 'attendee-common';
import { pass, poseAs } from 'attendee-common/testing';
import { Button, ButtonText, ThemeProvider } from 'pellucine';
import type { ComponentProps } from 'react';
import { Linking } from 'react-native';
import { backend } from 'simulator/services';
import { getAllAvailableMapApps } from './getAllAvailableMapApps';
import { MapAppSelector } from './MapAppSelector';

const opened = jest.spyOn(Linking, 'openURL');
const complaint = jest.spyOn(console, 'error');

// The spies are shared by the whole file, so calls from one test would otherwise count in the
// next.
beforeEach(() => {
  opened.mockReset().mockResolvedValue(undefined);
  complaint.mockReset();
});

/**
 * The colon matters: "maps" must match "maps:" but not stand for other schemes that begin with the
 * same letters.
 */
function phone(os: 'ios' | 'android', ...schemes: string[]) {
  poseAs(os);
  jest
    .spyOn(Linking, 'canOpenURL')
    .mockImplementation(async address => schemes.some(scheme => address.startsWith(`${scheme}:`)));
}

/**
 * Coordinates are texts here, as the platform sends them; "37.80" has to come out as 37.8.
 */
async function pressViewMap(place: Partial<ComponentProps<typeof MapAppSelector>> = {}) {
  render(
    <ThemeProvider>
      <MapAppSelector latitude="37.80" longitude="-122.4" venueName="Pier 9" {...place}>
        {control => (
          <Button {...control}>
            <ButtonText>View map</ButtonText>
          </Button>
        )}
      </MapAppSelector>
    </ThemeProvider>,
  );
  await press('View map');
}

/**
 * Waits after the press, since looking up and opening apps are asynchronous.
 */
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
}

/**
 * Reads the rows' labels and cuts off the 8 characters of "Open in ". The pattern skips "Open in
 * Maps", the label of the sheet itself.
 */
const offered = () =>
  screen.queryAllByLabelText(/^Open in (?!Maps)/).map(row => row.props.accessibilityLabel.slice(8));

/**
 * Moves the clock on by a minute so that the events have arrived at the backend before they are
 * read.
 */
async function chosenApps() {
  await jest.advanceTimersByTimeAsync(60_000);
  return backend.analytics.events.map(({ event, properties }) => [event, properties.mapApp]);
}

// On iOS Apple Maps comes last although its priority is second; Android keeps the plain order.
it.each([
  ['android', ['google.navigation', 'waze', 'bolt'], ['Google Maps', 'Waze', 'Bolt']],
  ['ios', ['maps', 'comgooglemaps', 'cabify'], ['Google Maps', 'Cabify', 'Apple Maps']],
] as const)(
  'offers the installed apps in the order in which people want them on %s',
  async (os, schemes, names) => {
    phone(os, ...schemes);
    await pressViewMap();
    expect(offered()).toEqual(names);
  },
);

it('opens the chosen app, and keeps the choice open when that fails', async () => {
  phone('ios', 'maps', 'waze');
  await pressViewMap();
  // Fails one opening only, so the second press on the same row succeeds.
  opened.mockRejectedValueOnce(new Error('no answer'));
  await press('Open in Waze');
  expect(offered()).toEqual(['Waze', 'Apple Maps']);
  expect(complaint).toHaveBeenCalledWith('Error opening Waze:', new Error('no answer'));

  await press('Open in Waze');
  expect(opened).toHaveBeenLastCalledWith('waze://?ll=37.8%2C-122.4&navigate=yes');
  expect(offered()).toEqual([]);
  // Two presses, one event: the failed attempt is not counted.
  expect(await chosenApps()).toEqual([['ViewMap', 'Waze']]);
});

it('asks nothing where only one app is installed', async () => {
  phone('ios', 'maps');
  await pressViewMap();
  expect(opened).toHaveBeenCalledWith('maps://?ll=37.8%2C-122.4&q=Pier%209');
  expect(await chosenApps()).toEqual([['ViewMap', 'Apple Maps']]);
});

// With no schemes given, every check says no and the phone's own chooser is used. The empty venue
// name must arrive as undefined.
it('leaves it to the phone where no app is known', async () => {
  phone('android');
  const showLocation = jest.spyOn(mapLinks, 'showLocation');
  await pressViewMap({ venueName: '' });
  expect(showLocation).toHaveBeenCalledWith(
    { latitude: 37.8, longitude: -122.4, title: undefined },
    { title: 'Open in Maps', message: 'What app would you like to use?', cancel: 'Cancel' },
  );
  expect(await chosenApps()).toEqual([['ViewMap', 'native']]);
});

// Missing latitudes are passed over in silence, while an unreadable one is logged with its raw
// values.
it.each([
  ['', []],
  [null, []],
  ['north', [['Invalid coordinates:', 'north', '-122.4']]],
])('does nothing at the latitude %j', async (latitude, complaints) => {
  phone('ios', 'maps');
  await pressViewMap({ latitude });
  expect(opened).not.toHaveBeenCalled();
  expect(complaint.mock.calls).toEqual(complaints);
});

describe('the apps that the phone does not know as map apps', () => {
  // Installs just the five custom apps, opens them one after another and returns the addresses in
  // list order.
  const addressesFor = async (title?: string) => {
    phone('android', 'bolt', 'cabify', 'fahrinfo', 'freenow', 'kapten');
    for (const app of await getAllAvailableMapApps(52.5, -13.4, title)) await app.open();
    return opened.mock.calls.flat();
  };

  // The name is encoded because a bare "&" in "Hall & Bar" would start a new parameter.
  it('are led to the venue by its name where they take one', async () => {
    expect(await addressesFor('Hall & Bar')).toEqual([
      'bolt://setPickup?drop_lat=52.5&drop_lng=-13.4',
      'cabify://rides/new?dropoff[latitude]=52.5&dropoff[longitude]=-13.4&dropoff[name]=Hall%20%26%20Bar',
      'fahrinfo://route?to_lat=52.5&to_lon=-13.4&to_name=Hall%20%26%20Bar',
      'freenow://ride?dropoff_latitude=52.5&dropoff_longitude=-13.4',
      'kapten://ride?destination_lat=52.5&destination_lng=-13.4',
    ]);
  });

  it('are led to the bare place without a name', async () => {
    expect(await addressesFor()).toContain('fahrinfo://route?to_lat=52.5&to_lon=-13.4');
  });

  // The device's own list is stubbed, since the failing check would affect it as well. What it
  // knows survives, and our apps drop out with a warning.
  it('count as missing when the phone cannot tell', async () => {
    const warning = jest.spyOn(console, 'warn').mockImplementation();
    const known = { id: 'waze', name: 'Waze' } as MapApp;
    jest.spyOn(mapLinks, 'installedApps').mockResolvedValueOnce([known]);
    jest.spyOn(Linking, 'canOpenURL').mockRejectedValue(new Error('not declared'));
    expect(await getAllAvailableMapApps(52.5, -13.4)).toEqual([known]);
    expect(warning).toHaveBeenCalledWith('Error checking Bolt:', new Error('not declared'));
  });
});
