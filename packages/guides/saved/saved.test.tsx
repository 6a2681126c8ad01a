/*
 * Runs the saved grid, the hook that loads the followed ids, and the fetch beneath them against a
 * simulated backend and host. A test arranges what the service holds, what the shared list says
 * and which guides are stored, then renders and lets time go by with `pass`. Faults on the
 * `following` address make the service hang or fail until they are cleared, which gives a test
 * time to look at the state in between.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import {
  leaveApp,
  pass,
  renderInRoot,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
} from 'attendee-common/testing';
import { backend, guideCatalogue, people } from 'simulator/services';
import {
  commonStore,
  followedList,
  hostLinks,
  resetSharedState,
  shownTitles,
  skeletonCount,
  titlesOf,
  traceCalls,
} from '../cards/testing';
import { FOLLOWING_GUIDES_INITIALIZED, guideKey } from '../data/storeKeys';
import { API, captureLog, outcomeOf } from '../data/testing';
import { aGuide, spyOnAnalytics } from '../guide/testing/views';
import { fetchFollowingGuides } from './fetchFollowingGuides';
import { hasSavedGuides } from './hasSavedGuides';
import { SavedGuidesGrid } from './SavedGuidesGrid';
import { useFollowingGuideIds } from './useFollowingGuideIds';

const { nights, weekend, firstDates, broken } = guideCatalogue;
const FOLLOWING = `${API}/following`;

let logLines: ReturnType<typeof captureLog>;
let store: ReturnType<typeof commonStore>;
let list: ReturnType<typeof followedList>;

/**
 * Gives the service and the shared list the same ids, so that the grid can be tested without the
 * hook that fills the list.
 */
async function follow(...guides: { guideId: string }[]) {
  await signIn(people.maya);
  const ids = guides.map(({ guideId }) => guideId);
  backend.guides.state.following[people.maya.id] = ids;
  act(() => list.setGuidesList(ids));
}

/**
 * The tests store guides under short names such as 'a', which are displayed as 'A'. That tells a
 * stored copy from a fetched one, which has its catalogue name.
 */
const cache = ({ guideId }: { guideId: string }, name: string) =>
  act(() => store.set(guideKey(guideId), aGuide({ guideId, name })));

// `store` and `list` are taken after the reset, so each test works with the fresh state.
beforeEach(async () => {
  logLines = captureLog();
  await resetSharedState();
  store = commonStore();
  list = followedList();
});
afterEach(() => jest.restoreAllMocks());

describe('fetchFollowingGuides', () => {
  it.each([
    [undefined, 1],
    [0, 1],
    [2, 1],
    [3, 4],
  ])('expecting %s of one valid and one invalid guide takes %i requests', async (expectCount, requests) => {
    await follow(nights, broken);
    const { value } = await outcomeOf(fetchFollowingGuides({ expectCount }));
    // `totalSize` is 2 because it includes the invalid guide, while `pageSize` counts the one that
    // could be read.
    expect(value).toMatchObject({ totalSize: 2, pageSize: 1, items: [{ name: nights.name }] });
    // Two items arrive each time. Expecting 2 is met at once, although one is invalid, and
    // expecting 3 is never met, so it uses up the four requests.
    expect(backend.requestsTo(FOLLOWING)).toHaveLength(requests);
  });
});

it('has saved guides only for a user who follows a valid one', async () => {
  // The check and `pass` have to run side by side: the check can't end until time moves on, so
  // awaiting it first could block. The `[0]` picks its answer.
  const check = async () => (await Promise.all([hasSavedGuides(), pass()]))[0];
  expect(await check()).toBe(false);
  expect(logLines().join()).toMatch(/Failed to load list of following guides: .*Unauthenticated user/);
  // The user now follows something, but nothing readable, which counts as having no saved guides.
  await follow(broken);
  expect(await check()).toBe(false);
  await follow(nights);
  expect(await check()).toBe(true);
});

describe('SavedGuidesGrid', () => {
  it('shows skeletons, then the guides, stores them and opens one in the list view', async () => {
    const { events } = spyOnAnalytics();
    await follow(nights, firstDates);
    // The open request holds the grid in its loading state.
    backend.faults.set(FOLLOWING, 'hang');
    await renderInRoot(<SavedGuidesGrid />);
    await pass();
    // Two followed guides give two skeletons, and the trace has started but not stopped.
    expect([shownTitles(), skeletonCount(), traceCalls()]).toEqual([[], 2, ['startTrace']]);

    backend.faults.clear();
    await pass();
    expect(shownTitles()).toEqual(titlesOf(nights, firstDates));
    expect(store.get(guideKey(nights.guideId))).toMatchObject({ name: nights.name });

    // Titles are displayed in capitals, so the text to press differs from the catalogue name.
    fireEvent.press(screen.getByText('FIRST DATES'));
    await pass();
    expect(hostLinks()).toEqual(['/guides/guide?id=5003&initial_view=List']);
    expect(events.mock.calls).toMatchObject([
      [{ action: 'ViewGuidesList', params: { jubrelId: '5003', pageArea: 'Saved Guides Carousel' } }],
    ]);

    // A second change of the list must not stop the traces again, so the calls below are still the
    // first three.
    await follow(firstDates);
    await pass();
    expect(shownTitles()).toEqual(titlesOf(firstDates));
    expect(traceCalls()).toEqual(['startTrace', 'stopStartupTrace', 'stopTrace']);
  });

  it('shows the stored guides at once, and then only the fetched list', async () => {
    // The guides are stored in another order than they are followed, to show that the followed
    // list decides the order.
    await follow(nights, weekend, firstDates);
    cache(firstDates, 'c');
    cache(nights, 'a');
    backend.faults.set(FOLLOWING, 'hang');
    await renderInRoot(<SavedGuidesGrid />);
    // Stored after the first render, so 'B' is not expected below until the fetched list arrives.
    cache(weekend, 'b');
    await pass();
    expect(shownTitles()).toEqual(['A', 'C']);
    // The traces stop although the request still hangs, because stored guides are enough to end
    // the pending state.
    expect(traceCalls()).toEqual(['startTrace', 'stopStartupTrace', 'stopTrace']);

    backend.faults.clear();
    await pass();
    expect(shownTitles()).toEqual(titlesOf(nights, weekend, firstDates));
  });

  it.each([
    ['none of them is stored', []],
    ['only the last one is stored', [firstDates]],
  ])('keeps a place for each guide while they load, when %s', async (_, stored) => {
    // The children of this element are the grid's rows. Three guides take two rows, and the number
    // must be the same before and after the load, or the content would jump.
    const rowCount = () => screen.getByTestId('jubrels_saved').children.length;
    await follow(nights, weekend, firstDates);
    for (const guide of stored) cache(guide, guide.name);
    backend.faults.set(FOLLOWING, 'hang');
    await renderInRoot(<SavedGuidesGrid />);
    // Checked before any time passes, so these titles can only come from the store.
    expect(shownTitles()).toEqual(titlesOf(...stored));
    expect(rowCount()).toBe(2);

    backend.faults.clear();
    await pass();
    expect(shownTitles()).toEqual(titlesOf(nights, weekend, firstDates));
    expect(rowCount()).toBe(2);
  });

  it('keeps the stored guides when the load fails', async () => {
    await follow(nights);
    cache(nights, 'a');
    backend.faults.set(FOLLOWING, { status: 500 });
    await renderInRoot(<SavedGuidesGrid />);
    await pass(5000);
    // With a stored guide to show, the failure goes to the log and the failure notice stays away.
    expect(shownTitles()).toEqual(['A']);
    expect(logLines().join()).toContain('Failed to load saved guides feed: ');
  });

  it('says that the load failed if there is nothing to show, and tries again', async () => {
    await follow(nights);
    backend.faults.set(FOLLOWING, { status: 500 });
    await renderInRoot(<SavedGuidesGrid />);
    await pass(5000);
    expect(screen.getByText('Something went wrong')).toBeTruthy();
    backend.faults.clear();
    fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
    // Looked at before `pass`, so the press itself has to bring the skeleton back.
    expect(skeletonCount()).toBe(1);
    await pass();
    expect(shownTitles()).toEqual(titlesOf(nights));
  });

  // The request succeeds here. A list with no readable guide still ends in the failure notice
  // instead of an empty grid.
  it('says so when none of the followed guides can be read', async () => {
    await follow(broken);
    await renderInRoot(<SavedGuidesGrid />);
    await pass();
    expect(screen.getByText('Something went wrong')).toBeTruthy();
  });

  it('keeps to what the user has just pressed when the list lags behind', async () => {
    await follow(nights, weekend);
    cache(firstDates, 'c');
    await renderInRoot(<SavedGuidesGrid />);
    await pass();
    // Only the shared list changes; the service goes on returning the first two guides. The
    // removed one must vanish all the same, and the added one is shown from the store as 'C'.
    act(() => list.removeGuide(weekend.guideId));
    act(() => list.addGuide(firstDates.guideId));
    await pass(1000);
    expect(shownTitles()).toEqual([...titlesOf(nights), 'C']);
  });

  it('requests a guide that is gone only once', async () => {
    await follow(nights, firstDates);
    const details = `${API}/guide/${nights.guideId}`;
    backend.faults.set(details, { status: 404 });
    await renderInRoot(<SavedGuidesGrid />);
    await pass();
    // Storing an unrelated guide changes the store after the 404, which must not lead to a second
    // request for the missing one.
    cache(weekend, 'b');
    await pass();
    expect(backend.requestsTo(details)).toHaveLength(1);
  });
});

describe('useFollowingGuideIds', () => {
  async function load() {
    // The 'stale' id shows whether a load has replaced the list or left it alone.
    act(() => list.setGuidesList(['stale']));
    const { result } = renderHook(useFollowingGuideIds);
    expect(result.current.isLoading).toBe(true);
    // One second is well below the hook's limit of three, so `isLoading` has ended because of the
    // load and not because it was overdue.
    await pass(1000);
    return result.current;
  }

  it("loads the user's ids", async () => {
    await signIn(people.maya);
    // The simulated service already has this guide for the user, so the test needs no `follow`.
    expect(await load()).toMatchObject({ guideIds: [weekend.guideId], isLoading: false });
    expect(store.get(FOLLOWING_GUIDES_INITIALIZED)).toBe(true);
  });

  it('makes no request for a guest', async () => {
    expect(await load()).toMatchObject({ guideIds: [], isLoading: false });
    expect(store.get(FOLLOWING_GUIDES_INITIALIZED)).toBe(true);
    expect(backend.requestsTo(API)).toEqual([]);
  });

  it('stops loading while the service hangs, and takes the ids when they arrive', async () => {
    await signIn(people.maya);
    backend.faults.set(FOLLOWING, 'hang');
    const { result } = renderHook(useFollowingGuideIds);
    // Two seconds and then one more reach the 3000 ms limit exactly. Loading ends there with the
    // request still open, and the late ids are taken up afterwards.
    await pass(2000);
    expect(result.current.isLoading).toBe(true);
    await pass(1000);
    expect(result.current).toMatchObject({ guideIds: [], isLoading: false });

    backend.faults.clear();
    await pass();
    expect(result.current.guideIds).toEqual([weekend.guideId]);
  });

  it('keeps the ids that it has when the request fails', async () => {
    const error = jest.spyOn(console, 'error').mockImplementation();
    await signIn(people.maya);
    backend.faults.set(FOLLOWING, { status: 500 });
    expect(await load()).toMatchObject({ guideIds: ['stale'], isLoading: false, status: 'Error' });
    // The list isn't marked as filled after a failure; otherwise the status would be 'Ready' and
    // hide the error.
    expect(store.get(FOLLOWING_GUIDES_INITIALIZED)).toBeUndefined();
    expect(error).toHaveBeenCalledWith('Failed to fetch following guide ids', expect.anything());
  });

  it.each([
    ['list', 'Ready', () => {}],
    ['failure', 'Error', () => backend.faults.set(FOLLOWING, { status: 500 })],
  ])("forgets a former user's %s while the next one's list loads", async (_, before, prepare) => {
    jest.spyOn(console, 'error').mockImplementation();
    await signIn(people.maya);
    prepare();
    const { result } = renderHook(useFollowingGuideIds);
    await pass(1000);
    expect(result.current.status).toBe(before);

    // The next user's request hangs, so the status below can't come from its result. 'Initial'
    // means that neither the former list nor the former failure counts any more.
    backend.faults.set(FOLLOWING, 'hang');
    await signIn(people.jonas);
    expect(result.current.status).toBe('Initial');
  });

  it("sends one request at each of the network's returns after a failure", async () => {
    jest.spyOn(console, 'error').mockImplementation();
    await signIn(people.maya);
    backend.faults.set(FOLLOWING, { status: 500 });
    await load();
    // From here on requests stay open, and the record is emptied so that the first load isn't
    // counted.
    backend.faults.set(FOLLOWING, 'hang');
    backend.requests = [];
    for (let tunnel = 0; tunnel < 4; tunnel++) {
      await setConnected(false);
      await setConnected(true);
      await pass(1000);
    }
    // Four returns make four requests. More would mean that a single return had started several
    // loads.
    expect(backend.requestsTo(FOLLOWING)).toHaveLength(4);
  });

  // Each row is a whole departure and return: focus lost and regained, or the connection cut and
  // restored.
  it.each([
    ['the user comes back to the tab', () => [false, true].map(hasFocus => sendFocus('test', hasFocus))],
    ['the network comes back', () => setConnected(false).then(() => setConnected(true))],
  ])('loads failed ids and guides again when %s', async (_case, comeBack) => {
    jest.spyOn(console, 'error').mockImplementation();
    await follow(nights);
    // The ids and the grid's guides come from the same address, so this fault fails both loads,
    // and both have to recover.
    backend.faults.set(FOLLOWING, { status: 500 });
    await renderInRoot(<FollowedGuides />);
    await pass(1000);
    expect(shownTitles()).toEqual([]);

    backend.faults.clear();
    await comeBack();
    await pass(1000);
    expect(shownTitles()).toEqual(titlesOf(nights));
  });
});

it('shows what has changed since the user was here an hour ago, and keeps the rest meanwhile', async () => {
  await follow(nights, weekend);
  await renderInRoot(<FollowedGuides />);
  await pass(1000);
  // One guide is dropped and another added on the service while the app still shows the former
  // pair.
  backend.guides.state.following[people.maya.id] = [nights.guideId, firstDates.guideId];
  // Set before the return, so that the reload is under way but unanswered when the old titles are
  // checked.
  backend.faults.set(FOLLOWING, 'hang');
  leaveApp();
  await returnToApp(60 * 60 * 1000);
  await pass(1000);
  expect(shownTitles()).toEqual(titlesOf(nights, weekend));

  backend.faults.clear();
  await pass(1000);
  expect(shownTitles()).toEqual(titlesOf(nights, firstDates));
});

/**
 * Joins the two halves: the hook fills the shared list and the grid reads it. The grid is mounted
 * only when there are ids.
 */
function FollowedGuides() {
  const { guideIds } = useFollowingGuideIds();
  return guideIds.length > 0 && <SavedGuidesGrid />;
}
