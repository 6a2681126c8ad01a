/*
 * Runs the guides use cases and the bare service against a simulated backend and host. Tests set a
 * fault or change the user, run a task, and then compare its outcome with the requests that
 * reached the backend. The circuit breaker outlives a run, so it is reset before each test;
 * otherwise client errors in one test could stop the retries in the next. Where something must
 * happen during a request, the task is started without `await` and `pass` moves the time on.
 */
import { settings } from 'attendee-common/settings';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, guideCatalogue, people } from 'simulator/services';
import { type GuidesServices, getDefaultContext } from '../runtime/getDefaultContext';
import { runAsync } from '../runtime/runAsync';
import { API, captureLog, outcomeOf } from '../testing';
import { fetchGuide } from '../useCases/fetchGuide';
import { fetchGuideProfile } from '../useCases/fetchGuideProfile';
import { fetchFollowingGuideIds, followGuide, unfollowGuide } from '../useCases/following';
import { resetCircuitBreaker } from './createGuidesRetryConfig';
import { GetGuidesMobileBff } from './GetGuidesMobileBff';

const { nights, weekend } = guideCatalogue;
/**
 * An effect does nothing until it is run, so these tasks can be built once and used in several
 * tests.
 */
const getGuides = GetGuidesMobileBff.use(bff => bff.getGuides(true, { latitude: 40.7, longitude: -74 }));
const getFollowing = GetGuidesMobileBff.use(bff => bff.getFollowing());
const startFollowing = GetGuidesMobileBff.use(bff => bff.startFollowing(nights.guideId));
let logged: () => string[];

beforeEach(() => {
  resetCircuitBreaker();
  logged = captureLog();
});

it('lets a guest read with the guest token, and sends nothing that needs a user', async () => {
  expect(await outcomeOf(getGuides)).toMatchObject({ value: { totalSize: 3 } });
  expect(await outcomeOf(fetchGuide(nights.guideId))).toMatchObject({ value: { name: nights.name } });
  // A guest gets an empty list of ids without a request, whereas the bare `getFollowing` below
  // fails. The two reads above are the only requests expected.
  expect(await outcomeOf(fetchFollowingGuideIds())).toEqual({ value: { items: [] } });
  for (const task of [getFollowing, followGuide(nights.guideId), unfollowGuide(nights.guideId)])
    expect(await outcomeOf(task)).toEqual({
      error: new Error('Auth token is missing. Unable to make request to Guides BFF.'),
    });

  const guest = { authorization: `Bearer ${settings.guestAccessToken}` };
  expect(backend.requestsTo(API).map(({ host, data, headers }) => [host, data, headers])).toEqual([
    [settings.webHosts.qa, { curated: 'true', location: '40.7,-74' }, guest],
    [settings.webHosts.qa, { onlyActiveEvents: 'true' }, guest],
  ]);
});

it('follows and unfollows for the signed-in user', async () => {
  await signIn(people.maya);
  await outcomeOf(followGuide(nights.guideId));
  // Maya follows `weekend` from the start, so after this `nights` alone is left.
  await outcomeOf(unfollowGuide(weekend.guideId));
  expect(await outcomeOf(fetchFollowingGuideIds())).toEqual({
    value: { items: [{ guideId: nights.guideId }] },
  });
  expect(await outcomeOf(getFollowing)).toMatchObject({ value: { items: [{ name: nights.name }] } });
});

it.each([`../follow/${nights.guideId}`, '..', '.', ''])(
  'keeps the id "%s" from changing the path',
  async id => {
    await signIn(people.maya);
    expect(await outcomeOf(fetchGuide(id))).toHaveProperty('error');
    expect(await outcomeOf(fetchGuideProfile(id))).toHaveProperty('error');
    // Keeps the requests whose path doesn't end in one plain segment after `guide` or `profile`;
    // there must be none. The unchanged follow list shows that no id turned a read into a follow.
    expect(backend.requestsTo(API).filter(({ path }) => !/\/(guide|profile)\/[^/]+$/.test(path))).toEqual([]);
    expect(backend.guides.followedBy(people.maya.id)).toEqual([weekend.guideId]);
  },
);

it.each([
  ['PROD', settings.webHosts.prod],
  ['Qa', settings.webHosts.qa],
  ['stag', undefined],
  ['Dev', undefined],
  ['local', undefined],
])('in the environment "%s" asks %s, or else reads the fixtures', async (name, webHost) => {
  host.state.environmentName = name;
  const { value } = await outcomeOf(fetchGuide('exp-test2'));
  expect(backend.requestsTo(API)[0]?.host).toBe(webHost);
  // The live backend yields no guide for this id, so the length is undefined, while the fixture
  // has 78 events.
  expect(value?.events.length).toBe(webHost ? undefined : 78);
});

// The same layer value is used for both runs, and the environment changes between them, so the
// second host proves that nothing was kept.
it('builds its services anew for each run', async () => {
  const layer = getDefaultContext();
  await runAsync(fetchGuide(nights.guideId), layer);
  host.state.environmentName = 'prod';
  await runAsync(fetchGuide(nights.guideId), layer);
  expect(backend.requestsTo(API).map(({ host }) => host)).toEqual([
    settings.webHosts.qa,
    settings.webHosts.prod,
  ]);
});

// The last column is one first attempt plus the retries of the operation: 3 + 1 for the list, 2 +
// 1 for a guide, 1 + 1 for a follow. 404 and 429 are client errors, which end after the first
// attempt.
it.each([
  ['the list', getGuides, { status: 503 }, 4],
  ['a guide', fetchGuide(nights.guideId), { status: 408 }, 3],
  ['a guide', fetchGuide(nights.guideId), 'network', 3],
  ['a follow', startFollowing, { status: 500 }, 2],
  ['the list', getGuides, { status: 404 }, 1],
  ['the list', getGuides, { status: 429 }, 1],
] as const)('requests %s (%#) as often as the failure allows', async (_, task, fault, attempts) => {
  await signIn(people.maya);
  backend.faults.set(API, fault);
  const { error } = await outcomeOf<unknown>(task);
  expect(error).toMatchObject(
    fault === 'network' ? { name: 'TypeError' } : { ...fault, statusCode: fault.status },
  );
  expect(backend.requestsTo(API)).toHaveLength(attempts);
  // The transport logs each failed GET, so the lines match the attempts and not the calls.
  expect(logged().filter(line => line.includes('Cause:'))).toHaveLength(attempts);
});

it.each([
  ['opens a guide', fetchGuide(nights.guideId), 'Success', 2],
  ['opens an author', fetchGuideProfile(nights.owner.profileId), 'Success', 2],
  // It may have gone through.
  ['gives up a follow', startFollowing, 'Failure', 1],
] as const)('%s whose response takes 20 seconds', async (_, task, outcome, sent) => {
  await signIn(people.maya);
  backend.faults.set(API, 'hang');
  // Not awaited here, because the clock has to move while the request hangs.
  const running = runAsync<unknown, GuidesServices>(task, getDefaultContext());
  await pass(20_000);
  backend.faults.clear();
  await pass();
  expect(await running).toHaveProperty('_tag', outcome);
  expect(backend.requestsTo(API)).toHaveLength(sent);
});

describe('the circuit breaker', () => {
  async function request(status: number, times = 1) {
    backend.faults.clear();
    if (status !== 200) backend.faults.set(API, { status });
    // Emptied so that the result counts the requests of this call alone.
    backend.requests = [];
    for (let left = times; left > 0; left--) await outcomeOf(fetchGuide(nights.guideId));
    return backend.requestsTo(API).length;
  }
  // A 503 may be retried and doesn't count as a failure for the breaker, so more than one request
  // means that retries are allowed.
  const retries = async () => (await request(503)) > 1;

  it('stays closed after server errors, and after client errors with a success between them', async () => {
    // The six 503s add nothing. Four 404s bring the count to 4, the success sets it to 0, and four
    // more stay below the threshold of 5.
    await request(503, 6);
    await request(404, 4);
    await request(200);
    await request(404, 4);
    expect(await retries()).toBe(true);
  });

  it('stops retries for 30 seconds after five client errors, whatever succeeds meanwhile', async () => {
    await request(404, 5);
    // Two requests for two calls: an open breaker lets first attempts through, and their successes
    // don't close it.
    expect(await request(200, 2)).toBe(2);
    await pass(26_000);
    expect(await retries()).toBe(false);
    expect(await retries()).toBe(true);
  });

  it.each([
    [1, false],
    [2, true],
  ])('half-open, after %d successes and one client error, retries: %s', async (successes, expected) => {
    await request(404, 5);
    await pass(30_000);
    // Called for its effect: asking for a retry after the 30 seconds turns the breaker half-open.
    // One success leaves it there, so the 404 opens it again; two close it, and the 404 is then
    // failure 1 of 5.
    await retries();
    await request(200, successes);
    await request(404);
    expect(await retries()).toBe(expected);
  });
});

it("hands on neither a former user's follows nor their friends", async () => {
  await signIn(people.maya);
  backend.faults.set(API, 'hang');
  const ids = runAsync(fetchFollowingGuideIds(), getDefaultContext());
  const guide = runAsync(fetchGuide(nights.guideId), getDefaultContext());
  await pass();
  await signOut();
  backend.faults.clear();
  await pass();
  // The ids belong to the former user, so that run fails. The guide is requested again as a guest,
  // and so names no friends.
  expect(await ids).toMatchObject({ _tag: 'Failure' });
  expect(await guide).toHaveProperty('value.events.0.friendsGoing', []);
});

it('follows nothing for the next user', async () => {
  await signIn(people.maya);
  // The token is looked up when the timer fires, by which time Jonas is signed in. Without a
  // check, Maya's follow would go out with his token.
  host.override(
    'AuthenticationBridge',
    'getAuthenticationToken',
    () => new Promise(resolve => setTimeout(() => resolve(host.state.user?.token), 1000)),
  );
  const outcome = runAsync(followGuide(nights.guideId), getDefaultContext());
  await pass();
  await signIn(people.jonas);
  await pass(1000);
  expect(await outcome).toMatchObject({ _tag: 'Failure' });
  expect(backend.requestsTo(API)).toEqual([]);
});
