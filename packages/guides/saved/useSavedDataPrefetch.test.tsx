/*
 * Mounts the prefetch hook against a simulated host and backend, then checks what has reached the
 * common store and how many requests it took. The bookmarks come from the host and the followed
 * guides from the service, so a test can make either lag, fail or change. Errors and log lines are
 * captured, since the hook returns nothing that would show a failure.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Authentication, EventBookmarksProvider } from 'attendee-common';
import { pass, poseAs, signIn, signOut } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { host } from 'simulator/host';
import { backend, guideCatalogue, listedEvents, people } from 'simulator/services';
import { commonStore, followedList, resetSharedState } from '../cards/testing';
import { FOLLOWING_GUIDES_INITIALIZED, guideKey, SAVED_EVENT_IDS, savedEventKey } from '../data/storeKeys';
import { API, captureLog } from '../data/testing';
import { aGuide } from '../guide/testing/views';
import { useSavedDataPrefetch } from './useSavedDataPrefetch';

const { nights, weekend, firstDates, broken } = guideCatalogue;
const SAVED = 'GET /destination/saved';
const eventIds = listedEvents.slice(0, 3).map(({ id }) => id);

let logLines: ReturnType<typeof captureLog>;
let consoleError: jest.SpyInstance;
const errors = () => consoleError.mock.calls.map(([text]) => text);
const stored = (key: string) => commonStore().get(key);
/**
 * Lists the ids whose event is stored, in the order of `eventIds`, so it can be compared with that
 * list directly.
 */
const storedEventIds = () => eventIds.filter(id => stored(savedEventKey(id)));

const wrapper = ({ children }: { children: ReactNode }) => (
  <EventBookmarksProvider identifier="discover">{children}</EventBookmarksProvider>
);

async function prefetch() {
  renderHook(useSavedDataPrefetch, { wrapper });
  await pass();
}

async function signInWith(bookmarks: string[]) {
  await signIn(people.maya);
  // Written straight into the state because the hook isn't mounted yet. Changes during a test go
  // through `host.setBookmarks`.
  host.state.bookmarks = bookmarks;
}

beforeEach(async () => {
  logLines = captureLog();
  consoleError = jest.spyOn(console, 'error').mockImplementation();
  await resetSharedState();
});
afterEach(() => jest.restoreAllMocks());

it('makes no request for a guest', async () => {
  await prefetch();
  expect(backend.requests).toEqual([]);
  // A guest's followed list still counts as filled, since there is nothing to load, while no event
  // ids are stored.
  expect([stored(SAVED_EVENT_IDS), stored(FOLLOWING_GUIDES_INITIALIZED)]).toEqual([undefined, true]);
});

it("stores a user's saved events and followed guides, once", async () => {
  await signInWith(eventIds);
  await prefetch();
  expect(stored(SAVED_EVENT_IDS)).toEqual(eventIds);
  expect(storedEventIds()).toEqual(eventIds);
  expect(followedList().guideIds).toEqual([weekend.guideId]);
  expect(stored(FOLLOWING_GUIDES_INITIALIZED)).toBe(true);
  expect(stored(guideKey(weekend.guideId))).toMatchObject({ name: weekend.name });

  const { addGuide } = followedList();
  act(() => addGuide(nights.guideId));
  host.setBookmarks([]);
  await pass();
  // The three are the saved events, the followed ids and the details of one guide. The new guide
  // and the emptied bookmarks add none, as both loads are done.
  expect(backend.requests).toHaveLength(3);
  expect(stored(SAVED_EVENT_IDS)).toEqual(eventIds);
});

it('fetches the missing guides one after another, past one that fails', async () => {
  await signIn(people.maya);
  backend.guides.state.following[people.maya.id] = [broken, weekend, nights, firstDates].map(
    each => each.guideId,
  );
  // Already stored, so it is missing from the requests expected below.
  commonStore().set(guideKey(weekend.guideId), aGuide());
  backend.faults.set(`${API}/guide/${nights.guideId}`, 'hang');
  // Guide ids have four characters here, so the end of the path is the id.
  const requested = () => backend.requestsTo(`${API}/guide`).map(({ path }) => path.slice(-4));
  await prefetch();
  // The last guide isn't requested yet, because the one before it hangs and the guides are fetched
  // in turn.
  expect(requested()).toEqual([broken.guideId, nights.guideId]);

  backend.faults.clear();
  await pass();
  expect(stored(guideKey(firstDates.guideId))).toMatchObject({ name: firstDates.name });
});

it.each([
  ['ios', 1],
  ['android', 3],
] as const)('on %s, accepts a missing event on attempt %i', async (platform, attempts) => {
  poseAs(platform);
  // Four bookmarks against three events: the numbers can never match, however often the request is
  // repeated.
  await signInWith([...eventIds, 'deleted']);
  await prefetch();
  // Still within the 300 ms before a retry, so there is one request on either platform.
  await pass(200);
  expect(backend.requestsTo(SAVED)).toHaveLength(1);
  await pass(2000);
  expect(backend.requestsTo(SAVED)).toHaveLength(attempts);
  expect(storedEventIds()).toEqual(eventIds);
  expect(logLines().join()).toContain('Expected 4 events, but got 3; Continued with mismatch.');
});

it.each([
  ['ios', 2],
  ['android', 4],
] as const)('on %s, gives up after %i failures until the bookmarks change', async (platform, attempts) => {
  poseAs(platform);
  // Starts with two of the three bookmarks, so that setting all three later is a change that
  // starts a new load.
  await signInWith(eventIds.slice(1));
  backend.faults.set(SAVED, { statusCode: 500 });
  await prefetch();
  await pass(3000);
  // One more than the attempt that accepts a mismatch, because failed requests use the first
  // attempt and every retry.
  expect(backend.requestsTo(SAVED)).toHaveLength(attempts);
  expect(errors()).toEqual(['Failed to fetch saved event data']);

  backend.faults.clear();
  host.setBookmarks(eventIds);
  await pass();
  expect(storedEventIds()).toEqual(eventIds);
});

it("doesn't store the events of a user who has left", async () => {
  await signInWith(eventIds);
  const responders: ((page: unknown) => void)[] = [];
  // Holds the response back until the test answers it, which makes it possible to sign out in
  // between.
  host.override('HTTPClientBridge', 'get', () => new Promise(resolve => responders.push(resolve)));
  await prefetch();
  expect(responders).toHaveLength(1);
  await signOut();
  // The number of events matches the bookmarks, so the sign-out is the only reason left for
  // storing nothing.
  responders[0]?.({ events: eventIds.map(id => ({ quorvia_event_id: id })) });
  await pass();
  expect(storedEventIds()).toEqual([]);
});

it('still loads the followed guides when the first sign-in check fails', async () => {
  await signInWith(eventIds);
  // Rejects once. The check that the loading task makes later gets the real answer, and the ids
  // can load.
  jest.spyOn(Authentication, 'isAuthenticated').mockRejectedValueOnce(new Error('No host'));
  await prefetch();
  expect(errors()).toEqual(['Failed to get authentication state for user']);
  expect(backend.requestsTo(SAVED)).toEqual([]);
  expect(stored(guideKey(weekend.guideId))).toBeDefined();
});
