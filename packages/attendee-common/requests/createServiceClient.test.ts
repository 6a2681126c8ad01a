/*
 * Checks which URL and token a service client sends, and what its errors reveal, with `fetch`
 * mocked and the simulated host supplying environment and user. Tests change `host.state` or sign
 * users in, then read the recorded call. The last group puts the token into the URL and expects it
 * to be redacted in each kind of failure.
 */
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { pass, signIn } from '../testing';
import { createServiceClient } from './createServiceClient';

const hosts = { qa: 'https://qa.example', prod: 'https://prod.example' };
/**
 * The slash gives the token several spellings: `se/cret` as it is, `se%2Fcret` in a URL and
 * `se\/cret` in escaped JSON.
 */
const user = { ...people.maya, token: 'se/cret' };
const originalFetch = globalThis.fetch;
const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>();

beforeEach(() => {
  // Each call gets a new response, because a body can be read only once.
  globalThis.fetch = fetchMock.mockReset().mockImplementation(async () => new Response('{"id":1}'));
});
afterAll(() => {
  globalThis.fetch = originalFetch;
});

function lastRequest() {
  const [url, init] = fetchMock.mock.calls.at(-1) ?? [];
  // `Headers` finds the name in any case and gives null, not undefined, when it is absent. The
  // table of token cases relies on that null.
  return { url, authorization: new Headers(init?.headers).get('Authorization') };
}

it('picks the host anew for each request', async () => {
  const client = createServiceClient({ hosts, basePath: '/v1' });
  await expect(client.get('/x')).resolves.toEqual({ id: 1 });
  // The same client is used on both sides of this change, so an environment remembered from its
  // creation would show up here.
  host.state.environmentName = 'prod';
  await client.delete('/x');
  await client.put('/x', { environment: 'qa' });
  expect(fetchMock.mock.calls.map(([url, init]) => `${init?.method} ${url}`)).toEqual([
    'GET https://qa.example/v1/x',
    'DELETE https://prod.example/v1/x',
    'PUT https://qa.example/v1/x',
  ]);
});

it('sends nothing in an unknown environment unless there is a default host', async () => {
  host.state.environmentName = 'stag';
  await expect(createServiceClient({ hosts }).get('/x')).rejects.toThrow('Unknown environment: stag');
  expect(fetchMock).not.toHaveBeenCalled();
  await createServiceClient({ hosts, defaultHost: hosts.qa }).get('/x');
  expect(lastRequest().url).toBe('https://qa.example/x');
});

// The columns are the client's config, the request, whether a user is signed in, the query
// expected after `page=2`, and the `Authorization` header. A request's `tokenIn` wins over the
// config's, and the guest token steps in only where there is no user token.
it.each([
  [{}, {}, true, '', 'Bearer se/cret'],
  [{}, {}, false, '', null],
  [{}, { token: null }, true, '', null],
  [{}, { token: 'given' }, true, '', 'Bearer given'],
  [{ tokenIn: 'query' }, {}, true, '&token=se%2Fcret', null],
  [{ tokenIn: 'query' }, {}, false, '', null],
  [{ tokenIn: 'query' }, { tokenIn: 'both' }, true, '&token=se%2Fcret', 'Bearer se/cret'],
  [{ tokenIn: 'none' }, {}, true, '', null],
  [{ guestToken: 'GUEST' }, {}, false, '', 'Bearer GUEST'],
  [{ guestToken: 'GUEST' }, {}, true, '', 'Bearer se/cret'],
] as const)(
  'places the token for %j and %j, signed in: %s',
  async (config, request, signedIn, query, authorization) => {
    if (signedIn) host.state.user = user;
    await createServiceClient({ hosts, ...config }).get('/x', { params: { page: 2 }, ...request });
    expect(lastRequest()).toEqual({ url: `https://qa.example/x?page=2${query}`, authorization });
  },
);

it('sends nothing when the user changes while it waits for the token', async () => {
  await signIn(people.maya);
  // The user is read when the five seconds are over, not when the token is asked for. By then it
  // is the next user's token, which must not carry the first user's request.
  host.override(
    'AuthenticationBridge',
    'getAuthenticationToken',
    () => new Promise(resolve => setTimeout(() => resolve(host.state.user?.token), 5000)),
  );
  // The handler is attached at once, because the rejection may come before the test awaits the
  // outcome.
  const outcome = createServiceClient({ hosts })
    .post('/x', { body: {} })
    .catch(error => error.name);
  await signIn(people.jonas);
  await pass(10_000);
  expect(await outcome).toBe('AccountChangedError');
  expect(fetchMock).not.toHaveBeenCalled();
});

it('keeps a bearer token out of an error response that quotes the header', async () => {
  host.state.user = user;
  // With the token in the header, only the whole phrase "Bearer se/cret" is replaced, so the word
  // "Bearer" stays in the expected text.
  fetchMock.mockImplementation(async () => new Response('Rejected: Bearer se/cret', { status: 401 }));
  const text = 'Rejected: Bearer [redacted]';
  await expect(createServiceClient({ hosts }).get('/x')).rejects.toMatchObject({ body: text, raw: { text } });
});

describe('with the token in the URL', () => {
  function send() {
    host.state.user = user;
    return createServiceClient({ hosts, tokenIn: 'query' }).get('/x');
  }

  it('reports status and body of an error response without it', async () => {
    // The service quotes the address it was asked for, so the body contains the encoded spelling
    // of the token.
    fetchMock.mockImplementation(
      async url => new Response(JSON.stringify({ url }), { status: 404, statusText: 'Not Found' }),
    );
    const body = { url: 'https://qa.example/x?token=[redacted]' };
    await expect(send()).rejects.toMatchObject({
      status: 404,
      body,
      raw: { statusText: 'Not Found', text: JSON.stringify(body) },
    });
  });

  it('keeps it out of an error response that escapes it, and out of its status text', async () => {
    // The body arrives as `se\/cret`, which a search of the raw text for `se/cret` would miss. It
    // is found because the values are redacted after parsing, and the text is then written anew
    // from them.
    fetchMock.mockImplementation(
      async () => new Response('{"tokens":["se\\/cret"]}', { status: 401, statusText: 'No se/cret' }),
    );
    const error = await send().catch(failure => failure);
    expect(error).toMatchObject({
      body: { tokens: ['[redacted]'] },
      raw: { statusText: 'No [redacted]', text: '{"tokens":["[redacted]"]}' },
    });
  });

  it('keeps it out of a network error', async () => {
    fetchMock.mockImplementation(url => Promise.reject(new TypeError(`Cannot reach ${url}`)));
    // The error keeps its name but is a new object, since the stack of the old one repeats its
    // message. "cret" would match the plain and the encoded spelling alike.
    await expect(send()).rejects.toMatchObject({
      name: 'TypeError',
      message: 'Cannot reach https://qa.example/x?token=[redacted]',
      stack: expect.not.stringContaining('cret'),
    });
  });
});
