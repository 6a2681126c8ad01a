/*
 * Drives the place lists of the overlay and the screen inside their providers, against a simulated
 * host and backend. `open` renders a list, and `Host` copies the current context values into
 * `state` and `search`, so that a test can read and change them from outside React. The tests act
 * through `type` and `press`, which let pending work run, and then check the shared state, the
 * stored recent places, the reports and the calls of `onSaveLocation`, which stand for closing the
 * list.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AreaMap, LocationType, permissions, position, type QVLocation, UserLocation } from 'attendee-common';
import { leaveApp, pass, poseAs, renderInRoot, returnToApp, setConnected } from 'attendee-common/testing';
import { useEffect } from 'react';
import { AccessibilityInfo, ActivityIndicator, Alert } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { DISTANCE_EXPERIMENT } from '../config/experiments';
import * as lookup from '../data/places/placeFromGooglePlaceId';
import { getLocationQueriesFromStorage, saveLocationQueryToStorage } from '../data/recents/recentLocations';
import { LocationInputBar } from '../search/overlay/bars/LocationInputBar';
import { type SearchContextValue, SearchProvider, useSearchContext } from '../search/state/SearchProvider';
import { SCRIPT_SIDE_MARKER } from '../telemetry/analytics';
import { trackedEvents } from '../testing';
import { LocationResultsView } from './choice/LocationResultsView';
import { LocationScreenResultsView } from './choice/LocationScreenResultsView';
import { LocationProvider, type LocationState, useLocation } from './LocationProvider';
import { MILES } from './mapPicker/radiusUnits';
import { DEFAULT_ONLINE_LOCATION } from './model/onlineLocation';

/**
 * The name doubles as the id unless one is given, so two calls with the same name give equal
 * places.
 */
const place = (name: string, place_id = name): QVLocation => ({
  name,
  place_id,
  location_type: LocationType.google_place_selection,
});
const newYork = { ...place('New York', '85977539'), coordinates: { latitude: 40.73, longitude: -73.93 } };
const inChicago = { latitude: 41.9, longitude: -87.6 };
const NOT_FOUND = /couldn't find that place/;

/**
 * Both lists below share this mock, so it is cleared before each test to keep the call counts
 * apart.
 */
const onSaveLocation = jest.fn();
const overlayList = <LocationResultsView onSaveLocation={onSaveLocation} />;
const screenList = <LocationScreenResultsView onSaveLocation={onSaveLocation} isActiveSearch />;
/**
 * Replaced in each render of `Host`. Read it anew after each step, since a copy taken earlier
 * keeps the old values.
 */
let state: LocationState;
let search: SearchContextValue;

/**
 * Holds the children back until there is a location, because a list may read it only once, at
 * mount, as the map picker does with its centre.
 */
function Host({ start, children }: { start: QVLocation; children: React.ReactNode }) {
  const current = useLocation();
  const { location, setLocation } = current;
  state = current;
  search = useSearchContext();
  // Runs again only if `start` or the setter changes, so a place chosen during the test isn't
  // overwritten by the next render.
  useEffect(() => setLocation(start), [start, setLocation]);
  return location && children;
}

/**
 * `leave` takes only the list out of the tree. The providers stay mounted and keep their state,
 * while `comeBack` mounts a new list with fresh state of its own.
 */
async function open(list: React.ReactNode, start: QVLocation = newYork) {
  const tree = (children: React.ReactNode) => (
    <LocationProvider>
      <SearchProvider>
        <Host start={start}>{children}</Host>
      </SearchProvider>
    </LocationProvider>
  );
  const { rerender } = await renderInRoot(tree(list));
  return { leave: () => rerender(tree(null)), comeBack: () => rerender(tree(list)) };
}

/**
 * Adds the real input, for tests in which typing has to pass through the field's own handler.
 * `type` writes to the state directly and bypasses it.
 */
const withField = (list: React.ReactNode) => (
  <>
    <LocationInputBar isSearchPressed onLocationSearchButtonTap={() => {}} initialSearchText="" />
    {list}
  </>
);
const typeOn = () => fireEvent.changeText(screen.getByPlaceholderText('Search for a city...'), 'lon');

async function type(text: string) {
  act(() => state.setLocationInput(text));
  await pass();
}

/**
 * `waitMs` is for tests with slow answers: it has to exceed the delay they set up, such as 4000
 * for an answer after 3000.
 */
async function press(testID: string, waitMs?: number) {
  fireEvent.press(screen.getByTestId(testID));
  await pass(waitMs);
}

/**
 * Keeps the metadata of each call and drops the action's name, so an empty array means that no
 * action was reported at all.
 */
const reportedChoices = () =>
  host.callsOf('StatsigClientBridge', 'logActionEvent').map(([, metadata]) => metadata);
const reportedLabels = () => reportedChoices().map(metadata => (metadata as { label: string }).label);
const spinners = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length;
const recentRows = () => screen.queryAllByTestId(/^recent-location-button/);

/** Holds back the first lookup of a prediction; the returned function lets it go on. */
function delayFirstLookup() {
  // Taken before the spy replaces it. When a test delays a second lookup, this is already the spy,
  // but its one-time implementation is used up by the time it is called, so the call still reaches
  // the real function.
  const original = lookup.placeFromGooglePlaceId;
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  // Only the first lookup waits. A later one goes straight through, which lets a second choice
  // overtake the first.
  jest
    .spyOn(lookup, 'placeFromGooglePlaceId')
    .mockImplementationOnce(id => released.then(() => original(id)));
  return async () => {
    release();
    await pass();
  };
}

beforeEach(() => {
  onSaveLocation.mockClear();
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  // The device is in Chicago unless a test says otherwise.
  jest.spyOn(position, 'current').mockResolvedValue(inChicago);
});
afterEach(() => jest.restoreAllMocks());

describe('recent places', () => {
  // Saved one after the other, so the last, Bern, is the first row and Oslo the oldest.
  beforeEach(async () => {
    for (const name of ['Oslo', 'Lyon', 'Lodz', 'Lorca', 'Lodi', 'Bern']) {
      await saveLocationQueryToStorage(place(name));
    }
  });

  // Six places are stored, but an empty field shows no more than five. The match respects case:
  // "Lod" finds Lodz and Lodi, "lod" finds neither. "L" fits Lyon, Lodz, Lorca and Lodi, of which
  // two are shown. "New York" is the name of the selected place and leaves the header without
  // rows.
  it.each([
    { typed: '', rows: 5, hasHeader: true },
    { typed: 'Lod', rows: 2, hasHeader: false },
    { typed: 'lod', rows: 0, hasHeader: false },
    // Four match, but there are predictions as well.
    { typed: 'L', rows: 2, hasHeader: false },
    { typed: 'New York', rows: 0, hasHeader: true },
  ])('shows $rows of them for "$typed"', async ({ typed, rows, hasHeader }) => {
    await open(overlayList);
    await type(typed);
    expect(recentRows()).toHaveLength(rows);
    expect(screen.queryByText('Recent') !== null).toBe(hasHeader);
  });

  it('removes one without choosing it', async () => {
    await open(overlayList);
    // Row 0 is Bern. Once it is gone, five places are left and Oslo, until now the sixth, comes
    // into view.
    await press('x-circle-icon-button-0');
    expect(screen.queryByText('Bern')).toBeNull();
    expect(screen.getByText('Oslo')).toBeTruthy();
    expect(onSaveLocation).not.toHaveBeenCalled();
    expect(reportedChoices()).toEqual([]);
  });

  it.each([
    [overlayList, { label: 'recent - Lodz', Screen: 'Search' }],
    [screenList, { label: 'recentLocation - Lodz', Screen: 'SearchResults' }],
  ])('chooses one and keeps their order (%#)', async (list, report) => {
    await open(list);
    await type('Lodz');
    // The typed text leaves Lodz as the only row, hence index 0.
    await press('recent-location-button-0');
    expect(state).toMatchObject({ location: place('Lodz'), locationInput: '' });
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
    expect(reportedChoices()).toEqual([
      { ...report, ...SCRIPT_SIDE_MARKER, 'Device Type': 'mobile', Platform: 'ios' },
    ]);
    expect(await trackedEvents('LocationAdjustment')).toMatchObject([{ label: report.label }]);
    // Lodz was chosen but not moved to the front, so Bern, saved last, still leads.
    expect((await getLocationQueriesFromStorage())[0]?.name).toBe('Bern');
  });
});

describe('predictions', () => {
  it('stay after a failure while the typed text still fits them', async () => {
    const shown = () => ['São Paulo', 'Something went wrong'].filter(text => screen.queryByText(text));
    await saveLocationQueryToStorage(place('San Jose'));
    await open(overlayList);
    // Loads São Paulo while the network works. The requests after this one fail, so whatever the
    // steps below show comes from this answer.
    await type('sao');
    backend.faults.set('GET /maps/api/place/autocomplete/json', 'network');
    // The fit ignores case, accents and outer spaces: "sao p" and "São Paulo " keep the
    // prediction, "sapporo" doesn't. "San" shows the error next to the recent San Jose. Going back
    // to "sao" brings the prediction back, so a failure in between doesn't discard it.
    for (const [typed, expected] of [
      ['sao p', ['São Paulo']],
      ['São Paulo ', ['São Paulo']],
      ['sapporo', ['Something went wrong']],
      ['San', ['Something went wrong']],
      ['sao', ['São Paulo']],
      ['', []],
    ] as const) {
      await type(typed);
      // The typed text is part of the comparison so that a failure names the step it happened in.
      expect([typed, shown()]).toEqual([typed, expected]);
      expect(recentRows()).toHaveLength(typed === 'San' || typed === '' ? 1 : 0);
    }
  });

  it('are missed in words, once the search has found none and no recent place fits', async () => {
    const isMissed = () => screen.queryByText(/couldn't find that location/) !== null;
    await saveLocationQueryToStorage(place('Qaanaaq'));
    const { leave, comeBack } = await open(overlayList);
    // "Qa" still fits the recent Qaanaaq, and blanks aren't a search, so neither may claim that
    // nothing was found.
    for (const text of ['Qa', '  ']) {
      await type(text);
      expect(isMissed()).toBe(false);
    }
    await type('Qatt');
    expect(isMissed()).toBe(true);
    // The list is mounted anew, and the message must not outlive the one that showed it.
    leave();
    comeBack();
    await pass();
    expect(isMissed()).toBe(false);
    // A failed request says nothing about whether the place exists, so it must not be worded as a
    // place that wasn't found.
    backend.faults.set('GET /maps/api/place/autocomplete/json', 'network');
    await type('Qattt');
    expect(isMissed()).toBe(false);
  });

  it('that could not be loaded say so, and load once the network is back', async () => {
    await open(overlayList);
    await setConnected(false);
    backend.faults.set('GET /maps/api/place/autocomplete/json', 'network');
    await type('chic');
    expect(screen.getByText('You’re offline')).toBeTruthy();
    // Cleared before the connection returns, because reconnecting sets off the new request without
    // any typing. In the other order that request would fail too.
    backend.faults.clear();
    await setConnected(true);
    await pass();
    expect(screen.getByText('Chicago, IL')).toBeTruthy();
    expect(screen.queryByText(/offline|wrong/)).toBeNull();
  });

  it("keeps the list open and reports nothing when the place can't be resolved", async () => {
    // Calls from earlier tests are dropped, as the expectation below covers the whole list of
    // calls and allows exactly one.
    const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
    backend.faults.set('GET /geo/place_from_google_place_id', { status: 500 });
    await open(overlayList);
    await type('chic');
    // The prediction itself has loaded. What fails is the second request, which turns its id into
    // a place, so the text has to stay for another try.
    await press('autocomplete-location-button-0');
    expect(screen.getByText(NOT_FOUND)).toBeTruthy();
    expect(announce.mock.calls).toEqual([[expect.stringMatching(NOT_FOUND), { queue: true }]]);
    expect(state).toMatchObject({ location: newYork, locationInput: 'chic' });
    expect(onSaveLocation).not.toHaveBeenCalled();
    expect(reportedChoices()).toEqual([]);
  });

  it('takes a place that arrives late, and goes on waiting when its row is pressed again', async () => {
    const LOOKUP = 'GET /geo/place_from_google_place_id';
    backend.faults.set(LOOKUP, 'hang');
    await open(overlayList);
    await type('chic');
    // The second press finds the lookup of the same row under way and must not start another,
    // which the count of one request shows.
    for (const _ of ['first press', 'second press']) await press('autocomplete-location-button-0');
    expect(backend.requestsTo(LOOKUP)).toHaveLength(1);
    // Twenty seconds without an answer must not make the list give up.
    await pass(20_000);
    await act(async () => backend.faults.clear());
    await pass();
    expect(state.location?.name).toBe('Chicago, IL');
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
  });

  it("don't close the list for somebody who types on or presses what is selected", async () => {
    await open(withField(overlayList));
    // Makes the current place the selected one, so that pressing it again inside the loop changes
    // nothing but the user's mind.
    await press('current-location-button-without-permission');
    onSaveLocation.mockClear();
    await type('lo');
    // Either action drops the pending choice: the spinner goes at once, and the place that arrives
    // afterwards is ignored. Chicago stays selected and the list stays open.
    for (const changeMind of [typeOn, () => press('current-location-button-with-permission')]) {
      const finish = delayFirstLookup();
      await press('autocomplete-location-button-0');
      expect(spinners()).toBe(1);
      await changeMind();
      expect(spinners()).toBe(0);
      await finish();
      expect(state.location?.name).toBe('Chicago');
      expect(onSaveLocation).not.toHaveBeenCalled();
    }
    // The same row without an interruption does close the list, so the silence above came from the
    // change of mind.
    await press('autocomplete-location-button-0');
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
  });

  it('lets the later of two choices win, however slow the first is', async () => {
    const finishFirst = delayFirstLookup();
    await open(overlayList);
    await type('lo');
    await press('autocomplete-location-button-0');
    await press('autocomplete-location-button-1');
    // The slow first place arrives after London is set. It must leave no trace in the state, the
    // reports, the recent places or the count of closings.
    await finishFirst();
    expect(state).toMatchObject({ location: { name: 'London' }, locationInput: '' });
    expect(reportedLabels()).toEqual(['manually entered - London']);
    expect(await getLocationQueriesFromStorage()).toMatchObject([{ name: 'London' }]);
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
  });

  it('closes nothing when the place arrives after the user has left', async () => {
    const finish = delayFirstLookup();
    const { leave } = await open(screenList);
    await type('chic');
    await press('autocomplete-location-button-0');
    // Leaving isn't a change of mind: the place is still taken, but there is no list left to
    // close.
    leave();
    await finish();
    expect(state.location?.name).toBe('Chicago, IL');
    expect(onSaveLocation).not.toHaveBeenCalled();
  });
});

describe('the current place', () => {
  it('asks for access, keeps the typed text and stores the first place', async () => {
    host.state.place = null;
    // Starts from the online location, which isn't shown as a selected place.
    await open(overlayList, DEFAULT_ONLINE_LOCATION);
    expect(screen.queryByTestId('selected-location')).toBeNull();
    await type('lo');
    await press('current-location-button-without-permission');
    const gps = { name: 'Chicago', coordinates: inChicago, location_type: 'gps' };
    // The text stays here because access had to be asked for first. When access is already held,
    // the same choice clears it, as a later test checks.
    expect(state).toMatchObject({ location: gps, userCurrentLocation: gps, locationInput: 'lo' });
    expect(await UserLocation.get()).toMatchObject(gps);

    // The place is already selected, so this press adds neither a report nor a second closing.
    await press('current-location-button-with-permission');
    expect(reportedLabels()).toEqual(['sharelocationwithQV - Chicago']);
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
  });

  // Either filter narrows the search within the selected place. Pressing that place again
  // therefore has an effect and closes the list a second time, unlike a repeated press without
  // filters.
  it.each([{ online_events_only: true }, { places_or: ['place/the-loop'] }])(
    'is chosen once more to search all of it again after %j',
    async filter => {
      await open(overlayList);
      await press('current-location-button-without-permission');
      act(() => search.setEventSearchState(criteria => ({ ...criteria, ...filter })));
      await press('current-location-button-with-permission');
      expect(onSaveLocation).toHaveBeenCalledTimes(2);
    },
  );

  it('is looked up again once the user has been away, maybe on a plane', async () => {
    await open(overlayList);
    await press('current-location-button-without-permission');
    expect(state.location?.name).toBe('Chicago');
    const fix = jest.spyOn(position, 'current').mockResolvedValue({ latitude: 51.5, longitude: -0.1 });
    // `spyOn` returns the spy set up before each test, which has already counted the first lookup.
    fix.mockClear();
    await press('current-location-button-with-permission');
    expect(fix).not.toHaveBeenCalled();

    // Eight hours in the background, given in milliseconds. Before that the known place was reused
    // without asking the device, although it had already moved to London.
    leaveApp();
    await returnToApp(8 * 3_600_000);
    await press('current-location-button-with-permission');
    expect(state.location?.name).toBe('London');
  });

  it.each([
    [overlayList, 'current-location-button-with-permission', 'currentlocation - Chicago'],
    [screenList, 'current-location-button-selected', 'currentLocation - Chicago'],
  ])('clears the text when access is held (%#)', async (list, button, label) => {
    await open(list);
    // Set directly, so that no permission request comes between the press and the choice.
    act(() => state.setLocationPermissionGranted(true));
    await type('lo');
    await press(button);
    expect(state.locationInput).toBe('');
    expect(reportedLabels()).toEqual([label]);
  });

  it('offers the settings after a refusal', async () => {
    jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
    const alert = jest.spyOn(Alert, 'alert');
    await open(screenList);
    await press('current-location-button-selected');
    expect(alert.mock.calls[0]?.[0]).toBe('Permission Required');
    expect(onSaveLocation).not.toHaveBeenCalled();
  });

  it('asks for access once for a double press', async () => {
    // The answer takes three seconds. The second press falls into that time, and its wait of four
    // seconds lets the answer arrive.
    const request = jest
      .spyOn(permissions, 'request')
      .mockImplementation(() => new Promise(resolve => setTimeout(() => resolve('blocked'), 3000)));
    const alert = jest.spyOn(Alert, 'alert').mockClear();
    await open(screenList);
    await press('current-location-button-selected');
    await press('current-location-button-selected', 4000);
    expect(request).toHaveBeenCalledTimes(1);
    expect(alert).toHaveBeenCalledTimes(1);

    // The guard lasts only as long as the open request, so a press after the refusal asks again.
    await press('current-location-button-selected', 4000);
    expect(request).toHaveBeenCalledTimes(2);
  });

  // The position takes five seconds. The wait of six after the second press makes sure that it has
  // arrived, and been ignored, before the expectations.
  it("doesn't replace a neighbourhood chosen while the device was searching", async () => {
    jest
      .spyOn(position, 'current')
      .mockReturnValue(new Promise(resolve => setTimeout(() => resolve(inChicago), 5000)));
    await open(screenList);
    await press('current-location-button-selected');
    expect(screen.getAllByTestId(/^suggested-neighborhood-button/)).toHaveLength(4);
    await press('suggested-neighborhood-button-0', 6000);
    // The matchers stand in for the name and the id, so whichever neighbourhood comes first
    // passes, provided its id consists of digits. The exact comparison also rules out GPS
    // coordinates.
    expect(state.location).toEqual(place(expect.any(String), expect.stringMatching(/^\d+$/)));
    expect(reportedLabels()).toEqual([`neighborhood - ${state.location?.name}`]);
    // A suggested neighbourhood is selected and reported but isn't added to the recent places.
    expect(await getLocationQueriesFromStorage()).toEqual([]);
  });
});

describe('the map', () => {
  const APPLY = 'apply-custom-location';
  const moveMap = (to: object) => fireEvent(screen.UNSAFE_getByType(AreaMap), 'move', to);
  // Goes through the slider's accessibility actions, which change the radius by a step without a
  // simulated drag.
  const adjustRadius = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  const savedEvents = () => host.callsOf('StatsigClientBridge', 'logEvent');

  // The map is offered only with the experiment on, so this has to be in place before a test
  // renders its list.
  beforeEach(() => {
    host.state.experiments[DISTANCE_EXPERIMENT.key] = { enabled: 'true' };
  });

  it('shows every radius in miles as it was chosen, up to the limit in kilometres', () => {
    for (let miles = 1; miles < 100; miles += 1) expect(MILES.fromKm(MILES.toKm(miles))).toBe(miles);
    // A hundred miles are about 160.9 km, but the result stops at 160. That is why the round trip
    // above ends at 99.
    expect(MILES.toKm(100)).toBe(160);
  });

  it('offers Apply only while the user has changed something, wherever the phone moves', async () => {
    const own: QVLocation = { ...newYork, location_type: LocationType.gps };
    await open(overlayList, own);
    // The device moves, but the picker took its centre when it was mounted. Nothing counts as
    // changed, and Apply stays hidden.
    act(() => state.setUserCurrentLocation({ ...own, coordinates: { latitude: 40.75, longitude: -73.9 } }));
    expect(screen.queryByTestId(APPLY)).toBeNull();
    adjustRadius('increment');
    expect(screen.getByTestId(APPLY)).toBeTruthy();
    // One step back restores the starting radius. Apply depends on the difference from the search,
    // not on whether the slider was touched.
    adjustRadius('decrement');
    expect(screen.queryByTestId(APPLY)).toBeNull();
  });

  it.each<[string, () => void]>([
    ['on Android', () => poseAs('android')],
    ['outside the experiment', () => void delete host.state.experiments[DISTANCE_EXPERIMENT.key]],
  ])('is missing %s, where it could not be applied', async (_, prepare) => {
    // Has to run before `open`, because the platform and the experiment are read during rendering.
    prepare();
    await open(overlayList);
    expect(screen.UNSAFE_queryByType(AreaMap)).toBeNull();
    expect(screen.queryByTestId(APPLY)).toBeNull();
  });

  it('searches around the centre when only the radius has changed', async () => {
    await open(overlayList);
    adjustRadius('decrement');
    await press(APPLY);
    // New York was chosen by name, so its centre is looked up although the map wasn't moved, and
    // the result is a GPS place at the same coordinates. The device's own position stays unknown.
    expect(state).toMatchObject({
      location: { location_type: 'gps', coordinates: newYork.coordinates },
      customRadius: 79,
      userCurrentLocation: null,
    });
    expect(savedEvents()).toMatchObject([['All', 'All', 'Save', 'Map Location', { Screen: 'Search' }]]);
    expect(reportedLabels()).toEqual(['customMapLocation']);
    expect(onSaveLocation).toHaveBeenCalledTimes(1);
  });

  it('changes and reports nothing when the centre has no name', async () => {
    await open(overlayList);
    // A point in the middle of the Atlantic, for which no place name is found.
    moveMap({ latitude: 30, longitude: -40 });
    await press(APPLY, 6000);
    expect(screen.getByText(NOT_FOUND)).toBeTruthy();
    expect(state).toMatchObject({ location: newYork, customRadius: undefined });
    expect([...savedEvents(), ...reportedChoices()]).toEqual([]);
    expect(onSaveLocation).not.toHaveBeenCalled();
  });

  it("doesn't close the list for somebody who types on", async () => {
    await open(withField(overlayList));
    moveMap({ latitude: 51.5, longitude: -0.1 });
    // Keeps the lookup open, so that typing happens while Apply is still busy.
    backend.faults.set('GET /geo/hierarchy_from_coordinates', 'hang');
    await press(APPLY);
    expect(screen.getByTestId(APPLY)).toBeDisabled();
    typeOn();
    // Enabled again before the lookup has ended, since typing aborts the choice and resets the
    // button at once.
    expect(screen.getByTestId(APPLY)).toBeEnabled();
    await act(async () => backend.faults.clear());
    await pass();
    // The very same object as at the start: the late answer was discarded, not applied and undone.
    expect(state.location).toBe(newYork);
    expect(onSaveLocation).not.toHaveBeenCalled();
  });

  it("lets the user return from a point on the map to the device's position", async () => {
    await open(overlayList);
    // A point from the map is a GPS place as well. It must not pass for the device's position, or
    // the press below would count as choosing what is already selected.
    moveMap({ latitude: 51.5, longitude: -0.1 });
    await press(APPLY);
    expect(screen.getByTestId('selected-location')).toHaveTextContent('London');
    act(() => state.setLocationPermissionGranted(true));
    await press('current-location-button-with-permission');
    expect(state.location?.name).toBe('Chicago');
  });
});
