/*
 * Checks what `Logger` hands to the console: a value with a secret in it becomes a redacted text,
 * and any other value arrives as the same object. The console functions are replaced by spies,
 * whose arguments the tests read.
 */
import { RequestError } from '../requests/RequestError';
import { Logger } from './Logger';

const log = jest.spyOn(console, 'log');
beforeEach(() => log.mockReset());

// The address in the first case is encoded, with "%40" for "@", and must be found all the same.
it.each([
  ['a URL', 'GET /users?email=maya.b%40mail.test&page=1 failed'],
  ['the URL of a service', 'Cannot reach https://a.example/x?page=1&token=s3cret.t0k-en'],
  ['an error', new Error('No account for maya.b@mail.test')],
  [
    "a response's body",
    new RequestError(400, 'Refused', { sent: { authorization: 'Bearer s3cret.t0k-en' } }),
  ],
  ['an error within a record', { cause: [new Error('No account for maya.b@mail.test')] }],
  ['a record', { error: 'Authorization: bearer s3cret.t0k-en', user: [{ email: 'maya.b@mail.test' }] }],
])('keeps tokens and e-mail addresses in %s out of the log', (_name, value) => {
  Logger.log('Failed', value);
  // `Logger.log` passes the further values as one list, hence the inner brackets.
  const [tag, [text]] = log.mock.calls[0] as [string, [string]];
  expect(tag).toBe('Failed');
  expect(text).toContain('[redacted]');
  expect(text).not.toMatch(/maya|s3cret|t0k/);
});

// The number may follow "=", the encoded "%22%3A", or the three characters `":"` where JSON holds
// it as a string.
it.each([
  'GET /geo/hierarchy_from_coordinates/?latitude=40.6782&longitude=-73.9442 failed',
  'GET /feed?location=%7B%22latitude%22%3A40.6782%2C%22longitude%22%3A-73.9442%7D failed',
  { failed: { latitude: 40.6782, longitude: '-73.9442' } },
])('keeps out of the log where the user is: %j', value => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  Logger.error('Failed', value);
  expect(error).toHaveBeenCalledWith('Failed', expect.stringMatching(/latitude.*\[redacted\].*longitude/));
  expect(error.mock.lastCall?.[1]).not.toMatch(/40|73/);
});

it('logs everything else as it is, also what has no JSON', () => {
  const circular: Record<string, unknown> = { id: 7 };
  circular.self = circular;
  // "@ 12.50" has nothing before the "@" and so is no address. The circular record has only a
  // placeholder text, in which nothing is redacted, so the record itself is logged.
  const values = [new Error('Down'), { price: '@ 12.50' }, undefined, circular];
  Logger.log('Failed', ...values);
  expect(log.mock.calls).toEqual([['Failed', values]]);
});

it('is not held up by a long text', () => {
  // With fake timers `Date.now` would stand still and the measurement would prove nothing.
  jest.useRealTimers();
  const start = Date.now();
  // Each text begins a match over and over without completing a useful one. An expression that
  // searched the rest again from each letter would take quadratic time.
  for (const text of ['a', 'a.', 'Bearer ', '@a']) Logger.log(text.repeat(200_000));
  expect(Date.now() - start).toBeLessThan(5000);
  jest.useFakeTimers();
});
