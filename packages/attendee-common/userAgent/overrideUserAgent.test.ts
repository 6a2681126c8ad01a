/*
 * Puts a fake platform function in the place of fetch, lets overrideUserAgent wrap it and checks
 * which headers reach the fake. The host is asked during overrideUserAgent, so a test that changes
 * the host's answer does so before that call.
 */
import { host } from 'simulator/host';
import { overrideUserAgent } from './overrideUserAgent';
import { restoreFetch } from './restoreFetch';

const platformFetch = jest.fn(async (_resource: RequestInfo, _options?: RequestInit) => new Response());
const sentHeaders = () => platformFetch.mock.lastCall?.[1]?.headers;

beforeEach(() => {
  // overrideUserAgent wraps whatever it finds, so without this the wrappers of earlier tests would
  // pile up.
  globalThis.fetch = platformFetch;
});

it("sends a placeholder until the host has answered, then the host's user agent", async () => {
  host.override('HTTPClientBridge', 'getUserAgent', async () => 'QuorviaAttendee/9.1 phone');
  overrideUserAgent();
  // Runs before the host's promise can settle, so the placeholder is certain here.
  await fetch('https://a.test');
  expect(platformFetch).toHaveBeenLastCalledWith('https://a.test', {
    headers: { 'User-Agent': 'QuorviaAttendee/XXX XXX/XXX' },
  });
  // Advancing by zero still lets waiting promises finish, and with them the host's answer.
  await jest.advanceTimersByTimeAsync(0);
  await fetch('https://a.test');
  expect(sentHeaders()).toEqual({ 'User-Agent': 'QuorviaAttendee/9.1 phone' });
});

it('keeps the placeholder when the host fails, and passes a failed request on', async () => {
  host.override('HTTPClientBridge', 'getUserAgent', () => Promise.reject(new Error('no answer')));
  overrideUserAgent();
  platformFetch.mockRejectedValueOnce(new Error('offline'));
  await expect(fetch('https://a.test')).rejects.toThrow('offline');
  expect(sentHeaders()).toEqual({ 'User-Agent': 'QuorviaAttendee/XXX XXX/XXX' });
});

// The three shapes that fetch accepts for headers. The caller's user agent comes in different
// cases, and each must give way to one "User-Agent".
it.each([
  ['a record', { accept: 'text/html', 'user-agent': 'mine' }],
  [
    'pairs',
    [
      ['accept', 'text/html'],
      ['User-Agent', 'mine'],
    ] as [string, string][],
  ],
  ['a headers object', new Headers({ Accept: 'text/html', 'User-Agent': 'mine' })],
])(
  'replaces the user agent of a caller who gives %s, and keeps the other headers',
  async (_what, headers) => {
    host.override('HTTPClientBridge', 'getUserAgent', () => Promise.reject(new Error('no answer')));
    overrideUserAgent();
    const options = { method: 'POST', headers };
    await fetch('https://a.test', options);
    expect(platformFetch.mock.lastCall?.[1]).toEqual({
      method: 'POST',
      headers: { accept: 'text/html', 'User-Agent': 'QuorviaAttendee/XXX XXX/XXX' },
    });
    // The caller may use the options again, so the wrapper must work on a copy.
    expect(options.headers).toBe(headers);
  },
);

it("is back in place after a library has put the platform's function there", async () => {
  overrideUserAgent();
  // Plays the library that overwrites the wrapper.
  globalThis.fetch = platformFetch;
  restoreFetch();
  await fetch('https://a.test');
  expect(sentHeaders()).toHaveProperty('User-Agent');
});

// Both values are falsy; an empty user agent must no more be sent than a missing one.
it.each([null, ''])('keeps the placeholder when the host returns %j', async value => {
  host.override('HTTPClientBridge', 'getUserAgent', async () => value);
  overrideUserAgent();
  await jest.advanceTimersByTimeAsync(10);
  await fetch('https://a.test');
  expect(sentHeaders()).toEqual({ 'User-Agent': 'QuorviaAttendee/XXX XXX/XXX' });
});
