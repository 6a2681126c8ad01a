/*
 * Checks `UserLocation` against the simulated host and the app's storage: what wins when both know
 * a place, what is read from damaged or incomplete data, and how a choice reaches the subscribers.
 * Most tests put a place into the host or the storage, call `get` or `set`, and then look at the
 * result, at the calls the host received or at `heard`. Chicago stands for the user's choice and
 * Miami for the host's own finding, so the name in a result tells where it came from.
 */
import { NativeModules } from 'react-native';
import { host } from 'simulator/host';
import { storage } from '../../storage/storage';
import { pass } from '../../testing';
import { LocationType, type QVLocation } from './QVLocation';
import { UserLocation } from './UserLocation';

const chicago: QVLocation = {
  place_id: '85940195',
  name: 'Chicago, Illinois',
  location_type: LocationType.google_place_selection,
};
const hostPlace = {
  id: '85933669',
  name: 'Miami',
  latitude: '25.76',
  longitude: '-80.19',
  locationSlug: 'fl--miami',
  timezone: 'America/New_York',
  locationType: 'ip',
};
/**
 * `hostPlace` as `get` must return it: the fields renamed and the coordinates turned from text
 * into numbers.
 */
const miami = {
  place_id: '85933669',
  name: 'Miami',
  coordinates: { latitude: 25.76, longitude: -80.19 },
  location_slug: 'fl--miami',
  timezone: 'America/New_York',
  location_type: 'ip',
};
/**
 * Shared by the tests and emptied before each; the name beside the location shows which subscriber
 * was called, and in which order.
 */
const heard: [string, QVLocation | undefined][] = [];
const listen = (name: string) => UserLocation.subscribe(location => heard.push([name, location]));

beforeEach(() => {
  heard.length = 0;
  jest.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

it("takes the host's location over, once", async () => {
  host.state.place = null;
  expect(await UserLocation.get()).toBeUndefined();
  host.state.place = hostPlace;
  expect(await UserLocation.get()).toEqual(miami);
  host.state.place = null;
  expect(await UserLocation.get()).toEqual(miami);
  // The first `get` finds nothing and the second stores Miami. The third is answered from storage,
  // so the host is asked twice, not three times.
  expect(host.callsOf('UserLocationModule', 'getCurrentLocation')).toHaveLength(2);
});

// An empty place must not be stored, or the second `get` would never reach the host again.
it.each([{}, { id: '', name: '', latitude: '0', longitude: '0' }])(
  'asks the host again after the empty place %j',
  async place => {
    host.override('UserLocationModule', 'getCurrentLocation', async () => ({ place }));
    expect(await UserLocation.get()).toBeUndefined();
    host.restore('UserLocationModule', 'getCurrentLocation');
    host.state.place = hostPlace;
    expect(await UserLocation.get()).toEqual(miami);
  },
);

// Zero and text that isn't a number both count as an unknown position, even if the other
// coordinate is good. `parseFloat` stops at the first character that doesn't fit, so '25.76 N'
// gives 25.76.
it.each([
  ['0', '-80.19', undefined],
  ['', '', undefined],
  ['north', '-80.19', undefined],
  ['25.76 N', '-80.19 W', { latitude: 25.76, longitude: -80.19 }],
])('reads the coordinates %j and %j of the host', async (latitude, longitude, coordinates) => {
  // The empty type checks the fallback as well: it becomes 'unknown'.
  host.state.place = { ...hostPlace, latitude, longitude, locationType: '' };
  expect(await UserLocation.get()).toEqual({ ...miami, coordinates, location_type: 'unknown' });
});

it('leaves out the parts of a stored location that have the wrong type', async () => {
  await storage.set(
    'location',
    JSON.stringify({ ...chicago, coordinates: { latitude: null }, timezone: 5, location_slug: {} }),
  );
  expect(await UserLocation.get()).toEqual({
    ...chicago,
    coordinates: undefined,
    timezone: undefined,
    location_slug: undefined,
  });
});

// All of these are valid JSON but hold no usable place, so `get` goes on to the host. Text that
// can't be parsed is another case, in which `get` gives undefined.
it.each([7, [], {}, { place_id: '', name: '' }, { ...chicago, name: { text: 'Chicago' } }])(
  "takes the host's location in place of the stored %j",
  async stored => {
    host.state.place = hostPlace;
    await storage.set('location', JSON.stringify(stored));
    expect(await UserLocation.get()).toEqual(miami);
  },
);

// The choice is made inside the host's lookup, so it is stored before the host's answer arrives.
// The second `get` shows that Miami didn't overwrite it.
it('keeps what the user chooses while the host is still looking', async () => {
  host.override('UserLocationModule', 'getCurrentLocation', async () => {
    await UserLocation.set(chicago);
    return { place: hostPlace };
  });
  expect(await UserLocation.get()).toEqual(chicago);
  expect(await UserLocation.get()).toEqual(chicago);
});

it('stores a choice before the host tells every subscriber of it, in their order', async () => {
  const leave = [listen('feed'), listen('profile')];
  await UserLocation.set(chicago);
  // `set` doesn't wait for the subscribers: they hear of the change through the host's event, and
  // only after the storage has been read once more.
  await pass(10);
  expect(host.callsOf('UserLocationModule', 'setSelectedLocation')).toEqual([
    [chicago.place_id, chicago.name],
  ]);
  expect(heard).toEqual([
    ['feed', chicago],
    ['profile', chicago],
  ]);
  for (const unsubscribe of leave) unsubscribe();
  await UserLocation.set({ ...chicago, name: 'Elsewhere' });
  await pass(10);
  // Still the two entries from before: nobody listens any longer.
  expect(heard).toHaveLength(2);
});

it('ignores a place without an id', async () => {
  await UserLocation.set({ ...chicago, place_id: '' });
  expect(await storage.get('location')).toBeNull();
  expect(host.callsOf('UserLocationModule', 'setSelectedLocation')).toEqual([]);
});

it('never fails: neither on damaged text nor without the host', async () => {
  const leave = listen('feed');
  host.state.place = hostPlace;
  await storage.set('location', '{"name":');
  expect(await UserLocation.get()).toBeUndefined();
  // On this event the subscriber isn't called at all, not even with undefined, because the stored
  // text can't be parsed.
  host.send('userLocationEvent', undefined);
  await pass(10);
  expect(heard).toEqual([]);
  leave();

  // Without the module `set` fails only after it has saved, so the choice is still there for
  // `get`.
  jest.replaceProperty(NativeModules, 'UserLocationModule', undefined);
  await UserLocation.set(chicago);
  expect(await UserLocation.get()).toEqual(chicago);
});
