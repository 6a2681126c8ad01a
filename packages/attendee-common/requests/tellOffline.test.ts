/*
 * Checks when a failed write may count as never sent: the phone was offline from before the
 * request until its failure, and no status came back. The last test takes the same question
 * through `platformApi`.
 */
import { setConnected } from '../testing';
import { platformApi } from './platformApi';
import { isOutcomeUnknown, RequestError } from './RequestError';
import { tellOffline } from './tellOffline';

const lost = new TypeError('Network request failed');

it.each([
  ['the connection was lost meanwhile', [true, false], lost, true],
  ['the phone called itself offline only at first', [false, true], lost, true],
  ['there was no connection at any time', [false], lost, false],
  ['a gateway responded although the phone called itself offline', [false], new RequestError(502, ''), true],
])('when %s', async (_case, [before = true, after], error, isUnknown) => {
  await setConnected(before);
  const failure = await tellOffline(async () => {
    // Changes the connection while the request is under way; without a second entry it stays as it
    // was.
    if (after !== undefined) await setConnected(after);
    throw error;
  }).catch(reason => reason);
  expect(isOutcomeUnknown(failure)).toBe(isUnknown);
});

it('knows that the host has sent nothing', async () => {
  await setConnected(false);
  const failure = await platformApi.post('/x/').catch(reason => reason);
  expect(isOutcomeUnknown(failure)).toBe(false);
});
