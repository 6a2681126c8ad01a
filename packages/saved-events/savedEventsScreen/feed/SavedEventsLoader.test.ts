/*
 * Runs a SavedEventsLoader against the simulator and checks what reaches its three handlers.
 * `bookmark` changes the host's list and the loader's bookmarks together, while tests that call
 * `setBookmarks` directly let the two disagree. An expectation placed before `await pass()` checks
 * what the loader does synchronously, one placed after it checks the result of the requests.
 * Faults are set per endpoint, so the list can answer while the request of a single event fails,
 * or the other way round.
 */
import '../../pipe';
import { Status } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { savedEventKey } from 'guides';
import { host } from 'simulator/host';
import { backend, destinationEvent, listedEvents, people } from 'simulator/services';
import { type SavedEvents, SavedEventsLoader } from './SavedEventsLoader';

const LIST = 'GET /destination/saved';
const ONE = 'GET /destination/events';
const DELETED = 'deleted';
// More than the platform lists on a page.
const ids = listedEvents.slice(0, 45).map(({ id }) => id);
const [first = '', second = '', third = ''] = ids;

const handlers = { onChange: jest.fn<void, [SavedEvents]>(), onRefreshing: jest.fn(), onFailure: jest.fn() };
let loader: SavedEventsLoader;

const shown = () => {
  const { status, groups } = handlers.onChange.mock.lastCall?.[0] ?? { status: Status.Initial, groups: {} };
  const shownIds = Object.values(groups).flatMap(day => day.map(({ id }) => id.organicId));
  // The groups arrange events by day, so the ids are sorted to compare them. An expectation
  // written as [first, second] therefore needs the listed ids to ascend.
  return { status, ids: shownIds.sort() };
};
/**
 * Counts both endpoints, so that 0 means neither the list nor a single event was requested.
 */
const requestCount = () => backend.requestsTo(LIST).length + backend.requestsTo(ONE).length;

/** The host knows the new list before the tab does. */
function bookmark(...bookmarks: string[]) {
  // The deleted id reaches the loader but not the host's list, which gives the loader a bookmark
  // without an event.
  host.state.bookmarks = bookmarks.filter(id => id !== DELETED);
  loader.setBookmarks(bookmarks);
}

async function load(...bookmarks: string[]) {
  bookmark(...bookmarks);
  await pass();
  // Forgets the requests of this first load, so that a test counts only its own.
  backend.requests.length = 0;
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // The tests share these mocks. Without a reset, `lastCall` could come from the test before.
  for (const handler of Object.values(handlers)) handler.mockReset();
  await signIn(people.maya);
  loader = new SavedEventsLoader(handlers);
});

it('shows nothing of a load during which another event has been saved, and loads again', async () => {
  bookmark(first);
  // The first load is still running, so this call starts no second one. The running load finds the
  // added ids when its response arrives, and begins again with the new list.
  bookmark(...ids);
  await pass();
  const counts = handlers.onChange.mock.calls.map(([{ groups }]) => Object.values(groups).flat().length);
  // A shown result of the first load would add a 1 between these two counts.
  expect([...new Set(counts)]).toEqual([0, ids.length]);
});

it('drops an event at once and without a request, even if another could not be fetched', async () => {
  await load(first, second, DELETED);
  expect(shown().ids).toEqual([first, second]);
  // Both ids were already in the previous bookmarks, so nothing counts as added and no load
  // starts.
  bookmark(second, DELETED);
  expect(shown().ids).toEqual([second]);
  await pass();
  expect(requestCount()).toBe(0);
});

it('tells of an event that was saved offline once, and not again for each one that is removed', async () => {
  await load(first, second);
  backend.faults.set(LIST, 'network');
  // Only the first step names an id that the bookmarks before it lacked. It starts the load that
  // fails; the two removals start none.
  for (const next of [[first, second, third], [second, third], [third]]) {
    bookmark(...next);
    await pass(5000);
  }
  expect(shown().ids).toEqual([]);
  expect(handlers.onFailure).toHaveBeenCalledTimes(1);
});

it.each([
  ['one event takes the place of another', [third, first]],
  ['an event is saved again', [second, first]],
])('loads when %s', async (_case, next) => {
  await load(first, second);
  bookmark(first);
  bookmark(...next);
  // Removing the second event also took it out of the groups, so saving it again cannot bring it
  // back before the load has finished.
  expect(shown().ids).toEqual([first]);
  await pass();
  expect(shown().ids).toEqual([...next].sort());
});

it('fetches an event that the list lacks on its own', async () => {
  // Bypasses `bookmark`, so the host's list does not hold the event.
  loader.setBookmarks([first]);
  await pass();
  expect(shown().ids).toEqual([first]);
  // The array has one element, so this also checks that there was a single request.
  expect(backend.requestsTo(ONE)).toMatchObject([{ data: { expand: 'urgency_signals' } }]);
});

it.each([
  ['the list fails', LIST, { status: 500 }],
  ['the list is an error record', LIST, { statusCode: 500 }],
  ['the only event is an error record', ONE, { statusCode: 500 }],
] as const)(
  'reports a failure when %s, and loads again with the next change',
  async (_case, endpoint, fault) => {
    backend.faults.set(endpoint, fault);
    loader.setBookmarks([first]);
    await pass();
    // Nothing had been shown before, so the failure becomes the status. Once events are shown, the
    // status stays Ready.
    expect(shown()).toEqual({ status: Status.Error, ids: [] });
    expect(handlers.onFailure).toHaveBeenCalledTimes(1);

    backend.faults.clear();
    bookmark(first, second);
    await pass();
    expect(shown()).toEqual({ status: Status.Ready, ids: [first, second] });
  },
);

it('counts a deleted event as loaded, even if there is no other', async () => {
  await load(DELETED);
  expect(shown()).toEqual({ status: Status.Ready, ids: [] });
  expect(handlers.onFailure).not.toHaveBeenCalled();
});

it.each([
  ['fails', { statusCode: 500 }, 0],
  ['hangs', 'hang', 15_000],
] as const)(
  'shows the others when the request of an event %s, and knows that it is left out',
  async (_case, fault, ms) => {
    const isIncomplete = () => handlers.onChange.mock.lastCall?.[0].isIncomplete;
    // The host lists only the first event, which leaves the second to its own request, the one
    // with the fault.
    host.state.bookmarks = [first];
    backend.faults.set(ONE, fault);
    loader.setBookmarks([first, second]);
    await pass(ms);
    expect([shown().ids, isIncomplete()]).toEqual([[first], true]);

    backend.faults.clear();
    // Setting the same bookmarks again would add nothing and so load nothing; the load has to be
    // asked for.
    loader.load();
    await pass();
    expect([shown().ids, isIncomplete()]).toEqual([[first, second], false]);
  },
);

it('keeps an event that it has shown when only its own request fails', async () => {
  host.state.bookmarks = [first];
  loader.setBookmarks([first, second]);
  await pass();
  backend.faults.set(ONE, { status: 500 });
  loader.load();
  await pass();
  expect(shown().ids).toEqual([first, second]);
});

it('shows the stored events until the response, and keeps them if there is none', async () => {
  // Holds the first two events under the keys the loader looks up. Of the bookmarks [first, third]
  // it can thus supply only the first.
  const stored = new Map(
    listedEvents
      .slice(0, 2)
      .map(event => [savedEventKey(event.id), { ...destinationEvent(event), quorvia_event_id: event.id }]),
  );
  backend.faults.set(LIST, { status: 500 });
  loader.setBookmarks([first, third]);
  expect(shown().status).toBe(Status.Initial);
  loader.setStore(key => stored.get(key));
  expect(shown()).toEqual({ status: Status.Ready, ids: [first] });
  await pass();
  expect(handlers.onFailure).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual({ status: Status.Ready, ids: [first] });
});

it('keeps the events when a refresh fails, and refreshes once at a time', async () => {
  await load(first, second);
  backend.faults.set(LIST, { status: 500 });
  loader.load({ isRefresh: true });
  // Returns at once because a load is running, so the indicator is switched on once and one
  // request is made.
  loader.load({ isRefresh: true });
  expect(handlers.onRefreshing.mock.calls).toEqual([[true]]);
  await pass();
  expect(handlers.onRefreshing.mock.calls).toEqual([[true], [false]]);
  expect(requestCount()).toBe(1);
  expect(shown()).toEqual({ status: Status.Ready, ids: [first, second] });
});

it('tells of a failed refresh once, however often the user comes back', async () => {
  await load(first);
  backend.faults.set(LIST, 'network');
  // Moves the clock on by a day, so that the loaded events count as outdated.
  jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  for (let returns = 0; returns < 3; returns++) {
    // The first return loads and fails, which marks the events as incomplete. The later returns
    // see that mark and do not load.
    loader.refreshIfOutdated();
    await pass(20_000);
  }
  expect(handlers.onFailure).toHaveBeenCalledTimes(1);
});

it("neither shows nor reports a former user's response", async () => {
  backend.faults.set(LIST, 'hang');
  bookmark(first);
  await pass();
  // The account changes while the request hangs. The loader drops the resulting
  // AccountChangedError without a word to `onFailure`.
  await signOut();
  backend.faults.clear();
  await pass();
  expect(shown()).toEqual({ status: Status.Initial, ids: [] });
  expect(handlers.onFailure).not.toHaveBeenCalled();
});
