/*
 * Drives the location step through the whole onboarding, with the device's position, the
 * permission and the host replaced by simulated ones. The cases cover both ways to a place, by
 * position and by search, along with the traces of the first step. Several of them hold back an
 * answer and let the user move on first, to check that a late result changes nothing.
 */
import { screen } from '@testing-library/react-native';
import { permissions, position, storage } from 'attendee-common';
import { pass, poseAs, recordAnalytics, tap } from 'attendee-common/testing';
import { Platform } from 'react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { holdBack, openOnboarding, press } from '../testing';

const NOTIFICATIONS = 'Want to hear about cool stuff?';
const HIERARCHY = 'GET /geo/hierarchy_from_coordinates';
const CHICAGO = { latitude: 41.9, longitude: -87.6 };

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  jest.spyOn(position, 'current').mockResolvedValue(CHICAGO);
});
afterEach(() => jest.restoreAllMocks());

/**
 * The host's calls show whether a place was really stored, which the screen alone can't tell.
 */
const toldToHost = () => host.callsOf('UserLocationModule', 'setSelectedLocation');

it('stores the place around the device and leads on', async () => {
  const { params } = recordAnalytics();
  await openOnboarding();
  await press('Current location');
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
  expect(params.SelectCity).toEqual({ locationPickMethod: 'Nearby' });
  expect(toldToHost()).toEqual([['85940195', 'Chicago']]);
  // The coordinates are those of the place that was looked up, not the 41.9 and -87.6 that the
  // device gave.
  expect(JSON.parse((await storage.get('location')) ?? '')).toEqual({
    place_id: '85940195',
    name: 'Chicago',
    coordinates: { latitude: 41.881832, longitude: -87.623177 },
    location_slug: 'il--chicago',
    location_type: 'gps',
  });
});

it('times the first step until it is drawn, and traces its view', async () => {
  await openOnboarding();
  const interactive = { feature: 'Onboarding', label: 'ReactLocation', variable: 'tti' };
  const traces = host.calls.filter(({ method }) => method.endsWith('Trace'));
  // The order matters: the step's own trace starts first, and both traces end only after that,
  // once a frame has been requested.
  expect(traces.map(({ method, args }) => [method, ...args])).toEqual([
    ['startTrace', interactive],
    ['stopStartupTrace', 'onboarding'],
    ['stopTrace', interactive],
  ]);
  // Leaving the step ends its view, so both calls are there only after this.
  await press('Skip');
  const view = { feature: 'Onboarding', name: 'ReactNative.Onboarding' };
  expect(host.callsOf('DevTrackerBridge', 'startView')).toEqual([[view]]);
  expect(host.callsOf('DevTrackerBridge', 'stopView')).toEqual([[view]]);
});

it('leads on without the permission, and does not lead to the settings', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  // Already mocked before each test; spying again just gives a handle on that mock.
  const fix = jest.spyOn(position, 'current');
  await openOnboarding();
  await press('Current location');
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
  // A blocked permission ends the attempt before a position is taken.
  expect(fix).not.toHaveBeenCalled();
  expect(toldToHost()).toEqual([]);
});

it('takes one position at a time', async () => {
  const release = holdBack(HIERARCHY);
  await openOnboarding();
  await press('Current location');
  // The button is disabled while the first lookup is held back, so this press does nothing.
  await press('Current location');
  expect(position.current).toHaveBeenCalledTimes(1);
  await release();
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
});

// Each row has what the user does while the position is pending and the text that must still be
// shown afterwards. Coming back to the step counts as leaving, too: the old attempt must not
// revive.
it.each<[string, () => Promise<void>, string]>([
  ['skipped the step', () => press('Skip'), NOTIFICATIONS],
  ['opened the search', () => press('Somewhere else'), 'Popular locations'],
  [
    'skipped the step and come back to it',
    async () => {
      await press('Skip');
      await press('Back to previous screen');
    },
    'Where are we making plans?',
  ],
])('drops a position that comes after the user has %s', async (_, leave, title) => {
  // Holds back the lookup of the place, so the position itself has already been found when the
  // user leaves.
  const release = holdBack(HIERARCHY);
  await openOnboarding();
  await press('Current location');
  await leave();
  await release();
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(toldToHost()).toEqual([]);
});

// Here the position is already known and the attempt is waiting to learn which step comes next.
// Opening the search must call off the navigation, even this late.
it('stays on this step for a search that is opened while the next one is looked up', async () => {
  poseAs('android');
  // Android asks for permission to notify only from version 33 on, so with 32 the social steps are
  // next, and their lookup can be held back.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(32);
  host.state.featureFlags.enable_social_graph_onboarding = true;
  const release = holdBack('GET /socialgraph/api/v1/phonenumber');
  await openOnboarding({ user: people.maya });
  await press('Current location');
  await press('Somewhere else');
  await release();
  expect(screen.getByText('Popular locations')).toBeOnTheScreen();
  expect(screen.queryByText('Find and follow friends')).toBeNull();
});

it('stores a picked city once the user has confirmed it', async () => {
  const { params } = recordAnalytics();
  await openOnboarding();
  await press('Somewhere else');
  await press('Washington, District of Columbia');
  expect(params.SelectCity).toEqual({ locationPickMethod: 'Popular Locations' });
  // The region is cut off for this sentence, and the host gets the same short name below.
  expect(screen.getByText('Nice, Washington is great.')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Skip' })).toBeNull();
  // Picking alone tells the host nothing; Continue does.
  expect(toldToHost()).toEqual([]);
  await press('Continue');
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
  expect(toldToHost()).toEqual([['85931779', 'Washington']]);
});

it('takes a place with the first tap while the keyboard is open', async () => {
  await openOnboarding();
  await press('Somewhere else');
  await pass(700);
  // With the keyboard open, a scroll view may use up the first tap to close it. The place must be
  // taken all the same.
  tap(screen.getByRole('button', { name: 'Miami, Florida' }), { isTyping: true });
  await pass(500);
  expect(screen.getByText('Nice, Miami is great.')).toBeOnTheScreen();
});

it('keeps a picked place when the stored one is read late', async () => {
  let answer = (_: object) => {};
  // Stays pending until the test calls answer, so the stored place surely arrives after the pick.
  host.override('UserLocationModule', 'getCurrentLocation', () => new Promise(resolve => (answer = resolve)));
  await openOnboarding({ user: people.noor });
  await press('Somewhere else');
  await press('Miami, Florida');
  answer({ place: { id: '85940195', name: 'Chicago' } });
  await pass();
  expect(screen.getByText('Nice, Miami is great.')).toBeOnTheScreen();
});

// Starting at the confirmation leaves no place to confirm, so the user lands on the step after it.
it('does not stop at the confirmation without a place', async () => {
  await openOnboarding({ initialRoute: 'ConfirmLocation' });
  expect(screen.getByText(NOTIFICATIONS)).toBeOnTheScreen();
  expect(toldToHost()).toEqual([]);
});
