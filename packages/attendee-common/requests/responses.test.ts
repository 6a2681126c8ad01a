/*
 * Checks what a caller gets from the two ways of sending: `platformApi`, answered here by
 * overrides of the host's bridge, and `fetchJson`, answered by a mock in the place of the global
 * `fetch`. Both must hand over the parsed response, or reject with a failure that carries status
 * and body. `statusOf` is tested between them, because failures arrive in several shapes. The mock
 * is emptied before each direct request, and the real `fetch` is put back at the end.
 */
import { host } from 'simulator/host';
import { fetchJson } from './fetchJson';
import { platformApi } from './platformApi';
import { statusOf } from './RequestError';

describe.each(['get', 'post'] as const)('a platform %s', method => {
  it.each([{ orders: [] }, null])('returns the response %j', async response => {
    host.override('HTTPClientBridge', method, async () => response as never);
    await expect(platformApi[method]('/orders/')).resolves.toEqual(response);
  });

  // The host's promise resolves here, so it is `platformApi` that has to recognise the record and
  // reject.
  it('rejects when the response is an error record', async () => {
    const body = { status_code: 403, error: 'NOT_AUTHORIZED', error_description: 'Not yours.' };
    host.override('HTTPClientBridge', method, async () => body);
    await expect(platformApi[method]('/orders/')).rejects.toMatchObject({
      status: 403,
      message: 'Not yours.',
      body,
    });
  });
});

// A status may stand on the failure, on its `response`, or as digits in a text `code`. Other codes
// must give undefined rather than NaN.
it.each([
  [{ status: 404 }, 404],
  [{ response: { status: 500 } }, 500],
  [{ code: '404' }, 404],
  [{ code: 'EUNSPECIFIED' }, undefined],
  [new Error('no network'), undefined],
  [undefined, undefined],
])('reads the status of the failure %j', (error, status) => {
  expect(statusOf(error)).toBe(status);
});

describe('a direct request', () => {
  const platformFetch = globalThis.fetch;
  const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>();
  beforeEach(() => {
    globalThis.fetch = fetchMock.mockReset();
  });
  afterAll(() => {
    globalThis.fetch = platformFetch;
  });

  it('sends token and body, and returns the parsed JSON', async () => {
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
    fetchMock.mockResolvedValue(new Response(null, { status: 204 }));
    await expect(fetchJson('https://a.example', { token: '' })).resolves.toBeUndefined();
    expect(fetchMock.mock.calls[0]?.[1]?.headers).toEqual({ Accept: 'application/json' });
  });

  it('returns a text only to those who accept it', async () => {
    // Builds a new response for each call, because a body can be read only once and this test
    // sends twice.
    fetchMock.mockImplementation(
      async () => new Response('Busy', { headers: { 'content-type': 'text/plain' } }),
    );
    await expect(fetchJson('https://a.example', { acceptsText: true })).resolves.toBe('Busy');
    await expect(fetchJson('https://a.example')).rejects.toThrow(SyntaxError);
  });

  // A body that is no JSON is kept as text, so the parsing error doesn't hide the status.
  it.each([
    ['{"error":"gone"}', { error: 'gone' }],
    ['<html>', '<html>'],
  ])('fails on an error status with the response body: %s', async (text, body) => {
    fetchMock.mockResolvedValue(new Response(text, { status: 410 }));
    await expect(fetchJson('https://a.example')).rejects.toMatchObject({ status: 410, body });
  });

  const untilAborted: typeof fetch = (_url, init) =>
    new Promise((_resolve, reject) => {
      init?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
    });

  it("aborts with the caller's signal", async () => {
    fetchMock.mockImplementation(untilAborted);
    const controller = new AbortController();
    // Expects the rejection before the abort, so that it is never unhandled.
    const rejection = expect(fetchJson('https://a.example', { signal: controller.signal })).rejects.toThrow(
      'Aborted',
    );
    controller.abort();
    await rejection;
    // A timer left over would mean that the time limit outlives its request.
    expect(jest.getTimerCount()).toBe(0);
  });
});
