/*
 * Drives the three transfer requests against a spied `fetch`, checking both what goes out (URL,
 * headers, body) and how replies turn into results or failure values. `respond` sets the reply
 * that later calls get, and the tests then read the first recorded call or the resolved result.
 * Failures are compared as resolved values because these functions catch their errors and return
 * them. The tests share the spies, the signed-in user and the simulated host's environment name,
 * so the setup has to clear old calls before each one.
 */
import { settings } from 'attendee-common/settings';
import { signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { unfilteredQuery } from './eventsQuery';
import { isHttpError, isTransferNotEnabled } from './failures';
import { getEvents, getOrderItems, startTransfer } from './transferClient';
import type { TransferStartBody } from './transferRecords';

const { token } = people.maya;
const ticket = { order: '5', attendee: '7' };
const query = unfilteredQuery('5', '7');
const body = { eid: 9, team_token: false } as TransferStartBody;

const fetch = jest.spyOn(globalThis, 'fetch');
const log = jest.spyOn(console, 'log');
/**
 * Builds a new Response for each call, since a body can be read only once.
 */
const respond = (json: unknown, status = 200) =>
  fetch.mockImplementation(async () => Response.json(json, { status }));

// Signing in comes before the resets, so that `mock.calls[0]` is the first call of the test
// itself. A reset also drops the mocked reply, so the default one is set last.
beforeEach(async () => {
  await signIn(people.maya);
  fetch.mockReset();
  log.mockReset();
  respond({});
});

it.each([
  ['prod', settings.apiHosts.prod],
  ['stag', settings.apiHosts.qa],
  ['dev', settings.apiHosts.qa],
])('asks for events in "%s" with the token last and no absent filters', async (environment, base) => {
  host.state.environmentName = environment;
  await getEvents({ ...query, name: undefined, sort_by: 'start_date' });
  expect(fetch.mock.calls[0]?.[0]).toBe(
    `${base}/v3/orders/5/attendees/7/transferrable_events/?page=1&page_size=10&sort_by=start_date&token=${token}`,
  );
  expect(fetch.mock.calls[0]?.[1]?.headers).not.toHaveProperty('Authorization');
});

it('keeps ids inside their path segments', async () => {
  // Unescaped, "../5" would climb out of its segment, "?" would start the query early and "#"
  // would cut off the rest of the URL, token included.
  await getOrderItems({ order: '../5', attendee: '7?x', event: '9#' });
  expect(fetch.mock.calls[0]?.[0]).toContain('/mytickets/..%2F5/7%3Fx/transfer/9%23/tickets/?token=');
});

it('starts a transfer with the token in query and header, and matching CSRF cookie and header', async () => {
  await startTransfer({ ...ticket, body });
  const [url, request] = fetch.mock.calls[0] ?? [];
  const headers = request?.headers as Record<string, string>;
  const page = `${settings.webHosts.qa}/mytickets/5/7/transfer/`;
  expect(url).toBe(`${page}start/?token=${token}`);
  expect(request).toMatchObject({ method: 'POST', credentials: 'omit', body: JSON.stringify(body) });
  // The cookie is compared with the header that was really sent, so the test demands a match and
  // not a certain value.
  expect(headers).toMatchObject({
    'Content-Type': 'application/json',
    Cookie: `csrftoken=${headers['X-CsrfToken']}`,
    Referer: page,
    Authorization: `Bearer ${token}`,
  });
});

const REFUSED = { message: 'Transfer was a failure' };

it.each([
  [{ success: false, redirect_url: 'https://a.example' }, REFUSED],
  [{ redirect_url: 'https://a.example' }, REFUSED],
  [null, REFUSED],
  [{ success: true }, expect.any(Error)],
  [{ success: true, redirect_url: 'javascript:alert(1)' }, expect.any(Error)],
])('counts %j as a failed transfer, and as refused only without success', async (response, failure) => {
  // The first three replies lack `success: true` and give the refusal. The last two claim success
  // without a usable web address, so they give an Error instead.
  respond(response);
  expect(await startTransfer({ ...ticket, body })).toEqual(failure);
});

it('reads a 403 as "not enabled" only for the event list', async () => {
  respond({}, 403);
  expect(isTransferNotEnabled(await getEvents(query))).toBe(true);
  expect(isHttpError(await getOrderItems({ ...ticket, event: 9 }))).toBe(true);
});

it('leaves out an unreadable event but still counts it for paging', async () => {
  // The reply has no count of its own, so 2 is the number of raw entries. `useGetEvents` compares
  // it with the page size, and counting only readable events could end the paging too early.
  respond({ transferrable_events: [{ event_name: 'No id' }, { event_id: 3, event_name: null }] });
  expect(await getEvents(query)).toEqual({
    transferrable_events: [{ event_id: 3, event_name: '', start_date: '', remaining_capacity: 0 }],
    object_count: 2,
  });
});

it('never logs the token', async () => {
  // The message repeats the whole URL, which ends with the token, so an error text could carry it
  // into the log.
  fetch.mockImplementation(async url => Promise.reject(new Error(`Cannot reach ${url}`)));
  await startTransfer({ ...ticket, body });
  expect(log).toHaveBeenCalledWith('Request failed:', [
    expect.stringMatching(/^Cannot reach .*\[redacted\]$/),
  ]);
  expect(JSON.stringify(log.mock.calls)).not.toContain(token);
});
