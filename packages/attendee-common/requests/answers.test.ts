/*
 * Checks how an answer turns into a result or a failure, for platform promises and for direct
 * requests. The platform cases wrap a settled promise, so they need no network. The direct cases
 * share one mocked `fetch`, which is reset before each test and gives way to the real one after
 * the last.
 */
import { fetchJson } from './fetchJson';
import { platformAnswer } from './platformAnswer';
import { statusOf } from './RequestError';

describe('an answer of the platform', () => {
  it('passes when it is a success', async () => {
    await expect(platformAnswer(Promise.resolve({ orders: [] }))).resolves.toEqual({ orders: [] });
    // Null has the type "object" too, so it must be ruled out before `in` looks for `status_code`,
    // which would throw on null.
    await expect(platformAnswer(Promise.resolve(null))).resolves.toBeNull();
  });

  it('fails when it is a record of an error', async () => {
    // The promise resolves although it stands for a failure. `status_code` alone marks it, and
    // `error_description` becomes the message.
    const answer = { status_code: 403, error: 'NOT_AUTHORIZED', error_description: 'Not yours.' };
    await expect(platformAnswer(Promise.resolve(answer))).rejects.toMatchObject({
      status: 403,
      message: 'Not yours.',
      body: answer,
    });
  });
});

// The last case matters because any value can be thrown: `statusOf` puts an empty object in place
// of undefined before it takes the fields out.
it.each([
  [{ status: 404 }, 404],
  [{ response: { status: 500 } }, 500],
  [new Error('no network'), undefined],
  [undefined, undefined],
])('reads the status of the failure %j', (error, status) => {
  expect(statusOf(error)).toBe(status);
});

describe('a direct request', () => {
  const platformFetch = globalThis.fetch;
  const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
  beforeEach(() => {
    // `mockReset` also drops the implementation that the previous test set, and returns the mock
    // itself.
    globalThis.fetch = fetchMock.mockReset();
  });
  afterAll(() => {
    globalThis.fetch = platformFetch;
  });

  it('sends token and body, and answers the decoded JSON', async () => {
    // No method is passed below, so it is the body that makes this a POST.
    fetchMock.mockResolvedValue(new Response('{"id":1}'));
    await expect(fetchJson('https://a.example/x', { token: 't', body: { a: 1 } })).resolves.toEqual({
      id: 1,
    });
    expect(fetchMock).toHaveBeenCalledWith(
      'https://a.example/x',
      expect.objectContaining({
        method: 'POST',
        body: '{"a":1}',
        headers: {
          Accept: 'application/json',
          'Content-Type': 'application/json',
          Authorization: 'Bearer t',
        },
      }),
    );
  });

  it('sends no empty token', async () => {
    // A 204 response has no body. Its text is empty, which must become undefined, because
    // `JSON.parse('')` would throw.
    fetchMock.mockResolvedValue(new Response(null, { status: 204 }));
    await expect(fetchJson('https://a.example', { token: '' })).resolves.toBeUndefined();
    expect(fetchMock.mock.calls[0]?.[1]?.headers).toEqual({ Accept: 'application/json' });
  });

  // The second text is not JSON, so parsing fails and the text itself becomes the body.
  it.each([
    ['{"error":"gone"}', { error: 'gone' }],
    ['<html>', '<html>'],
  ])('fails on an error status with what the service said: %s', async (text, body) => {
    fetchMock.mockResolvedValue(new Response(text, { status: 410 }));
    await expect(fetchJson('https://a.example')).rejects.toMatchObject({ status: 410, body });
  });

  // Like a real request without an answer, this settles only through its signal, so a missing
  // abort would leave the test hanging.
  const untilAborted: typeof fetch = (_address, init) =>
    new Promise((_resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });

  it('gives up when the time is over', async () => {
    fetchMock.mockImplementation(untilAborted);
    // The expectation is attached before the clock moves, so the rejection finds a handler.
    // Awaiting it here would block, since time advances only afterwards.
    const answer = expect(fetchJson('https://a.example', { timeoutMs: 5000 })).rejects.toMatchObject({
      status: 408,
    });
    jest.advanceTimersByTime(5000);
    await answer;
  });

  it("stops when its caller's signal says so", async () => {
    fetchMock.mockImplementation(untilAborted);
    const controller = new AbortController();
    const answer = expect(fetchJson('https://a.example', { signal: controller.signal })).rejects.toThrow(
      'Aborted',
    );
    controller.abort();
    await answer;
    // The abort ends the request long before its time limit, whose timer must not stay behind.
    expect(jest.getTimerCount()).toBe(0);
  });
});
