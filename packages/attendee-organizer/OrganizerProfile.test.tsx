/*
 * Opens the whole organizer profile against a simulated host and backend, and drives it as a user
 * would. Faults are set on the backend before opening, then cleared to let a retry succeed.
 * Assertions read either the screen or the calls and requests that the simulators have recorded.
 * Analytics leave in delayed batches on a fake clock, so they are read through `tracked`, which
 * first moves the time on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { leaveApp, pass, returnToApp, setConnected } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { changeOrganizer, openOrganizer } from './testing';

const { harbour, boilerHouse, newcomer } = organizers;
/**
 * The route pattern under which the backend files faults and requests for an organizer's record;
 * it stands for any id.
 */
const RECORD = 'GET /destination/organizers/:id';
/** All that the host can tell of an organizer at first, so that their profile opens without a request. */
const known = {
  id: harbour.id,
  name: harbour.name,
  imageUrl: harbour.logo,
  numFollowers: harbour.followers,
  facebook: 'harbour',
};

beforeEach(() => {
  // Keeps the expected failures out of the output, and gives the check on `console.warn` a spy to
  // look at.
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

// Analytics are sent after a while, and would reach the next test.
afterEach(() => jest.advanceTimersByTimeAsync(60_000));

/**
 * Takes the first match, since a name may occur more than once on the screens, and lets the
 * responses arrive before returning.
 */
const press = async (name: string, role: 'button' | 'tab' = 'button') => {
  fireEvent.press(screen.getAllByRole(role, { name })[0] as never);
  await pass();
};

/**
 * Reduces a screen view to its screen's name and any other event to its name and params, so that
 * one list shows both in the order they were sent.
 */
async function tracked() {
  await jest.advanceTimersByTimeAsync(60_000);
  return backend.analytics.events.map(({ event, properties }) => {
    const { screen: name, ...params } = properties;
    return event === 'ScreenView' ? name : [event, params];
  });
}

/**
 * The trace is the first argument of a bridge call. Calls without one, or with another label, drop
 * out, which leaves the method names in order.
 */
const traces = () =>
  host.calls
    .filter(({ args: [trace] }) => (trace as { label?: string })?.label === 'organizer_profile_tti')
    .map(({ method }) => method);

it('reports each tab that is shown, and when the profile was ready', async () => {
  await openOrganizer({ organizer: { id: harbour.id } });
  await press('About', 'tab');
  // Pressing the tab that is already shown must not report it again: the list below has the
  // description page once.
  await press('About', 'tab');
  await press('Collections', 'tab');
  await press('Events', 'tab');
  expect(await tracked()).toEqual([
    'OrganizerProfileEventsPage',
    'OrganizerProfileDescriptionPage',
    'OrganizerProfileCollectionsPage',
    'OrganizerProfileEventsPage',
  ]);
  expect(traces()).toEqual(['startTrace', 'stopTrace']);
});

it('shows the name in the bar exactly when the header is out of sight', async () => {
  await openOrganizer({ organizer: { id: harbour.id } });
  const page = screen.getByTestId('organizer-profile');
  const scrollTo = (y: number) =>
    fireEvent.scroll(page, { nativeEvent: { contentOffset: { y }, layoutMeasurement: { height: 600 } } });
  const layOutHeader = (height: number) =>
    fireEvent(screen.getByTestId('profile-header'), 'layout', { nativeEvent: { layout: { height } } });
  // The share button stands for the expanded header, as it is absent while the bar shows the name.
  const isCollapsed = () => screen.queryByRole('button', { name: 'Share organizer profile' }) === null;

  layOutHeader(300);
  // A height of 0 must not replace the measured 300; if it did, the header would already count as
  // out of sight at 299.
  layOutHeader(0);
  scrollTo(299);
  expect(isCollapsed()).toBe(false);
  scrollTo(300);
  expect(isCollapsed()).toBe(true);
  scrollTo(0);
  expect(isCollapsed()).toBe(false);
});

it('goes to the error screen once, and comes back with another attempt', async () => {
  backend.faults.set(RECORD, { statusCode: 500 });
  await openOrganizer({ organizer: { id: harbour.id } });
  expect(traces()).toEqual(['startTrace', 'abandonTrace']);
  await press('Try Again');
  screen.getByText('Something went wrong');
  // One request from opening and one from the retry. The pattern matches every organizer, hence
  // the filter on the id.
  expect(backend.requestsTo(RECORD).filter(({ path }) => path.endsWith(harbour.id))).toHaveLength(2);

  backend.faults.clear(RECORD);
  await press('Try Again');
  screen.getByText(harbour.name);
  // React Navigation warns when route params hold something like a function, so the retry has to
  // be named by a string in them.
  expect(console.warn).not.toHaveBeenCalledWith(expect.stringContaining('Non-serializable'));
  await press('Go back');
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['organizer']]);
});

it('loads the collections again when they were what failed', async () => {
  // The record itself loads; only the collections fail. The retry then leads to the profile, not
  // back to the collection that the route had asked for.
  backend.faults.set('GET /organizers/:id/collections', { statusCode: 500 });
  await openOrganizer({
    organizer: { id: harbour.id },
    initialRoute: `organizerCollectionDetails?collectionId=${harbour.id}00`,
  });
  backend.faults.clear();
  await press('Try Again');
  screen.getByRole('tab', { name: 'Collections' });
});

it.each([undefined, `organizerCollectionDetails?collectionId=${harbour.id}00`])(
  'loads all that had failed with one attempt, from the route %s',
  async initialRoute => {
    // Being offline makes every request fail, so a single attempt has to reload more than the one
    // that led to the error screen.
    backend.online = false;
    await openOrganizer({ organizer: { id: harbour.id }, initialRoute });
    backend.online = true;
    await press('Try Again');
    screen.getByText(harbour.name);
    seeEverything();
  },
);

it('loads all that had failed from the events tab, too, when the host knows the organizer', async () => {
  backend.online = false;
  // With the name and followers known there is no need for the error screen: the profile opens,
  // and the button pressed below is the one in its events tab.
  await openOrganizer({ organizer: known });
  backend.online = true;
  await press('Try Again');
  seeEverything();
});

it.each([
  ['the events tab', { organizer: known }],
  ['the error screen', { organizer: { id: harbour.id } }],
])('loads all that had failed from %s when the network is back', async (_, props) => {
  await setConnected(false);
  await openOrganizer(props);
  // Nothing is pressed here; the connection's return alone has to trigger the reload.
  await setConnected(true);
  await pass();
  seeEverything();
});

it('leaves a collection that was opened over the error screen in its place', async () => {
  backend.faults.set(RECORD, { statusCode: 500 });
  await openOrganizer({ organizer: { id: harbour.id } });
  // The error screen stays mounted underneath. Returning to the app calls its retry, which would
  // reset the stack and drop the collection if it didn't first ask whether it has the focus.
  openCollection(`${harbour.id}00`);
  await pass();
  leaveApp();
  await returnToApp();
  screen.getByRole('header', { name: 'All Our Events' });
});

it('leaves a collection that was opened over a profile that then fails in its place', async () => {
  // The record's request stays open until the collection is on top. Going offline before the fault
  // is cleared then makes it fail while the profile is covered.
  backend.faults.set(RECORD, 'hang');
  await openOrganizer({ organizer: { id: harbour.id } });
  openCollection(`${harbour.id}00`);
  await pass();
  backend.online = false;
  backend.faults.clear();
  await pass();
  backend.online = true;
  screen.getByRole('header', { name: 'All Our Events' });
});

function openCollection(collectionId: string) {
  const route = `organizerCollectionDetails?collectionId=${collectionId}`;
  // The host opens a route by sending an event, addressed by the identifier of the mounted root.
  act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'organizer', route }));
}

/**
 * Each `getBy` query throws when it finds nothing, so these lines are assertions. The About tab
 * comes last because pressing it leaves the events tab, whose contents are checked before.
 */
function seeEverything() {
  screen.getByTestId('verification-badge');
  screen.getByText('148');
  screen.getByText('Upcoming events');
  screen.getByText('Explore past events');
  screen.getByRole('tab', { name: 'Collections' });
  fireEvent.press(screen.getByRole('tab', { name: 'About' }));
  screen.getByText(`About ${harbour.name}`);
}

it('can be left from the error screen, and retries without knowing what had failed', async () => {
  // An `onRetry` that is not 'reloadCollections' makes the error screen reload the organizer.
  await openOrganizer({ organizer: { id: harbour.id }, initialRoute: 'organizerProfileError?onRetry=text' });
  await press('Go back');
  // Closing is merely recorded by the simulated host, so the screen is still there for the retry.
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['organizer']]);
  await press('Try Again');
  screen.getByText(harbour.name);
});

it('starts afresh for another organizer, whom no late response of the first one reaches', async () => {
  // Holds back a response for the first organizer until the second one is shown. If it still got
  // through, the newcomer would wear the other's badge.
  backend.faults.set('GET /api/v3/creator-quality-signal', 'hang');
  await openOrganizer({ organizer: { id: boilerHouse.id } });
  await press('About', 'tab');
  await changeOrganizer({ organizer: { id: newcomer.id } });
  screen.getByText('Upcoming events');
  await act(async () => backend.faults.clear());
  await pass();
  screen.getByText(newcomer.name);
  expect(screen.queryByText(boilerHouse.name)).toBeNull();
  expect(screen.queryByTestId('verification-badge')).toBeNull();
});

describe('following', () => {
  const organizerId = harbour.id;
  const follows = () => host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer');

  it('follows once, however often it is pressed, and unfollows', async () => {
    host.signIn(people.maya);
    await openOrganizer({ organizer: { id: organizerId } });
    const button = screen.getByRole('button', { name: 'Follow' });
    fireEvent.press(button);
    // No waiting between the two presses, so the second comes while the first follow is still
    // under way.
    fireEvent.press(button);
    await pass();
    expect(follows()).toEqual([[organizerId, 'org-profile', 'organizer']]);
    screen.getByText(`You're following ${harbour.name}`);
    await press('Following');
    // Each toast has its own time.
    screen.getByText('You stopped following this organizer');
    screen.getByText(`You're following ${harbour.name}`);

    const category = 'org-profile';
    // The first entry is the view of the events page, which is not the subject here.
    expect((await tracked()).slice(1)).toEqual([
      ['FollowOrganizerClick', { category, organizerId, authenticated: 'true' }],
      ['FollowOrganizerSuccessful', { category, organizerId }],
      ['UnfollowOrganizerClick', { category, organizerId, authenticated: 'true' }],
      ['UnfollowOrganizerSuccessful', { category, organizerId }],
    ]);
  });

  it("says nothing of a former user's follow", async () => {
    // The promise's executor runs at once and replaces this placeholder, so `answer` settles the
    // bridge call whenever the test chooses.
    let answer = (_value: unknown) => {};
    const pending = new Promise(resolve => {
      answer = resolve;
    });
    host.signIn(people.maya);
    await openOrganizer({ organizer: { id: organizerId } });
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () => pending);
    await press('Follow');
    // The user changes while the follow is pending. Its late success must neither show a toast nor
    // mark the organizer as followed for the new user.
    host.signIn(people.jonas);
    await pass();
    await act(async () => answer(undefined));
    await pass();
    expect(screen.queryByText(`You're following ${harbour.name}`)).toBeNull();
    expect(screen.getByRole('button', { name: 'Follow' })).toBeEnabled();
  });

  it('sends a guest to sign in with the organizer', async () => {
    await openOrganizer({ organizer: { id: organizerId } });
    await press('Follow');
    // A second press must not open the sign-in again: one navigation is expected, and no call to
    // follow.
    await press('Follow');
    expect(follows()).toEqual([]);
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([
      ['/signin', { followCreator: { id: organizerId, name: harbour.name } }],
    ]);
  });
});

it('opens one form for a message, however often the button is pressed', async () => {
  await openOrganizer({ organizer: { id: harbour.id } });
  await press('About', 'tab');
  await press('Contact the organizer');
  await press('Contact the organizer');
  // Compares the paths alone, leaving out whatever else is passed along.
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
    `/contact_organizer?id=${harbour.id}`,
  ]);
});

it('says that the past events could not be loaded, and loads them on request', async () => {
  backend.faults.set('GET /organizers/:id/events', { statusCode: 500 });
  await openOrganizer({ organizer: { id: harbour.id }, initialRoute: 'organizerCompletedEvents' });
  screen.getByText('Something went wrong');
  backend.faults.clear();
  await press('Try Again');
  expect(screen.queryAllByRole('imagebutton')).not.toEqual([]);
});

it('lists the past events on a screen of their own, also as the first one', async () => {
  // While the request hangs the list is not shown, and neither is its heading.
  backend.faults.set('GET /organizers/:id/events', 'hang');
  await openOrganizer({ organizer: { id: harbour.id }, initialRoute: 'organizerCompletedEvents' });
  expect(screen.queryByText('Past events')).toBeNull();
  await act(async () => backend.faults.clear());
  await pass();
  // As the first screen of the stack it has nothing to go back to.
  expect(screen.queryByRole('button', { name: 'Go back' })).toBeNull();
  // The list's own heading always counts as one, so a second match means that the bar shows the
  // title as well.
  const title = () => screen.queryAllByRole('header', { name: 'Past events' });
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('past-events'), { nativeEvent: { contentOffset: { y } } });
  fireEvent(screen.getByText('Past events'), 'layout', { nativeEvent: { layout: { height: 60 } } });
  scrollTo(60);
  expect(title()).toHaveLength(1);
  // The heading is 60 high, and the title appears only beyond that: not at 60, but at 61. The
  // profile's bar differs, as it changes at exactly the header's height.
  scrollTo(61);
  expect(title()).toHaveLength(2);
});
