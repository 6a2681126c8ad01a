/*
 * Checks when a failed write still counts as made: only if its outcome is unknown, the same user
 * is signed in and the check confirms it.
 */
import { people } from 'simulator/services';
import { signIn } from '../testing';
import { confirmWrite } from './confirmWrite';
import { RequestError } from './RequestError';

/**
 * It carries neither a status nor a code, so the outcome of the write counts as unknown.
 */
const lost = new TypeError('Network request failed');

// In the last case `wasMade` would say yes, but a 400 is a definite answer and the check is not
// consulted.
it.each([
  ['lost its response, but was made', lost, async () => true, undefined],
  ['lost its response and was not made', lost, async () => false, lost],
  ['lost its response, and so did the check', lost, () => Promise.reject(new Error('No network')), lost],
  ['was refused', new RequestError(400, 'Refused'), async () => true, 'Refused'],
])('tells the outcome of a write that %s', async (_case, failure, wasMade, expected) => {
  const outcome = confirmWrite(() => Promise.reject(failure), wasMade);
  if (expected) await expect(outcome).rejects.toThrow(expected);
  else await outcome;
});

it('asks nothing about the next user', async () => {
  await signIn(people.maya);
  // The write below replaces this with its own `reject`, so the test can fail it after the second
  // sign-in.
  let fail = (_reason: Error) => {};
  const wasMade = jest.fn(async () => true);
  const outcome = confirmWrite(() => new Promise((_resolve, reject) => (fail = reject)), wasMade);
  await signIn(people.jonas);
  fail(lost);
  await expect(outcome).rejects.toBe(lost);
  expect(wasMade).not.toHaveBeenCalled();
});
