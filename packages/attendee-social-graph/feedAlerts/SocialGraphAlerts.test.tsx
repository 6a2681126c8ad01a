/*
 * Plays the feed's alert slot against a simulated backend: stored sync states, follow requests,
 * faults and passing time go in, and the titles on the screen, stored values, navigation and
 * analytics events are checked. The signed-in user starts with two pending requests, which is why
 * the follower alert shows wherever no sync alert takes the slot. Faults have to be set before the
 * step whose requests they are meant to hold up or fail, and `pass` is needed before an effect of
 * a response or of storage can be expected.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { accountQueryClient, storage } from 'attendee-common';
import {
  leaveApp,
  pass,
  renderInRoot,
  returnToApp,
  sendFocus,
  signIn,
  signOut,
  TestRoot,
  tap,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, members, people } from 'simulator/services';
import { finishSync } from '../contactSync/finishSync';
import { runManualSync } from '../contactSync/runManualSync';
import { ContextKey, StorageContext } from '../contactSync/StorageContext';
import { agreeToSync } from '../contactSync/syncConsent';
import { syncContacts } from '../contactSync/syncContacts';
import { markRequestsSeen } from '../data/relationships/followRequests';
import { refreshSyncState } from './refreshSyncState';
import { SocialGraphAlerts } from './SocialGraphAlerts';

const STATE = ContextKey.ContactBackgroundSyncStateKey;
const [SYNCING, UPLOADED, POPULAR] = ['Syncing contacts', 'Contacts are uploaded!', "Somebody's popular"];
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => signIn(people.maya));
afterEach(async () => {
  await pass(60_000);
  await signOut();
});

/**
 * Comparing the result with a list of one title also proves that no second alert is on the screen.
 */
const shown = () => [SYNCING, UPLOADED, POPULAR].filter(title => screen.queryByText(title));
const paths = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);

async function open(whenLate?: (show: () => void) => void) {
  await renderInRoot(<SocialGraphAlerts whenLate={whenLate} />);
  await pass();
}

/**
 * Without `service`, only the local state is stored, and no sync id for a check to ask about. With
 * it, the service gets an entry under the id that is stored locally. A second call overwrites that
 * entry, which is how a test lets a running sync finish.
 */
async function storeSync(state: string, service?: 'running' | 'finished') {
  await StorageContext.put(STATE, state);
  if (!service) return;
  const polls = service === 'finished' ? 100 : -100;
  backend.socialGraph.state.synchronizations.mine = { userId: people.maya.id, total: 0, received: 0, polls };
  await StorageContext.put(ContextKey.ContactsSyncId, 'mine');
}

async function close() {
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass();
}

/**
 * The element is looked up once, so the second press goes to the same one even if the first press
 * has changed the screen.
 */
function doublePress(text: string) {
  const target = screen.getByText(text);
  fireEvent.press(target);
  fireEvent.press(target);
}

/**
 * Takes the focus from the root and gives it back, with time to settle after each step, as when
 * the user visits another screen and returns.
 */
async function comeBack() {
  for (const hasFocus of [false, true]) {
    sendFocus('test', hasFocus);
    await pass();
  }
}

// The columns are the stored state, the service's side, the expected title and the state stored
// afterwards. A hidden sync that has finished becomes "completed" without being announced, a
// running state without a sync id is removed, and an unknown state is ignored but kept.
it.each([
  ['completed', undefined, UPLOADED, 'completed'],
  ['inprogress-visible', 'running', SYNCING, 'inprogress-visible'],
  ['inprogress-visible', 'finished', UPLOADED, 'completed'],
  ['inprogress-hidden', 'finished', POPULAR, 'completed'],
  ['inprogress-visible', undefined, POPULAR, null],
  ['nonsense', undefined, POPULAR, 'nonsense'],
] as const)('with "%s" stored and the sync %s, shows "%s"', async (state, service, title, storedAfter) => {
  await storeSync(state, service);
  // As on a real network, the stored state renders before the service responds.
  backend.faults.set('GET /socialgraph/api/v1/synchronization', 'hang');
  await open();
  backend.faults.clear();
  await pass();
  expect(shown()).toEqual([title]);
  expect(await StorageContext.get(STATE)).toBe(storedAfter);
});

it.each([
  ['shows the sync during its upload', runManualSync, SYNCING],
  // Nothing in this process waits for such a sync.
  ['shows no sync whose upload has ended with the app', syncContacts, POPULAR],
])('%s', async (_, startSync, title) => {
  backend.faults.set('POST /socialgraph/api/v1/synchronization/:id/contacts', 'hang');
  agreeToSync();
  // The `catch` turns the rejection into a value. It comes at the sign-out, before anything awaits
  // the promise, and would otherwise be unhandled.
  const sync = startSync().catch(error => error);
  await pass(1000);
  await open();
  expect(shown()).toEqual([title]);
  await signOut();
  backend.faults.clear();
  expect(await sync).toMatchObject({ name: 'SyncStoppedError' });
});

it('tells of a sync that has finished while the user was out of the app', async () => {
  await storeSync('inprogress-visible', 'running');
  await open();
  leaveApp();
  // Changed while the app is in the background, so it is the return that has to bring the news.
  await storeSync('inprogress-visible', 'finished');
  await returnToApp();
  expect(shown()).toEqual([UPLOADED]);
});

it('hands the slot over at once when the running sync is closed', async () => {
  await storeSync('inprogress-visible', 'running');
  // This callback never lets a late alert in. The follower alert can therefore only appear if its
  // count is known by the time it mounts in the freed slot.
  await open(() => {});
  await comeBack();
  await close();
  await pass(60_000);
  expect(shown()).toEqual([POPULAR]);
  expect(await StorageContext.get(STATE)).toBe('inprogress-hidden');
  expect(backend.analytics.events.map(({ event }) => event)).toEqual([
    'SyncContactsBannerShown',
    'SyncContactsBannerClosed',
    'SomebodysPopularBannerShown',
  ]);
});

it('leads to the suggestions once on a double press, and after that to the requests', async () => {
  await storeSync('completed');
  await open();
  // Four presses in this test make two navigations: the second press of each pair must do nothing.
  // The first pair also settles the sync's result, which frees the slot for the requests.
  doublePress("Let's go");
  await comeBack();
  expect(shown()).toEqual([POPULAR]);
  doublePress("Let's go");
  expect(paths()).toEqual(['/profile/friends?skipToSuggestions=true', '/profile/followers']);
});

it('keeps the result of a sync that finishes during the check', async () => {
  await storeSync('inprogress-visible', 'running');
  // The function passed in finishes the sync at its first call, in the middle of the check. The
  // service still has the sync as running, yet "completed" must not be overwritten by that older
  // answer.
  expect(await refreshSyncState(jest.fn().mockImplementationOnce(finishSync))).toBe('completed');
  expect(await StorageContext.get(STATE)).toBe('completed');
});

it('stays closed until another request arrives', async () => {
  await open();
  await close();
  // A new mount has no component state left, so the alert can only stay away because the closed
  // count was stored.
  screen.unmount();
  await open();
  expect(shown()).toEqual([]);
  // Two requests were closed; this one makes three, which is more than the stored count.
  backend.relationships.request(members.eli.id, people.maya.id);
  await comeBack();
  expect(shown()).toEqual([POPULAR]);
});

it.each([
  ['seen', () => markRequestsSeen(2)],
  ['closed', close],
])('announces the next request after those that the user has %s were accepted', async (_, settle) => {
  await open();
  await settle();
  // With both requests accepted, none is pending, and the stored 2 has to fall to 0 during the
  // next visit. Otherwise the single new request, 1 against 2, would stay silent.
  for (const { id } of [members.malik, members.sofia]) backend.relationships.accept(id, people.maya.id);
  await comeBack();
  expect(shown()).toEqual([]);
  backend.relationships.request(members.eli.id, people.maya.id);
  await comeBack();
  expect(shown()).toEqual([POPULAR]);
});

it('stands at once in a slot that takes the place of another', async () => {
  await open();
  screen.unmount();
  // No new count can arrive, so the alert has to come from what the first mount left in the cache.
  backend.faults.set('GET /socialgraph', 'hang');
  await renderInRoot(<SocialGraphAlerts />);
  expect(shown()).toEqual([POPULAR]);
  backend.faults.clear();
  await pass(60_000);
  // The first mount left its "reported" mark in the account's cache and unmounting doesn't reset
  // it, so the second mount sends no event.
  expect(backend.analytics.named('SomebodysPopularBannerShown')).toHaveLength(1);
});

it('shows the result of a sync at once in such a slot, too, and reports it once', async () => {
  await storeSync('completed');
  await open();
  screen.unmount();
  // Rendered without letting time pass: the title has to be there in the very first render.
  render(<SocialGraphAlerts />, { wrapper: TestRoot });
  expect(shown()).toEqual([UPLOADED]);
  await pass(60_000);
  expect(backend.analytics.events.map(({ event }) => event)).toEqual(['ContactsUpdatedBannerShown']);
});

it.each([
  [
    'the requests were seen, without waiting for another count',
    () => {
      markRequestsSeen(2);
      // With the count's request held up, the stored number alone has to make the alert go away.
      backend.faults.set('GET /socialgraph', 'hang');
    },
  ],
  ['the request fails', () => backend.faults.set('GET /socialgraph', { status: 500 })],
])('goes away when %s', async (_, change) => {
  await open();
  expect(shown()).toEqual([POPULAR]);
  change();
  await comeBack();
  expect(shown()).toEqual([]);
});

it.each([
  ['comes', () => {}, [POPULAR]],
  ['stays away if the requests were seen meanwhile', () => markRequestsSeen(2), []],
])('waits with a count that is late, and then %s', async (_, change, titles) => {
  const whenLate = jest.fn();
  backend.faults.set('GET /socialgraph', 'hang');
  await renderInRoot(<SocialGraphAlerts whenLate={whenLate} />);
  await pass(1000);
  backend.faults.clear();
  await pass();
  expect(shown()).toEqual([]);

  change();
  await pass();
  // Plays the moment when the feed has room for a late alert. If the requests were seen meanwhile,
  // there is nothing new to announce and the call shows nothing.
  act(() => whenLate.mock.lastCall?.[0]());
  await pass();
  expect(shown()).toEqual(titles);
});

it.each([
  ['comes with the feed when it is back', () => {}, [POPULAR]],
  ['never comes if the requests were seen meanwhile', () => markRequestsSeen(2), []],
])('waits with a late count until the user searches, and then %s', async (_, change, titles) => {
  await open(() => {});
  expect(shown()).toEqual([]);
  screen.unmount();
  change();
  // The count is known by this mount and so isn't late any more: the alert may stand at once
  // although this `whenLate` never calls back.
  render(<SocialGraphAlerts whenLate={() => {}} />, { wrapper: TestRoot });
  expect(shown()).toEqual(titles);
  await pass();
  expect(shown()).toEqual(titles);
});

it('lets the next request wait, too, after the alert was closed and the user came back', async () => {
  await open();
  screen.unmount();
  const waiting: (() => void)[] = [];
  // `splice(0)` empties the queue while handing out its callbacks, so each one runs in a single
  // visit only.
  const beginVisit = () => act(() => waiting.splice(0).forEach(show => void show()));
  await open(show => waiting.push(show));
  await close();
  // Runs the callback from before the close. Closing has made it void; if it still counted, the
  // next request's alert would appear without waiting.
  beginVisit();
  await comeBack();
  backend.relationships.request(members.eli.id, people.maya.id);
  await comeBack();
  expect(shown()).toEqual([]);
  beginVisit();
  expect(shown()).toEqual([POPULAR]);
});

it('tells of a sync that has ended since the feed was first shown', async () => {
  await open();
  screen.unmount();
  await storeSync('completed');
  // The stored result must show although this callback never lets a late alert in.
  await open(() => {});
  expect(shown()).toEqual([UPLOADED]);
});

it.each([
  ['new followers', POPULAR, undefined],
  ['a running sync', SYNCING, 'inprogress-visible'],
])('shows %s again at once when the feed is back after a long time', async (_, title, state) => {
  // The clock that would remove the entries of the tests before has stopped.
  accountQueryClient.clear();
  if (state) await storeSync(state, 'running');
  await open();
  // Twice as long as React Query by default keeps an entry that nobody observes, so the alert's
  // data has to outlast that.
  await pass(600_000);
  screen.unmount();
  render(<SocialGraphAlerts whenLate={() => {}} />, { wrapper: TestRoot });
  expect(shown()).toEqual([title]);
  await pass();
  expect(shown()).toEqual([title]);
});

it('closes one alert for a double tap, and leaves the one that takes its place', async () => {
  await storeSync('inprogress-visible', 'running');
  await open();
  const tapClose = () => tap(screen.getByRole('button', { name: 'Close' }));
  tapClose();
  // The taps come at 0, 350 and 800 ms. The one at 350 must not close the alert that has just
  // moved up, while the one at 800 must.
  for (const [interval, left] of [
    [350, [POPULAR]],
    [450, []],
  ] as const) {
    await pass(interval);
    tapClose();
    await pass(0);
    expect(shown()).toEqual(left);
  }
});

it("shows the next user nothing of the former's, and doesn't apply the former's hidden count", async () => {
  await open();
  await close();
  screen.unmount();
  await storeSync('completed');
  await open();
  // The alerts stay mounted while the user changes, so both the sync's result on the screen and
  // the stored hidden count have to go without a new mount.
  await signIn(people.jonas);
  await pass();
  expect(shown()).toEqual([]);
  expect(await storage.get('followerRequestHiddenCount')).toBeNull();
});
