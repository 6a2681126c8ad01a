/*
 * Drives the guide screen from opening to sign-out against a simulated backend and host. The list
 * and immersive views are replaced by stubs, so tests read the props that the screen passes down
 * and call its callbacks as a user's press would. Faults set on the backend delay, break or lose
 * responses, and clearing them lets the requests through. Since the store, the followed list and
 * the held presses outlive a screen, the setup before each test changes the user to empty them.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Authentication, EventBookmarks, useCommonDataStore, useFollowingGuidesList } from 'attendee-common';
import {
  installBackButton,
  leaveApp,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, guideCatalogue, people } from 'simulator/services';
import { resetCircuitBreaker } from '../data/bff/createGuidesRetryConfig';
import { MobileBffRestClient } from '../data/bff/MobileBffRestClient';
import type { Guide } from '../data/model/Guide';
import { FOLLOWING_GUIDES_INITIALIZED, guideKey } from '../data/storeKeys';
import { API, captureLog } from '../data/testing';
import { openGuides } from '../testing';
import type { GuideImmersiveViewProps } from './immersive/GuideImmersiveView';
import type { GuideListViewProps } from './list/GuideListView';
import { aGuide, spyOnAnalytics } from './testing/views';

// The views only render and call back, and have tests of their own.
jest.mock('./list/GuideListView', () => ({ GuideListView: 'GuideListView' }));
// The mock is a plain string, which React Native's test renderer shows as an element of that type
// with all its props; propsOf searches by that name.
jest.mock('./immersive/GuideImmersiveView', () => ({ GuideImmersiveView: 'GuideImmersiveView' }));

const { nights, weekend } = guideCatalogue;
const [firstEventId] = nights.eventIds;
/**
 * find throws unless exactly one element matches, so this also fails when the view is absent or is
 * mounted twice.
 */
const propsOf = (name: string) => screen.root.find(({ type }) => type === name).props;
const list = () => propsOf('GuideListView') as GuideListViewProps;
const immersive = () => propsOf('GuideImmersiveView') as GuideImmersiveViewProps;
const hasFailed = () => screen.queryByTestId('try-again-button') !== null;
const traceCalls = () => host.calls.map(({ method }) => method).filter(method => method.endsWith('Trace'));
const hostLinks = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);
let analytics: ReturnType<typeof spyOnAnalytics>;
const sentEvents = () => analytics.events.mock.calls.map(([{ action, params }]) => [action, params]);

const open = (props: Parameters<typeof openGuides>[0] = {}) =>
  openGuides({ guideId: nights.guideId, ...props });

/**
 * The action runs inside act, and the promises it started then get time to settle before anything
 * is checked.
 */
async function press(action: () => void) {
  act(action);
  await pass();
}

const save = () => press(() => list().onSaveGuide(aGuide()));
const like = (index = 0) => press(() => list().onLikeEvent(list().guide?.events[index] as never));

/**
 * The store is reached through its hook. The hook's component is unmounted before the writes, so
 * it doesn't render again because of them.
 */
function cache(entries: Record<string, unknown>) {
  const { result, unmount } = renderHook(useCommonDataStore);
  unmount();
  for (const [key, value] of Object.entries(entries)) result.current.set(key, value);
}

beforeEach(async () => {
  captureLog();
  resetCircuitBreaker();
  analytics = spyOnAnalytics();
  // A change of user empties everything that the roots share.
  await signIn(people.jonas);
  await signOut();
});
afterEach(() => jest.restoreAllMocks());

// While the fetch hangs, only the stored copy can be on screen. The trace calls are read at the
// end, to show that the two renderings of the guide led to a single start and stop.
it('shows a cached guide at once, then the fetched one, and traces the load once', async () => {
  cache({
    [guideKey(nights.guideId)]: aGuide({ guideId: nights.guideId, name: 'Old name' }),
    [FOLLOWING_GUIDES_INITIALIZED]: true,
  });
  backend.faults.set(API, 'hang');
  await open();
  expect(list()).toMatchObject({ pending: false, guide: { name: 'Old name' } });

  backend.faults.clear();
  await pass();
  expect(list().guide?.name).toBe(nights.name);
  expect(renderHook(useCommonDataStore).result.current.get(guideKey(nights.guideId))).toMatchObject({
    name: nights.name,
  });
  expect(traceCalls()).toEqual(['startTrace', 'stopTrace', 'stopStartupTrace']);
});

// The wait of a second lets the retries of the 503 run out, so the check comes after the refresh
// has finally failed. Coming back to the app then starts a new one.
it('keeps a guide that is being read when its refresh fails, and refreshes it on return', async () => {
  cache({ [guideKey(nights.guideId)]: aGuide({ guideId: nights.guideId, name: 'Old name' }) });
  backend.faults.set(API, { status: 503 });
  await open();
  await pass(1000);
  expect(hasFailed()).toBe(false);
  expect(list()).toMatchObject({ pending: false, guide: { name: 'Old name' } });

  backend.faults.clear();
  leaveApp();
  await returnToApp();
  expect(list().guide?.name).toBe(nights.name);
});

// Unlike the 503 above, a 404 says that the guide no longer exists, so the stored copy is removed
// as well. The traces must end on this path too.
it('shows the error screen for a guide that is gone, and no longer its stored copy', async () => {
  cache({ [guideKey(nights.guideId)]: aGuide({ guideId: nights.guideId }) });
  backend.faults.set(API, { status: 404 });
  await open();
  expect(hasFailed()).toBe(true);
  expect(renderHook(useCommonDataStore).result.current.get(guideKey(nights.guideId))).toBeUndefined();
  expect(traceCalls()).toEqual(['startTrace', 'stopTrace', 'stopStartupTrace']);
});

// The guide's refresh hangs until the author is open on top. With the backend's guides emptied, it
// then fails underneath, and going back must reveal the error instead of the old copy.
it('shows the error screen below the author who is being read', async () => {
  const pressBack = installBackButton();
  cache({ [guideKey(nights.guideId)]: aGuide({ guideId: nights.guideId, owner: nights.owner }) });
  backend.faults.set(`${API}/guide`, 'hang');
  await open();
  await press(() => list().onOpenProfile());
  backend.guides.state.guides = [];
  backend.faults.clear();
  await pass(1000);
  pressBack();
  await pass();
  expect(hasFailed()).toBe(true);
});

// The phone's button reaches the host as onBack, while the button drawn on the error screen calls
// close, as a later test shows.
it("closes the root with the phone's back button when the guide could not be loaded", async () => {
  const pressBack = installBackButton();
  backend.faults.set(API, { status: 500 });
  await open();
  sendFocus('guides', true);
  await pass(1000);
  expect(hasFailed()).toBe(true);
  pressBack();
  expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([['guides']]);
});

it.each([
  ['a guide', {}],
  ['an author', { guideId: undefined, initialRoute: `guide/profile/${nights.owner.profileId}` }],
])('loads %s again when the network is back', async (_, props) => {
  await setConnected(false);
  await open(props);
  await pass(1000);
  expect(hasFailed()).toBe(true);
  await setConnected(true);
  await pass(1000);
  expect(hasFailed()).toBe(false);
});

// Only the first guide's path is faulty, so its error screen stays below the second guide.
// Returning to the app must not bring the first one to the top.
it('leaves a guide that was opened over the error screen in its place', async () => {
  backend.faults.set(`${API}/guide/${nights.guideId}`, { status: 500 });
  await open();
  await pass(1000);
  await press(() =>
    host.send('navigationEvent', {
      type: 'setRoute',
      identifier: 'guides',
      route: `guide/${weekend.guideId}`,
    }),
  );
  leaveApp();
  await returnToApp();
  // Collects every mounted list, as propsOf would throw for more than one; the last is taken as
  // the one on top.
  const lists = screen.root.findAll(({ type }) => (type as unknown) === 'GuideListView');
  expect(lists.at(-1)?.props.guide?.name).toBe(weekend.name);
});

// Only the request for followed ids fails. The list stays pending until its retries are used up,
// and that failure must not become an error of the guide.
it('waits for the followed ids, but shows the guide when they fail', async () => {
  await signIn(people.maya);
  backend.faults.set(`${API}/following`, { status: 503 });
  await open();
  expect(list().pending).toBe(true);
  await pass(1000);
  expect(list()).toMatchObject({ pending: false, guide: { name: nights.name } });
});

// Maya follows this guide. The heart is off while her ids are missing and has to turn on when they
// arrive late, without the screen being opened again.
it('shows the guide after a few seconds without the followed ids, and takes them when they arrive', async () => {
  await signIn(people.maya);
  backend.faults.set(`${API}/following`, 'hang');
  await open({ guideId: weekend.guideId });
  await pass(3000);
  expect(list()).toMatchObject({ pending: false, guide: { userIsFollowing: false } });
  backend.faults.clear();
  await pass();
  expect(list().guide?.userIsFollowing).toBe(true);
});

// The second guide has no stored copy and its fetch hangs, so the screen must be pending with no
// guide at all rather than keep the first.
it('never shows the previous guide when the host links to another', async () => {
  await open();
  backend.faults.set(API, 'hang');
  await press(() =>
    host.send('navigationEvent', {
      type: 'setRoute',
      identifier: 'guides',
      route: `guide/${weekend.guideId}`,
    }),
  );
  expect(list()).toMatchObject({ pending: true, guide: undefined });
  backend.faults.clear();
  await pass();
  expect(list().guide?.name).toBe(weekend.name);
});

// The key for this id is the same as the title lines key of the real guide, so the store returns
// an array of strings where a guide is expected.
it("doesn't take another record of the store for a cached guide", async () => {
  const guideId = `${nights.guideId}-title-text-lines`;
  cache({ [guideKey(guideId)]: ['Late', 'jazz'] });
  await open({ guideId });
  expect(hasFailed()).toBe(true);
});

// fetchGuide fails for a response without an events list. Otherwise the damaged guide would be
// stored with no events in place of the good copy.
it('keeps the stored guide when the fetched one lacks its events', async () => {
  cache({ [guideKey(nights.guideId)]: aGuide({ guideId: nights.guideId }) });
  const { events: _, ...damaged } = aGuide({ guideId: nights.guideId });
  jest.spyOn(MobileBffRestClient.prototype, 'request').mockResolvedValue(damaged);
  await open();
  const store = renderHook(useCommonDataStore).result.current;
  expect(store.get<Guide>(guideKey(nights.guideId))?.events).not.toEqual([]);
});

// The friends come with a signed-in user's response, so they must not stay on screen for the guest
// who follows.
it("stops showing a user's friends when they sign out", async () => {
  const friends = () => list().guide?.events.flatMap(({ friendsGoing }) => friendsGoing ?? []);
  await signIn(people.maya);
  await open();
  expect(friends()).not.toEqual([]);
  await signOut();
  expect(friends()).toEqual([]);
});

it('falls back to the list for an unknown initial view', async () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  await open({ initialView: 'Grid' });
  expect(list().guide?.name).toBe(nights.name);
  expect(error).toHaveBeenCalledWith('Invalid intialView was provided, falling back to default');
});

// The initialized flag lets the guide show without waiting for the ids, so the press can come
// while their request hangs. That response doesn't yet know of the follow and must not turn the
// heart off, even though the follow itself is still under way.
it('keeps a follow when older followed ids arrive after it', async () => {
  await signIn(people.maya);
  cache({ [FOLLOWING_GUIDES_INITIALIZED]: true });
  backend.faults.set(`${API}/following`, 'hang');
  backend.faults.set(`${API}/follow`, 'hang');
  await open();
  await save();
  backend.faults.clear(`${API}/following`);
  await pass();
  expect(list().guide?.userIsFollowing).toBe(true);
  expect(sentEvents()).toEqual([
    [
      'SavedGuide',
      {
        jubrelId: nights.guideId,
        jubrelName: nights.name,
        jubrelAuthor: nights.owner.displayName,
        jubrelauthorId: nights.owner.profileId,
        pageArea: 'List',
      },
    ],
  ]);
});

it('knows the followed guides of a guest who signs in', async () => {
  await open({ guideId: weekend.guideId });
  expect(list().guide?.userIsFollowing).toBe(false);
  await signIn(people.maya);
  await pass();
  expect(list().guide?.userIsFollowing).toBe(true);
});

// The followed ids are missing again after the sign-in, but a guide already on screen must not go
// back to its loading state.
it('keeps showing the guide while the followed ids of a guest who signs in are loading', async () => {
  await open();
  expect(list().pending).toBe(false);
  backend.faults.set(`${API}/following`, 'hang');
  await signIn(people.maya);
  expect(list().pending).toBe(false);
});

// One more press makes save, undo and ends unfollowed; two more make save, undo, save and end
// followed. A retry of the first save must not overrule the last press.
it.each([
  ['an undo', 1, []],
  ['a save that was undone and pressed again', 2, [nights.guideId]],
])('lets %s win over the retry of the first save', async (_, morePresses, followed) => {
  await signIn(people.jonas);
  await open();
  backend.faults.set(`${API}/follow`, { status: 503 });
  // These presses don't wait in between, so the later ones arrive while the first save is still
  // unfinished.
  act(() => list().onSaveGuide(aGuide()));
  for (let press = 0; press < morePresses; press++) act(() => list().onSaveGuide(aGuide()));
  await act(() => jest.advanceTimersByTimeAsync(50));
  backend.faults.clear();
  await pass(1000);
  expect(backend.guides.followedBy(people.jonas.id)).toEqual(followed);
  expect(renderHook(useFollowingGuidesList).result.current.guideIds).toEqual(followed);
});

// The save and its undo end where the service already is, so no error is shown. The single save
// afterwards leaves a real difference, and is both taken back and reported.
it('turns the heart back to what the service has when a save and its undo fail', async () => {
  await signIn(people.jonas);
  await open();
  backend.faults.set(API, { status: 503 });
  await save();
  await save();
  await pass(1000);
  expect(list().guide?.userIsFollowing).toBe(false);
  expect(screen.queryByText('Error removing from saved')).toBeNull();

  await save();
  await pass(1000);
  expect(list().guide?.userIsFollowing).toBe(false);
  expect(screen.getByText('Error saving jubrel')).toBeTruthy();
});

// The state is set by hand to what the service would hold after the change, while the request
// itself fails. The followed list can still be read, and it confirms the change, so nothing is
// rolled back.
it.each([
  ['a save', people.jonas, nights, 'follow', [nights.guideId]],
  ['a removal', people.maya, weekend, 'unfollow', []],
])(
  'believes %s that the service has made, though its response was lost',
  async (_, user, guide, path, followed) => {
    await signIn(user);
    await open({ guideId: guide.guideId });
    backend.faults.set(`${API}/${path}`, 'network');
    backend.guides.state.following[user.id] = followed;
    await save();
    await pass(1000);
    expect(renderHook(useFollowingGuidesList).result.current.guideIds).toEqual(followed);
    expect(screen.queryByText(/^Error/)).toBeNull();
  },
);

// Here the followed list can't be read either, so nobody knows whether the unfollow went through.
// The second press must therefore send a follow, not assume that the guide is still followed.
it('follows again after an unfollow that may have gone through', async () => {
  await signIn(people.maya);
  await open({ guideId: weekend.guideId });
  backend.faults.set(`${API}/unfollow`, 'network');
  backend.faults.set(`${API}/following`, 'network');
  backend.guides.state.following[people.maya.id] = [];
  act(() => list().onSaveGuide(aGuide()));
  act(() => list().onSaveGuide(aGuide()));
  await pass(1000);
  expect(list().guide?.userIsFollowing).toBe(true);
  expect(backend.guides.followedBy(people.maya.id)).toEqual([weekend.guideId]);
});

// The user signs out while the unfollow is being retried. Its final failure would put the guide
// back, by then into the list of a guest.
it("doesn't undo a former user's failed unfollow in the next user's list", async () => {
  await signIn(people.maya);
  await open({ guideId: weekend.guideId });
  backend.faults.set(`${API}/unfollow`, { status: 503 });
  await save();
  await signOut();
  await pass(1000);
  expect(renderHook(useFollowingGuidesList).result.current.guideIds).toEqual([]);
});

// The answer takes 500 ms and the press comes before it. The press has to wait, since treating the
// user as a guest would open the sign-in page.
it('decides a press once the host has said who is signed in', async () => {
  await signIn(people.maya);
  cache({ [FOLLOWING_GUIDES_INITIALIZED]: true });
  jest
    .spyOn(Authentication, 'isAuthenticated')
    .mockImplementation(() => new Promise(resolve => setTimeout(() => resolve(true), 500)));
  await open();
  await save();
  await pass(1000);
  expect(hostLinks()).toEqual([]);
  expect(backend.guides.followedBy(people.maya.id)).toContain(nights.guideId);
});

// A guest's like is held and opens the sign-in page. Only the latest is kept, so the like at index
// 1 gives way to the one at index 0. The repeated authentication event finds nothing held and adds
// no second bookmark.
it("applies a guest's last like after sign-in, once", async () => {
  await open();
  await like(1);
  await pass(1000);
  await like(0);
  expect(hostLinks()).toEqual(['/signin', '/signin']);
  expect(sentEvents()).toEqual([]);

  await signIn(people.jonas);
  await pass();
  expect(list().guide?.events.filter(({ isLiked }) => isLiked)).toMatchObject([{ eventId: firstEventId }]);
  await press(() => host.send('authenticationEvent', true));
  expect(host.callsOf('EventBookmarksBridge', 'addBookmark')).toEqual([[firstEventId, '']]);
});

// The failed follow stays held, so another update for the same user applies it. Signing out clears
// it, and the next user must not get a follow that they never pressed.
it.each([
  [
    'the same user',
    people.jonas,
    () => press(() => host.send('authenticationEvent', true)),
    [nights.guideId],
  ],
  ['another user', people.noor, () => signOut().then(() => signIn(people.noor)), []],
])("after a guest's held follow has failed, the next update is for %s", async (_, user, update, followed) => {
  await open();
  await save();
  backend.faults.set(`${API}/follow`, { status: 503 });
  await signIn(people.jonas);
  await pass(1000);
  backend.faults.clear();
  await update();
  await pass();
  expect(backend.guides.followedBy(user.id)).toEqual(followed);
});

// Two quick likes share one confirmation, but taking one back replaces it with its own message.
it('confirms one like at a time, but each that is taken back, and reports a failed one', async () => {
  await signIn(people.jonas);
  await open();
  await like(0);
  await like(1);
  expect(screen.getAllByText('Added to saved events')).toHaveLength(1);
  await like(0);
  await pass(1000);
  expect(screen.getByText('Removed from saved events')).toBeTruthy();
  expect(screen.queryByText('Added to saved events')).toBeNull();
  await pass(3500);
  await like(0);
  expect(screen.getByText('Added to saved events')).toBeTruthy();

  // The bookmark call throws just once, so the next press on the same event succeeds and its
  // confirmation replaces the error.
  jest.spyOn(EventBookmarks, 'addBookmark').mockImplementationOnce(() => {
    throw new Error('No bridge');
  });
  await like(2);
  expect(screen.getByText('Error saving event')).toBeTruthy();
  await like(2);
  await pass(1000);
  expect(screen.getByText('Added to saved events')).toBeTruthy();
  expect(screen.queryByText('Error saving event')).toBeNull();
});

// Both taps fall into one action, before the first share could finish. The attempt and the result
// must each be tracked once.
it('shares a guide once for a double tap', async () => {
  await open();
  await press(() => {
    for (let tap = 0; tap < 2; tap++) list().onShareGuide();
  });
  expect(sentEvents().map(([name]) => name)).toEqual(['ShareGuideAttempt', 'ShareGuide']);
});

// Sound starts muted, and the choice must outlive the immersive view, which is closed and opened
// again in between.
it('keeps the sound setting over view switches, and credits the links out', async () => {
  await open({ initialView: 'Immersive' });
  expect(immersive()).toMatchObject({ isMuted: true, userFirstLaunch: true });
  await press(() => immersive().onMute());
  await press(() => immersive().onBack());
  await press(() => list().onOpenImmersiveView());
  expect(immersive().isMuted).toBe(false);

  // The id contains an ampersand and an aff parameter of its own. Encoding keeps both inside the
  // id, so the link carries a single affiliate code.
  await press(() => immersive().onReserve('1&aff=x'));
  await press(() => immersive().onLearnMore('2'));
  expect(hostLinks()).toEqual(['/checkout?id=1%26aff%3Dx&aff=verodizadiva', '/event?id=2&aff=verodizadiva']);
  expect(analytics.affiliateCode).toHaveBeenCalledTimes(2);
  expect(sentEvents()).toEqual([
    ['UnmmuteImmerseEvent', { jubrelId: nights.guideId, jubrelName: nights.name, pageArea: 'Immersive' }],
    ['ViewEvent', { evenId: '2' }],
  ]);
  expect(analytics.screenViews.mock.calls.map(([, params]) => params?.pageArea)).toEqual([
    'GuideImmersiveEvent',
    'GuideListView',
    'GuideImmersiveEvent',
  ]);

  // The first opening has recorded the launch on the device, so a second one no longer counts as
  // the first.
  await open({ initialView: 'Immersive' });
  expect(immersive().userFirstLaunch).toBe(false);
});

// React Navigation warns when route params hold values that can't be serialized, such as an Error
// object, so the absence of that warning shows that none was passed to the error screen.
it("opens the error screen when the host can't say who is signed in; its back button closes the root", async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(Authentication, 'isAuthenticated').mockRejectedValue(new Error('No bridge'));
  await open();
  expect(warn).not.toHaveBeenCalledWith(expect.stringContaining('Non-serializable'));
  fireEvent.press(screen.getByTestId('back-button'));
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['guides']]);
});

// toBe compares identity: the other event and the callback must be the very same objects, or
// memoized rows would render again for each like.
it('leaves the props of the other rows unchanged when an event is liked', async () => {
  await signIn(people.jonas);
  await open();
  const before = list();
  await like(0);
  expect(list().guide?.events[0]?.isLiked).toBe(!before.guide?.events[0]?.isLiked);
  expect(list().guide?.events[1]).toBe(before.guide?.events[1]);
  expect(list().onLikeEvent).toBe(before.onLikeEvent);
});
