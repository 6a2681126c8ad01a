/*
 * Runs reads and writes against simulated responses under fake time, and compares how each request
 * settled, after how many seconds and after how many sendings. Each test fills `latencies`;
 * `respond` takes one of them per sending and notes the sending in `signals`, whose length is the
 * count. `follow` starts the clock, lets a test change network, user or app meanwhile, and then
 * runs the time out. The numbers follow from a new sending every 15 seconds and a patience of 45,
 * or 15 with a fallback.
 */
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { settings } from '../settings';
import { leaveApp, pass, returnToApp, setConnected, signIn } from '../testing';
import { TimeoutError } from '../timeLimits/withTimeLimit';
import { createServiceClient } from './createServiceClient';
import { fetchJson } from './fetchJson';
import { platformApi } from './platformApi';
import { RequestError } from './RequestError';
import type { ReadOptions } from './sendRead';

/**
 * Gets no timer at all in `respond`, so a lost sending doesn't disturb the checks that no timer is
 * left.
 */
const NEVER = Number.POSITIVE_INFINITY;
const URL = `${settings.webHosts.qa}/x`;
const service = createServiceClient({ hosts: settings.webHosts });
const platformFetch = globalThis.fetch;

/** How long each sending takes, in seconds; the last counts for all further ones. A negative one fails after its time. */
let latencies: number[];
let failure: Error;
let signals: (AbortSignal | null | undefined)[];

async function respond(signal?: AbortSignal | null) {
  // `push` returns the new length, so the first sending takes entry 0. With `[20]`, the second
  // takes min(2, 1) - 1 = 0 as well, and thus 20 seconds again.
  const seconds = latencies[Math.min(signals.push(signal), latencies.length) - 1] ?? 0;
  await new Promise<void>(resolve => {
    if (seconds !== NEVER) setTimeout(resolve, Math.abs(seconds) * 1000);
  });
  if (seconds < 0) throw failure;
  return { id: 1 };
}

beforeEach(() => {
  signals = [];
  failure = new TypeError('Network request failed');
  // These overrides pass no signal on, so aborting can be observed only through `fetch`.
  host.override('HTTPClientBridge', 'get', () => respond());
  host.override('HTTPClientBridge', 'post', () => respond());
  globalThis.fetch = async (_url, init) => Response.json(await respond(init?.signal));
});
afterAll(() => {
  globalThis.fetch = platformFetch;
});

/** When the request settled, in seconds, how, and how often it was sent. */
async function follow(request: Promise<unknown>, happen?: () => unknown) {
  const start = Date.now();
  // Handles both outcomes before time moves, so an early rejection is not unhandled and the
  // seconds are those of the settling, not of the end of the test.
  const outcome = request.then(
    value => ({ value, seconds: (Date.now() - start) / 1000 }),
    error => ({ error: error.constructor, seconds: (Date.now() - start) / 1000 }),
  );
  await happen?.();
  // Goes on well after the request has settled, so that a sending too many would still be counted.
  await jest.advanceTimersByTimeAsync(120_000);
  return { ...(await outcome), sent: signals.length };
}

const found = { value: { id: 1 } };
const late = { error: TimeoutError };

describe('when each response takes 20 seconds', () => {
  // The second sending leaves at 15 seconds, and the first one's response still counts at 20.
  // Writes are never repeated, and with a fallback the patience ends before a repetition.
  it.each<[string, () => Promise<unknown>, object]>([
    ['a platform read', () => platformApi.get('x'), { ...found, seconds: 20, sent: 2 }],
    ['a search', () => platformApi.post('x', {}, { isRead: true }), { ...found, seconds: 20, sent: 2 }],
    ['a direct read', () => fetchJson(URL), { ...found, seconds: 20, sent: 2 }],
    ["a service's read", () => service.get('/x'), { ...found, seconds: 20, sent: 2 }],
    ['a platform write', () => platformApi.post('x'), { ...late, seconds: 15, sent: 1 }],
    ['a direct write', () => fetchJson(URL, { body: {} }), { ...late, seconds: 15, sent: 1 }],
    [
      'a read that has a fallback',
      () => platformApi.get('x', {}, { hasFallback: true }),
      { ...late, seconds: 15, sent: 1 },
    ],
  ])('%s', async (_what, ask, outcome) => {
    latencies = [20];
    expect(await follow(ask())).toEqual(outcome);
    expect(jest.getTimerCount()).toBe(0);
  });
});

// In the second case the sendings leave at 0, 15 and 30 seconds; the one that fails at 16 is
// ignored, and the first responds at 40. In the third, the failure at 16 leaves one under way,
// whose own at 15 + 4 = 19 ends the read.
it.each<[string, number[], object]>([
  ['the first sending is lost', [NEVER, 1], { ...found, seconds: 16, sent: 2 }],
  ['the second sending fails', [40, -1, NEVER], { ...found, seconds: 40, sent: 3 }],
  // As a `TimeoutError`, so that no query sends both again.
  ['both sendings fail', [-16, -4], { ...late, seconds: 19, sent: 2 }],
  ['there is no connection', [-0.1], { error: TypeError, seconds: 0.1, sent: 1 }],
  ['nothing comes', [NEVER], { ...late, seconds: 45, sent: 3 }],
])('when %s', async (_case, given, outcome) => {
  latencies = given;
  expect(await follow(platformApi.get('x'))).toEqual(outcome);
  expect(jest.getTimerCount()).toBe(0);
});

// A status of 500 or more ends the read only when no other sending is left. A 404 is an answer:
// sent at 15 and refused at 16, it ends the read although the first sending is still open.
it.each<[string, number, number[], object]>([
  ['gives up late', 504, [-30], { ...late, seconds: 45, sent: 3 }],
  ['fails while another sending gets through', 503, [20, -1], { ...found, seconds: 20, sent: 2 }],
  ['fails at once', 500, [-0.1], { error: RequestError, seconds: 0.1, sent: 1 }],
  [
    'refuses while another sending is under way',
    404,
    [NEVER, -1],
    { error: RequestError, seconds: 16, sent: 2 },
  ],
])('when the service %s', async (_case, status, given, outcome) => {
  latencies = given;
  failure = new RequestError(status, 'The service failed');
  expect(await follow(platformApi.get('x'))).toEqual(outcome);
});

const plain = {};
const hasFallback = { hasFallback: true };

// Each tunnel is a time offline in seconds, and its end sends at once and renews the patience.
// With `[44]`, sendings leave at 0, 15, 30, 44, 59 and 74, and the fourth responds at 44 + 40 =
// 84. Renewal stops at twice the patience: with tunnels of 8 seconds, 11 returns fit into 90
// seconds, which makes 12 sendings, and 3 fit into 30, which makes 4.
it.each<[string, ReadOptions, tunnels: number[], number[], seconds: number, object]>([
  ['after 8 seconds', plain, [8], [NEVER, 1], 9, { ...found, sent: 2 }],
  ['after 8 seconds', hasFallback, [8], [NEVER, 1], 9, { ...found, sent: 2 }],
  // As it is, so that a query tries again: the name lookup comes back later than the network.
  ['and both fail', plain, [4], [-4.1, -0.05], 4, { error: TypeError, sent: 2 }],
  ['just before the end', plain, [44], [NEVER, -0.1, -0.1, 40], 84, { ...found, sent: 6 }],
  ['just before the end', hasFallback, [14], [NEVER, 14], 28, { ...found, sent: 2 }],
  ['after a minute', plain, Array(9).fill(7), [...Array(9).fill(NEVER), 1], 65, { ...found, sent: 10 }],
  ['again and again', plain, Array(15).fill(8), [NEVER], 90, { ...late, sent: 12 }],
  ['again and again', hasFallback, Array(15).fill(8), [NEVER], 30, { ...late, sent: 4 }],
])(
  'sends again when the network is back: %s, with options %j',
  async (_when, options, tunnels, given, seconds, end) => {
    latencies = given;
    const outcome = await follow(platformApi.get('x', {}, options), async () => {
      for (const length of tunnels) {
        await setConnected(false);
        await pass(length * 1000);
        await setConnected(true);
      }
    });
    // Zero digits allow a deviation of less than half a second.
    expect(outcome).toEqual({ ...end, seconds: expect.closeTo(seconds, 0) });
    expect(jest.getTimerCount()).toBe(0);
  },
);

// The first sending responds at 20 seconds, while the second, sent at 15, would stay open for
// ever.
it('aborts the sending that is not needed any more', async () => {
  latencies = [20, NEVER];
  await follow(fetchJson(URL));
  expect(signals[1]?.aborted).toBe(true);
});

it('sends nothing again for a former user, or that nobody waits for', async () => {
  await signIn(people.maya);
  latencies = [20];
  // The change of user comes before the 15 seconds are over, so the repetition finds another
  // session and is dropped.
  expect(await follow(platformApi.get('x'), () => signIn(people.jonas))).toMatchObject({ sent: 1 });

  signals = [];
  const controller = new AbortController();
  const search = platformApi.post('x', {}, { isRead: true, signal: controller.signal });
  expect(await follow(search, () => controller.abort())).toMatchObject({ sent: 1 });
});

// Sendings leave at 0, 15 and 30 seconds. The user is back at 44 + 3600 = 3644, from where both
// limits run anew: 14 seconds later nothing more has been sent, then sendings follow at 3659 and
// 3674, and the end comes at 3644 + 45 = 3689.
it('counts anew when the user comes back', async () => {
  latencies = [NEVER];
  const outcome = await follow(platformApi.get('x'), async () => {
    await pass(44_000);
    leaveApp();
    await returnToApp(3_600_000);
    await pass(14_000);
    expect(signals).toHaveLength(3);
  });
  expect(outcome).toEqual({ ...late, seconds: 3_689, sent: 5 });
});
