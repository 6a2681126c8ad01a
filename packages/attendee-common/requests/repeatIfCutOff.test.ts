/*
 * Checks that a read lost because the user left the app is sent once more after the return, and
 * that a write is not. The first tests drive `repeatIfCutOff` alone and settle each sending by
 * hand while they move the clock. The last table goes through the real clients against an offline
 * backend and counts the requests.
 */
import { backend, people } from 'simulator/services';
import { settings } from '../settings';
import { leaveApp, pass, returnToApp, signIn } from '../testing';
import { createServiceClient } from './createServiceClient';
import { fetchJson } from './fetchJson';
import { platformApi } from './platformApi';
import { RequestError } from './RequestError';
import { repeatIfCutOff } from './repeatIfCutOff';

const lost = new TypeError('Network request failed');

/** A read whose sendings the test settles. */
function sendRead(signal?: AbortSignal) {
  const sendings: { resolve(response: string): void; reject(error: Error): void }[] = [];
  // Each sending adds one entry, so the length of the list is the number of sendings. A failure
  // becomes the value of `outcome`, so the tests can compare it directly and no rejection goes
  // unhandled.
  const outcome = repeatIfCutOff(
    () => new Promise<string>((resolve, reject) => sendings.push({ resolve, reject })),
    signal,
  ).catch(error => error);
  return { sendings, outcome };
}

/**
 * An outcome that has already settled wins the race because it comes first; otherwise the plain
 * value does. This looks at the outcome without waiting for it.
 */
const soFar = (outcome: Promise<unknown>) => Promise.race([outcome, 'pending']);

it.each([
  ['while the user is away', true],
  ['after the return', false],
])('sends a read again that was lost %s, once and only after a second', async (_when, isAway) => {
  const { sendings, outcome } = sendRead();
  leaveApp();
  if (isAway) sendings[0]?.reject(lost);
  await returnToApp(3_600_000);
  if (!isAway) sendings[0]?.reject(lost);
  // 900 ms after the return nothing has gone out; the next 100 ms complete the second.
  await pass(900);
  expect(sendings).toHaveLength(1);
  await pass(100);
  expect(sendings).toHaveLength(2);
  // This loss happens with the user present and no further leave, so it is final.
  sendings[1]?.reject(lost);
  expect(await outcome).toBe(lost);
});

it.each<[string, () => unknown, Error | string]>([
  ['the response arrived all the same', () => {}, 'here'],
  ['the service refused', () => {}, new RequestError(404, '')],
  ['another user came', () => signIn(people.jonas), lost],
])('sends nothing again when %s', async (_case, happen, result) => {
  await signIn(people.maya);
  const { sendings, outcome } = sendRead();
  leaveApp();
  await returnToApp(60_000);
  if (typeof result === 'string') sendings[0]?.resolve(result);
  else sendings[0]?.reject(result);
  // This runs after the loss but within the second before a repeat, so a change of user in that
  // gap must still stop it.
  await happen();
  await pass(2000);
  expect(await outcome).toBe(result);
  expect(sendings).toHaveLength(1);
});

it('sends a read again that the return itself has started', async () => {
  leaveApp();
  await returnToApp(60_000);
  // The read starts after the return, yet a loss right then still counts as cut off.
  const { sendings } = sendRead();
  sendings[0]?.reject(lost);
  await pass(1000);
  expect(sendings).toHaveLength(2);
});

it('waits until the user stays, and sends again what another leave has cut off', async () => {
  const { sendings, outcome } = sendRead();
  leaveApp();
  sendings[0]?.reject(lost);
  await returnToApp(60_000);
  // Half of the second passes before the user leaves again. The wait then starts over: 900 ms
  // after the second return is still too early, although 1400 ms have passed in front of the user.
  await pass(500);
  leaveApp();
  await returnToApp(60_000);
  await pass(900);
  expect(sendings).toHaveLength(1);
  await pass(100);
  // The repeat is under way now and is cut off in turn, which earns a third sending.
  leaveApp();
  await returnToApp(60_000);
  sendings[1]?.reject(lost);
  await pass(1000);
  sendings[2]?.resolve('here');
  await pass();
  expect(await soFar(outcome)).toBe('here');
});

it('sends nothing again that its caller has aborted, or that failed in front of the user', async () => {
  const controller = new AbortController();
  const { sendings, outcome } = sendRead(controller.signal);
  leaveApp();
  await returnToApp();
  controller.abort();
  sendings[0]?.reject(lost);
  // No time is advanced by a second here, so the outcome shows that an aborted read fails at once
  // instead of waiting for a repeat.
  await pass();
  expect(await soFar(outcome)).toBe(lost);
  // A wrongly scheduled repeat would go out within this second and show in the count at the end.
  await pass(1000);
  const inFront = sendRead();
  inFront.sendings[0]?.reject(lost);
  await pass(2000);
  expect(await inFront.outcome).toBe(lost);
  expect([sendings.length, inFront.sendings.length]).toEqual([1, 1]);
});

const service = createServiceClient({ hosts: settings.webHosts });
const URL = `${settings.webHosts.qa}/x`;

// The number is the count of requests that reach the backend. A GET is repeated by default and a
// POST only with `isRead`; a DELETE is a write although it has no body.
it.each<[string, times: number, ask: () => Promise<unknown>]>([
  ['a platform read', 2, () => platformApi.get('x')],
  ['a platform search', 2, () => platformApi.post('x', {}, { isRead: true })],
  ['a platform write', 1, () => platformApi.post('x')],
  ['a direct read', 2, () => fetchJson(URL)],
  ['a direct write', 1, () => fetchJson(URL, { body: {} })],
  ["a service's read", 2, () => service.get('/x')],
  ["a service's search", 2, () => service.post('/x', { body: {}, isRead: true })],
  ["a service's write", 1, () => service.delete('/x')],
])('sends %s that the phone has cut off, %d times in all', async (_what, times, ask) => {
  // The backend stays offline throughout, so the repeat fails as well. Reads and writes both end
  // in an error, and only the count tells them apart.
  backend.online = false;
  leaveApp();
  const outcome = ask().catch(error => error);
  await returnToApp(60_000);
  await pass(1000);
  expect(await outcome).toBeInstanceOf(Error);
  expect(backend.requests).toHaveLength(times);
});
