/*
 * Drives the reminder and its search as a user would, against a simulated host and backend, and
 * checks what is shown, stored, told to the host and reported. Many cases are about timing: a
 * fault makes a request hang or fail, clearing it lets the request go on, and pass moves the time
 * between the steps. The waits are chosen around the search's delay after typing, so changing one
 * can change what a test proves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { position } from '../../../device/position';
import { pass, setConnected, tap } from '../../../testing';
import { UserLocation } from '../UserLocation';
import { LocationReminder } from './LocationReminder';

const SEARCH = 'GET /maps/api/place/autocomplete/json';
const LOOKUP = 'GET /geo/place_from_google_place_id';
const NOT_FOUND = /We couldn't find that location/;
const handleOpen = jest.fn();

/** A screen that asks for the location as soon as it's there. */
function Screen(props: Partial<ComponentProps<typeof LocationReminder>>) {
  // Goes from shown to closed and never back, because handleOpen only records its calls. The
  // reminder also stays shown beneath the open search.
  const [isShown, setIsShown] = useState(true);
  return (
    <LocationReminder
      showLocationReminderSheet={isShown}
      handleOpenLocationReminderSheet={handleOpen}
      handleCloseLocationReminderSheet={() => setIsShown(false)}
      {...props}
    />
  );
}

/** The button of the sheet on top. */
async function press(name: string) {
  // Matches come in tree order, and LocationReminder renders the search after the reminder, so the
  // last match is the one on top. Without a match getAllByRole throws.
  fireEvent.press(screen.getAllByRole('button', { name }).reduce((_, last) => last));
  await pass(400);
}

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/Los Angeles/), text);
const stored = () => UserLocation.get().then(location => location?.name);
const toldHost = () => host.callsOf('UserLocationModule', 'setSelectedLocation');

async function sentEvents() {
  // Gives events that are still waiting to be sent the time to reach the backend.
  await pass(10_000);
  return backend.analytics.events.map(({ event, properties }) => [event, properties]);
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // What an earlier test reported is not for the next.
  await pass(10_000);
  // Has to follow the wait, or late events would land in the fresh record.
  backend.reset();
  host.state.place = null;
  handleOpen.mockClear();
});
afterEach(() => jest.restoreAllMocks());

it('looks places up while the user types, and stores the one that is picked', async () => {
  render(<Screen />);
  await press('Search for a location');
  type('ch');
  expect(screen.getByText('Popular locations')).toBeTruthy();
  type('chi');
  await pass(400);
  type('chic');
  await pass(600);
  // "chi" stood for only 400 ms before "chic" replaced it, which is too short to be sent; "chic"
  // got 600 ms.
  expect(backend.requestsTo(SEARCH).map(({ data }) => data.input)).toEqual(['chic']);

  await press('Chicago, IL, USA');
  // One choice closes both sheets: the reminder through its close handler, the search through
  // LocationReminder's own state.
  expect(screen.queryByText('Set your location')).toBeNull();
  expect(screen.queryByText('Search for a location')).toBeNull();
  expect(await stored()).toBe('Chicago');
  // The id and name are those of the looked-up place, not of the suggestion, which is called
  // "Chicago, IL, USA" and has the id "search-il--chicago".
  expect(toldHost()).toEqual([['85940195', 'Chicago']]);
  const common = { category: 'profile', Screen: 'LocationReminder' };
  expect(await sentEvents()).toEqual([
    ['ScreenView', { screen: 'LocationReminder' }],
    ['ChooseLocation', { category: 'profile', previous_page: 'LocationReminder' }],
    ['SelectCity', { ...common, locationPickMethod: 'Found Locations' }],
  ]);
});

it('shows only what the newest text found, and says that nothing was found only when that is known', async () => {
  render(<Screen />);
  await press('Search for a location');
  backend.faults.set(SEARCH, 'hang');
  type('london');
  await pass(600);
  expect(screen.queryByText(NOT_FOUND)).toBeNull();
  type('nowhere at all');
  // Lets the held request for "london" answer, now that its text has been replaced.
  await act(async () => backend.faults.clear(SEARCH));
  await pass(200);
  // "nowhere at all" is only 200 ms old and not sent yet. London's late answer must neither be
  // shown nor end the wait for the new text.
  expect(backend.requestsTo(SEARCH)).toHaveLength(1);
  expect(screen.queryByText('London, UK')).toBeNull();
  expect(screen.queryByText(NOT_FOUND)).toBeNull();
  await pass(600);
  expect(screen.getByText(NOT_FOUND)).toBeTruthy();

  type('tokyo');
  expect(screen.queryByText(NOT_FOUND)).toBeNull();
  await pass(600);
  jest.spyOn(console, 'error').mockImplementation(() => {});
  backend.faults.set(SEARCH, { status: 503 });
  type('tokyo japan');
  await pass(600);
  // The search for "tokyo japan" has failed, which brings nothing newer, so the suggestions for
  // "tokyo" stay.
  expect(screen.getByRole('button', { name: 'Tokyo, Japan' })).toBeTruthy();
});

it('says that it is searching, and that the search failed, which can be repeated', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await setConnected(false);
  render(<Screen />);
  await press('Search for a location');
  type('tokyo');
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await pass(600);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  // A search that couldn't be made says nothing about whether the place exists.
  expect(screen.queryByText(NOT_FOUND)).toBeNull();
  expect(screen.getByText('You’re offline')).toBeTruthy();

  // Set before the network is back, because the reconnect alone starts a search. Without the fault
  // it would succeed and leave nothing to repeat.
  backend.faults.set(SEARCH, { status: 503 });
  await setConnected(true);
  await pass(600);
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  backend.faults.clear();
  await press('Try Again');
  await pass(600);
  expect(screen.getByRole('button', { name: 'Tokyo, Japan' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Try Again' })).toBeNull();
});

it('searches again by itself once there is a network', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await setConnected(false);
  render(<Screen />);
  await press('Search for a location');
  type('tokyo');
  await pass(600);
  await setConnected(true);
  await pass(600);
  expect(screen.getByRole('button', { name: 'Tokyo, Japan' })).toBeTruthy();
});

it.each([
  ['while the closed search slides out', () => press('Close')],
  ['after the user has typed on', () => type('chicag')],
])('drops a place that is found %s', async (_, changeMind) => {
  render(<Screen />);
  await press('Search for a location');
  type('chicago');
  await pass(600);
  // Not through press, which would let 400 ms pass: the lookup has to be still under way when the
  // user changes their mind.
  fireEvent.press(screen.getByRole('button', { name: 'Chicago, IL, USA' }));
  expect(screen.getByRole('button', { name: 'Chicago, IL, USA' })).toBeBusy();
  await changeMind();
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
  await pass(400);
  expect(await stored()).toBeUndefined();
  // The reminder closes only with a choice or a dismissal, and a dropped place is neither.
  expect(screen.getByText('Set your location')).toBeTruthy();
});

it('takes a place that arrives late, and goes on waiting when its row is pressed again', async () => {
  backend.faults.set(LOOKUP, 'hang');
  render(<Screen />);
  await press('Search for a location');
  type('chicago');
  await pass(600);
  for (const _ of ['first press', 'second press']) await press('Chicago, IL, USA');
  // The second press on the pending row starts no further lookup, and the event count below shows
  // that it isn't reported as a second pick either.
  expect(backend.requestsTo(LOOKUP)).toHaveLength(1);
  await pass(20_000);
  await act(async () => backend.faults.clear());
  await pass(400);
  expect(await stored()).toBe('Chicago');
  expect((await sentEvents()).filter(([event]) => event === 'SelectCity')).toHaveLength(1);
});

it('says that the place behind a suggestion is unknown, and keeps the search open', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Leaves the lookup with an answer that has no place in it. The search isn't affected: its
  // suggestions still appear below.
  host.override('HTTPClientBridge', 'get', async () => ({}));
  render(<Screen />);
  await press('Search for a location');
  type('chicago');
  await pass(600);
  await press('Chicago, IL, USA');
  expect(report).toHaveBeenCalledWith(
    'Failed to look up a place',
    new Error('Failed to fetch place from Google Place ID: No place or coordinates available'),
  );
  expect(screen.getByText(/couldn't find that place/)).toBeTruthy();
  type('chicag');
  expect(screen.queryByText(/couldn't find that place/)).toBeNull();
  await press('Close');
  // Closing the search without a choice asks the owner to show the reminder again.
  expect(handleOpen).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Set your location')).toBeTruthy();
  expect(await stored()).toBeUndefined();
});

it('chooses no other place when the sentence about the failed one goes under a double tap', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  backend.faults.set(LOOKUP, { status: 503 });
  render(<Screen />);
  await press('Search for a location');
  type('usa');
  await pass(600);
  // Each entry is a tap and the wait after it. The first lookup fails and its sentence appears;
  // the second tap takes the sentence away, so the rows move, and 300 ms later the other half of
  // the double tap hits Miami.
  for (const [name, waitMs] of [
    ['Chicago, IL, USA', 3000],
    ['Chicago, IL, USA', 300],
    ['Miami, FL, USA', 400],
  ] as const) {
    tap(screen.getByRole('button', { name }));
    await pass(waitMs);
    // Set after the first wait, so the first lookup still gets the 503, while the second is
    // pending when Miami is tapped.
    backend.faults.set(LOOKUP, 'hang');
  }
  const places = backend.requestsTo(LOOKUP).map(({ data }) => data.google_place_id);
  // A set, because Chicago may be looked up more than once; what counts is that Miami isn't among
  // the ids.
  expect(new Set(places)).toEqual(new Set(['search-il--chicago']));
});

it('drops a position that is found after the user has decided', async () => {
  // Replaced as soon as the promise is created, since its executor runs at once. The empty
  // function only stands in until then.
  let find = (_: { latitude: number; longitude: number }) => {};
  jest.spyOn(position, 'current').mockReturnValue(
    new Promise(resolve => {
      find = resolve;
    }),
  );
  render(<Screen />);
  await press('Current location');
  expect(screen.getByRole('button', { name: 'Current location' })).toBeDisabled();
  await press('Search for a location');
  await press('Miami, Florida');
  // Opening the search has already dropped this attempt, so the position comes to nothing although
  // it is found.
  find({ latitude: 41.9, longitude: -87.6 });
  await pass(400);
  expect(await stored()).toBe('Miami, Florida');
  expect(toldHost()).toHaveLength(1);
});

it('offers the stored location to be changed, without "Not now" where nobody was reminded', async () => {
  await UserLocation.set({ place_id: '1', name: 'Lisbon', location_type: 'ip' });
  const { rerender } = render(<Screen />);
  await pass(400);
  expect(screen.getByRole('button', { name: 'Lisbon' })).toBeTruthy();
  // Set while the reminder is mounted, so the new name can only come through the subscription to
  // UserLocation.
  await act(() => UserLocation.set({ place_id: '2', name: 'Porto', location_type: 'ip' }));
  await pass(400);
  expect(screen.getByRole('button', { name: 'Porto' })).toBeTruthy();
  rerender(<Screen showNotNowButton={false} />);
  expect(screen.queryByText('Not now')).toBeNull();
  rerender(<Screen />);
  await press('Not now');
  expect(screen.queryByText('Set your location')).toBeNull();
  // A single ScreenView in spite of the rerenders: it is reported when the sheet becomes shown,
  // not each time it is drawn.
  expect((await sentEvents()).map(([event]) => event)).toEqual(['ScreenView', 'MaybeLater']);
});
