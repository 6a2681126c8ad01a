/*
 * Runs the whole saved events root against a simulated host and backend. A test usually fills an
 * account, signs in and mounts the root, then changes the host's bookmarks or the backend's
 * responses and lets time pass before it looks at the screen. Host and backend are shared between
 * tests, so signing out and clearing the calls comes before each one.
 */
import '@shopify/flash-list/jestSetup';
import './pipe';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { locales, setLocale } from 'attendee-common';
import {
  leaveApp,
  METRICS,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
  tap,
} from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { host } from 'simulator/host';
import { backend, listedEvents, people } from 'simulator/services';
import { SavedEventsStandaloneScreen } from './SavedEventsStandaloneScreen';

/**
 * The cast only satisfies the compiler; the simulator has to list at least two events.
 */
const [jazz, strings] = listedEvents as [(typeof listedEvents)[0], (typeof listedEvents)[0]];

/** Mounts the root in the tab's container, and waits for its first responses. */
async function openSavedTab() {
  // `sendFocus` addresses the root by this identifier, so the two have to agree.
  render(<SavedEventsStandaloneScreen identifier="saved-tab" />, { wrapper: Phone });
  await pass();
}

/** Jest measures nothing, so the root's own safe area takes its metrics from this one. */
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>{children}</SafeAreaProvider>
);

/** The first call for each trace and view of this feature, as "method label". */
const traces = () => {
  // Keeps the order of the calls, which the tests compare as well.
  const calls = host.calls
    .filter(({ module }) => module === 'DevTrackerBridge')
    .map(({ method, args: [traced] }) => {
      // The bridge takes either a bare name or a record, whose label wins over its name.
      const { label, name } = (typeof traced === 'string' ? { name: traced } : traced) as Record<
        string,
        string
      >;
      return `${method} ${label ?? name}`;
    });
  // The set drops repeated calls. The pattern looks at the end of the entry, so 'startTrace
  // ReactNativeSavedGuest' stays and traces of other features go.
  return [...new Set(calls)].filter(call => /Saved(Guest|Screen)?$|saved_events$/.test(call));
};

/**
 * Gives the events 11 seconds to reach the backend before it is asked for them.
 */
async function tracked(name: string) {
  await pass(11_000);
  return backend.analytics.named(name);
}

/**
 * The account is filled before the sign-in, so the events are saved from the start. It is replaced
 * as a whole, which also clears what an earlier test left in it.
 */
async function signInWith(person: (typeof people)[keyof typeof people], ...events: { id: string }[]) {
  host.state.accounts[person.id] = { bookmarks: events.map(({ id }) => id), followedOrganizers: [] };
  await signIn(person);
}

// The calls are emptied last, or those of the sign-out would show up in the test.
beforeEach(async () => {
  await signOut();
  jest.spyOn(console, 'log').mockImplementation();
  host.calls = [];
});

it('shows neither screen until the host has told whether the user is signed in', async () => {
  // A promise that never settles stands for a host that hasn't answered yet.
  host.override('AuthenticationBridge', 'isAuthenticated', () => new Promise(() => {}));
  await openSavedTab();
  expect(screen.queryByRole('header')).toBeNull();
});

it('invites a guest, and reports no load', async () => {
  await openSavedTab();
  fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  // An array has to match in length too, so this also proves that there was just one navigation.
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([['/signin']]);
  expect(traces()).toEqual([
    'stopStartupTrace saved_events',
    'startTrace ReactNativeSavedGuest',
    'stopTrace ReactNativeSavedGuest',
  ]);
  expect(await tracked('LoginAttempt')).toMatchObject([
    { category: 'Saved', label: 'Sign in', pageArea: 'savedEvents', Screen: 'Saved' },
  ]);
  // A guest has no list to load, so not even an attempt may be reported.
  expect(await tracked('LoadSavedEventsAttempt')).toEqual([]);
});

it('reports the screen, the load and a press, and credits this screen with the order', async () => {
  await signInWith(people.jonas, strings, jazz);
  await openSavedTab();
  // The startup trace ends before the screen's own, which also covers the load.
  expect(traces()).toEqual([
    'startView ReactNative.SavedScreen',
    'startTrace ReactNativeSaved',
    'stopStartupTrace saved_events',
    'stopTrace ReactNativeSaved',
  ]);

  fireEvent.press(screen.getByText(jazz.title));
  // The affiliate code in the link is the one that the click reports below.
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toMatchObject([
    [`/event?id=${jazz.id}&aff=qvesesliked`],
  ]);
  expect(await tracked('ScreenView')).toMatchObject([{ screen: 'Saved', savedEventCount: '2' }]);
  expect(await tracked('LoadSavedEventsSuccess')).toMatchObject([{ savedEventCount: '2' }]);
  expect(await tracked('SeeIfFriendsAreGoingShown')).toMatchObject([{ eventId: jazz.id }]);
  expect(await tracked('ViewEvent')).toMatchObject([
    { category: 'Saved', eventId: jazz.id, label: 'View Event', numberFriendsGoing: '0' },
  ]);
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toMatchObject([
    ['All', 'All', 'Click', 'Event Card', { Screen: 'SavedEvents', AffiliateCode: 'qvesesliked' }],
  ]);
});

// Three heights in turn: 0 gives no padding of 47, 47 gives it, and 67 leaves it at 47. A status
// bar that grows later thus doesn't push the content down.
it('keeps clear of the status bar, at its first height', async () => {
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  const paddings = [0, 47, 67].map(top => {
    fireEvent(screen.root, 'insetsChange', {
      nativeEvent: { ...METRICS, insets: { ...METRICS.insets, top } },
    });
    return (
      screen.UNSAFE_root.findAll(({ props }) => StyleSheet.flatten(props.style)?.paddingTop === 47).length > 0
    );
  });
  expect(paddings).toEqual([false, true, true]);
});

it('shows that the first saved event is loading, and invites to save one if there is none', async () => {
  await signInWith(people.jonas);
  await openSavedTab();
  expect(screen.getByRole('button', { name: 'Find some fun!' })).toBeTruthy();

  // The request stays open until the faults are cleared, which holds the screen in its loading
  // state.
  backend.faults.set('GET /destination/saved', 'hang');
  // `setBookmarks` also tells the app of the change, so it has to run inside `act`.
  act(() => host.setBookmarks([jazz.id]));
  await pass();
  expect(screen.queryByRole('button', { name: 'Find some fun!' })).toBeNull();
  // The number of placeholders is fixed: two appear although one event is saved.
  expect(screen.getAllByTestId('event-card-skeleton')).toHaveLength(2);

  backend.faults.clear();
  await pass();
  expect(screen.getByText(jazz.title)).toBeTruthy();
});

it("doesn't say that there is nothing while the followed guides are still on their way", async () => {
  backend.faults.set('GET /guides/mobile-bff/api/following/ids', 'hang');
  await signInWith(people.maya);
  await openSavedTab();
  // Even after five seconds an unanswered request must not count as an empty list.
  await pass(5000);
  expect(screen.queryByRole('button', { name: 'Find some fun!' })).toBeNull();
  backend.faults.clear();
  await pass();
  expect(screen.getByText('Jubrels')).toBeTruthy();
});

/**
 * Jest does no layout, so the height is reported by hand. The event climbs from the title to the
 * nearest ancestor that listens for it.
 */
const layOutHeader = (height: number) =>
  fireEvent(screen.getByText('Events'), 'layout', { nativeEvent: { layout: { height } } });

it('removes no event that the guides have just moved under the finger', async () => {
  const guideIds = 'GET /guides/mobile-bff/api/following/ids';
  backend.faults.set(guideIds, 'hang');
  await signInWith(people.maya, jazz);
  await openSavedTab();
  await pass(5000);
  expect(screen.queryByText('Jubrels')).toBeNull();
  // The height of the header while the guides are still missing.
  layOutHeader(50);

  backend.faults.clear();
  await pass(10);
  expect(screen.getByText('Jubrels')).toBeTruthy();
  // The guides have made the header 350 taller, which moves the event away from where the finger
  // was aiming.
  layOutHeader(400);
  // The first tap comes 10 ms after the guides and must leave the bookmark. After another 700 ms
  // the same tap counts and empties the list.
  for (const bookmarks of [[jazz.id], []]) {
    tap(screen.getByRole('button', { name: 'Remove from favorites' }), { y: 300 });
    await pass(700);
    expect(host.state.bookmarks).toEqual(bookmarks);
  }
});

it('says that the events could not be loaded, and loads them on request', async () => {
  await signInWith(people.maya, jazz);
  backend.faults.set('GET /destination/saved', { status: 500 });
  await openSavedTab();
  expect(screen.getByText('Something went wrong')).toBeTruthy();
  // The screen itself tells of the failure, so the toast would say it twice.
  expect(screen.queryByText(/^Error loading saved events/)).toBeNull();
  // The followed guides are there all the same.
  expect(screen.getByText('Jubrels')).toBeTruthy();

  backend.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  // Checked before any time passes: the placeholders have to replace the error at the press.
  expect(screen.getAllByTestId('event-card-skeleton')).toHaveLength(2);
  await pass();
  expect(screen.getByText(jazz.title)).toBeTruthy();
});

it("doesn't say that nothing is saved while the host can't tell, and asks it again on request", async () => {
  // A rejection means that the list is unknown, which must not be shown as an empty one.
  host.override('EventBookmarksBridge', 'getBookmarks', () => Promise.reject(new Error('No list')));
  // The host tells of an empty list at the sign-in, before it has loaded the user's.
  await signInWith(people.jonas);
  await openSavedTab();
  expect(screen.queryByRole('button', { name: 'Find some fun!' })).toBeNull();

  // Written straight to the state, so the app isn't told. The event can appear only if the press
  // makes it ask the host again.
  host.state.bookmarks = [jazz.id];
  host.restore('EventBookmarksBridge', 'getBookmarks');
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await pass();
  expect(screen.getByText(jazz.title)).toBeTruthy();
});

it('shows after a pull what was saved on the web', async () => {
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  // Again without telling the app, as the host doesn't hear of changes on the web by itself.
  host.state.bookmarks = [jazz.id, strings.id];
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await pass();
  expect(screen.getByText(strings.title)).toBeTruthy();
});

it('says that an event which was saved offline could not be loaded, until it is removed', async () => {
  await signInWith(people.jonas);
  await openSavedTab();
  backend.faults.set('GET /destination/saved', 'network');
  // The bookmark arrives although its event can't be loaded, so the list is neither empty nor
  // complete.
  act(() => host.setBookmarks([jazz.id]));
  await pass();
  expect(screen.queryByRole('button', { name: 'Find some fun!' })).toBeNull();
  expect(screen.getByRole('button', { name: 'Try Again' })).toBeTruthy();
  expect(screen.queryByText(/^Error loading saved events/)).toBeNull();
  // With the bookmark goes the failure, and the list counts as empty again.
  act(() => host.setBookmarks([]));
  await pass();
  expect(screen.getByRole('button', { name: 'Find some fun!' })).toBeTruthy();
});

// `visit` counts the toasts 100 ms after the tab gets focus. It then stays for five seconds, so
// that a toast is gone before the next visit counts.
it('tells of a failure behind another tab when this one opens, once, and keeps the other events', async () => {
  const toasts = () => screen.queryAllByText('Error loading saved events. Please try again later.').length;
  async function visit() {
    sendFocus('saved-tab', true);
    await pass(100);
    const shown = toasts();
    await pass(5000);
    sendFocus('saved-tab', false);
    return shown;
  }
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  expect(await visit()).toBe(0);

  await setConnected(false);
  // The load fails while the tab has no focus, so the toast has to wait for the next visit.
  act(() => host.setBookmarks([jazz.id, strings.id]));
  await pass(5000);
  // The array runs the visits in order: the first shows the toast, the second must not repeat it.
  expect([await visit(), await visit()]).toEqual([1, 0]);
  expect(screen.getByText(jazz.title)).toBeTruthy();

  // Without the event that is missing, there is nothing to tell.
  for (const saved of [[jazz], [jazz, strings], [jazz]]) {
    // Still offline, the missing event is dropped, saved again and dropped once more. The failure
    // in the middle no longer matters by the time of the visit.
    act(() => host.setBookmarks(saved.map(({ id }) => id)));
    await pass(5000);
  }
  expect(await visit()).toBe(0);
});

it('says that the user is offline, and loads the events once they are not', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Offline before the sign-in, so there is no earlier load to fall back on.
  await setConnected(false);
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  // The guides are requested three times.
  await pass(1000);
  expect(screen.getByText('You’re offline')).toBeTruthy();
  await setConnected(true);
  // Nothing is pressed: the connection alone has to start the load.
  expect(screen.getByText(jazz.title)).toBeTruthy();
});

it('repeats a failed load on the next visit, also after one that succeeded', async () => {
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  sendFocus('saved-tab', true);
  // The opening load has succeeded; from here on the one for the second event fails.
  backend.faults.set('GET /destination/saved', { status: 500 });
  act(() => host.setBookmarks([jazz.id, strings.id]));
  await pass();
  expect(screen.queryByText(strings.title)).toBeNull();

  backend.faults.clear();
  // Leaves and returns twice without a pause, so the repeated load has to survive another change
  // of focus.
  for (const hasFocus of [false, true, false, true]) sendFocus('saved-tab', hasFocus);
  await pass();
  expect(screen.getByText(strings.title)).toBeTruthy();
  const loads = backend.requestsTo('GET /destination/saved').length;
  // Once the load has succeeded, a further visit must send no request.
  for (const hasFocus of [false, true]) sendFocus('saved-tab', hasFocus);
  await pass();
  expect(backend.requestsTo('GET /destination/saved')).toHaveLength(loads);
});

it('stays usable when the only saved event has been deleted', async () => {
  // The backend knows no event with this id, so the load succeeds without it and the screen treats
  // the list as empty.
  await signInWith(people.jonas, { id: 'deleted' });
  await openSavedTab();
  expect(screen.getByRole('button', { name: 'Find some fun!' })).toBeTruthy();
});

it('shows the new price of an event that was loaded again', async () => {
  // Overrides the host's client for every GET, so both events come back whichever was asked for.
  // Values are in cents: 2500 shows as $25.
  const respond = (value: number) =>
    host.override('HTTPClientBridge', 'get', async () => ({
      events: [jazz, strings].map(({ id }) => ({
        quorvia_event_id: id,
        ticket_availability: { minimum_ticket_price: { currency: 'USD', value } },
      })),
    }));
  respond(2500);
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  expect(screen.getByText('From $25')).toBeTruthy();

  respond(3000);
  host.setBookmarks([jazz.id, strings.id]);
  await pass();
  // Two matches mean that the first event has dropped its old $25 as well, not just that the new
  // one shows $30.
  expect(screen.getAllByText('From $30')).toHaveLength(2);
});

it('shows loaded events in the language that arrives, and on the clock of the place where the user has landed', async () => {
  const event = {
    quorvia_event_id: jazz.id,
    is_online_event: true,
    start_date: '2031-06-14',
    start_time: '12:00',
    timezone: 'UTC',
    ticket_availability: { is_free: true },
  };
  host.override('HTTPClientBridge', 'get', async () => ({ events: [event] }));
  // The zone of the device is mocked, as the event's own is UTC: noon there shows as 12 pm at
  // first.
  const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('UTC');
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  expect(screen.getByText('Free')).toBeTruthy();
  expect(screen.getByText(/12 pm/)).toBeTruthy();

  await act(() => setLocale('de'));
  expect(screen.getByText('Kostenlos')).toBeTruthy();
  // The language is shared with the other tests, and the time below is expected in English.
  await act(() => setLocale('en_US'));

  leaveApp();
  // The zone changes while the app is away. Tokyo is nine hours ahead of UTC, so noon becomes 9
  // pm.
  clock.mockReturnValue('Asia/Tokyo');
  await returnToApp();
  expect(screen.getByText(/9 pm/)).toBeTruthy();
  clock.mockRestore();
});

// The price tells which load is on screen, as each response carries a new one.
it('refreshes events of an hour ago on the return to them, and keeps them when that fails', async () => {
  const HOUR = 60 * 60 * 1000;
  const respond = (value: number) =>
    host.override('HTTPClientBridge', 'get', async () => ({
      events: [
        {
          quorvia_event_id: jazz.id,
          ticket_availability: { minimum_ticket_price: { currency: 'USD', value } },
        },
      ],
    }));
  async function beAway(milliseconds: number) {
    leaveApp();
    await returnToApp(milliseconds);
  }
  // No midnight comes between.
  jest.setSystemTime(new Date(2026, 5, 14, 9));
  respond(2500);
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  sendFocus('saved-tab', true);

  respond(3000);
  await beAway(HOUR / 2);
  // Half an hour is too short for a refresh, although $30 would already be the answer.
  expect(screen.getByText('From $25')).toBeTruthy();
  // The second half completes the hour since the load, so the new price appears.
  await beAway(HOUR / 2);
  expect(screen.getByText('From $30')).toBeTruthy();

  respond(3500);
  // Without focus, an hour away changes nothing on screen; $35 comes with the next visit.
  sendFocus('saved-tab', false);
  await beAway(HOUR);
  expect(screen.getByText('From $30')).toBeTruthy();
  sendFocus('saved-tab', true);
  await pass();
  expect(screen.getByText('From $35')).toBeTruthy();

  // The refresh fails now, and the last price has to stay instead of an error.
  host.override('HTTPClientBridge', 'get', () => Promise.reject(new Error('offline')));
  await beAway(HOUR);
  expect(screen.getByText('From $35')).toBeTruthy();
});

it('loads anew for a user who takes the place of another', async () => {
  await signInWith(people.jonas, jazz);
  await openSavedTab();
  // Holds back the second user's events, so that anything still on screen would be the first
  // user's.
  backend.faults.set('GET /destination/saved', 'hang');
  // The user changes without a sign-out in between: the host just reports a signed-in state again.
  host.state.user = people.viktor;
  act(() => host.send('authenticationEvent', true));
  await pass();
  expect(screen.queryByText(jazz.title)).toBeNull();
  expect(screen.getAllByTestId('event-card-skeleton')).toHaveLength(2);
});
