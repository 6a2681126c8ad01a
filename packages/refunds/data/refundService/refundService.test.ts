/*
 * Exercises the refund calls against a simulated backend and host: the request headers, token
 * secrecy, failure messages, eligibility and the conversion of amounts. Tests that need a certain
 * reply register it with respond before making the call, and the pure mappers are called directly.
 * Each test signs in afresh with the console silenced, and all spies are restored afterwards.
 */
import { settings } from 'attendee-common/settings';
import { signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { itemResponse, respond, SERVICE } from '../../testing';
import { fromStatusCostDto } from '../eligibility/fromOrderInfoDto';
import { getOrderStatus } from '../eligibility/getOrderStatus';
import { handleError } from './handleError';
import { mapToRefundRequestDetails } from './mapToRefundRequestDetails';
import { getPaymentMethod, getRefundReasons } from './refundService';

beforeEach(async () => {
  // Silences the log and also records it, which the token test below relies on.
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await signIn(people.maya);
});
afterEach(() => jest.restoreAllMocks());

it('sends the token both ways, and the language', async () => {
  await getRefundReasons();
  // The token is expected both in the request data and as a bearer header.
  expect(backend.requestsTo(`GET ${SERVICE}/reasons`)).toMatchObject([
    {
      host: settings.webHosts.qa,
      data: { token: people.maya.token },
      headers: { authorization: `Bearer ${people.maya.token}`, 'accept-language': 'en-US,en;q=0.9,en;q=0.8' },
    },
  ]);
});

it('never logs the token', async () => {
  const { token } = people.maya;
  const fetch = jest.spyOn(globalThis, 'fetch');
  // Both fake replies echo the request URL, one in a rejection and the other in a response body;
  // the second also repeats the token as its status text.
  fetch.mockImplementationOnce(async url => Promise.reject(new Error(`Cannot reach ${url}`)));
  fetch.mockImplementationOnce(async url => new Response(String(url), { status: 500, statusText: token }));
  // The array runs the calls one after the other, so the first gets the rejection and the second
  // the status 500.
  const failures = [await getRefundReasons(), await getRefundReasons()];
  const logged = jest.mocked(console.log).mock.calls;
  expect(logged).toHaveLength(3);
  // The returned failures are searched together with the log, since their messages are meant for
  // analytics.
  expect(JSON.stringify([failures, logged])).not.toContain(token);
});

it('keeps an order id inside its path segment', async () => {
  // The slash and the question mark must arrive encoded. Left raw, the id would turn the path into
  // /reasons with a query.
  respond('/payments/..%2Freasons%3Fa', { methodDescription: 'Cash' });
  expect(await getPaymentMethod('../reasons?a')).toBe('Cash');
});

describe('the message of a failure', () => {
  const apiError = { errorId: 'E1', errorMessage: 'Bad' };

  // The first API error wins, but only if all entries are API errors; other bodies are printed
  // after the status. HTML is not JSON, so only the prefix is checked, as the parser's wording
  // varies between engines. In the last case the token in the body must come out redacted.
  it.each([
    [[apiError, { errorId: 'E2', errorMessage: 'Worse' }], 'E1 - Bad'],
    [apiError, 'E1 - Bad'],
    [[apiError, 1], '500 - [{"errorId":"E1","errorMessage":"Bad"},1]'],
    [[], '500 - []'],
    ['"oops"', '500 - oops'],
    ['<html>', expect.stringMatching(/^Unknown API error - ./)],
    [{ url: `?token=${people.maya.token}` }, '500 - {"url":"?token=[redacted]"}'],
  ])('describes the body %j', async (body, message) => {
    respond('/reasons', body, 500);
    expect(await getRefundReasons()).toEqual({ message });
  });

  it.each([
    [new Error('Network request failed'), 'Network request failed'],
    [null, 'Unknown error'],
  ])('is that of %s', (error, message) => expect(handleError(error)).toEqual({ message }));
});

describe('eligibility', () => {
  // One item is checked against the single-ticket flag, two against the multi-ticket flag.
  const [one, two] = [[itemResponse('1')], [itemResponse('1'), itemResponse('2')]];
  const [SINGLE, MULTI] = ['enable_refund_requests', 'enable_multi_refund_requests'];

  // The last three cases switch the flag on and still expect false: it is not enough without
  // tickets, with hidden amounts or for an isLos order.
  it.each([
    ['one ticket', { items: one }, SINGLE, true],
    ['two tickets', { items: two }, MULTI, true],
    ['one ticket with the other flag', { items: one }, MULTI, false],
    ['two tickets with the other flag', { items: two }, SINGLE, false],
    ['no tickets', { items: [] }, SINGLE, false],
    ['hidden amounts', { items: one, displaySummary: false }, SINGLE, false],
    ['isLos', { items: one, isLos: true }, SINGLE, false],
  ])('with %s', async (_, fields, flag, eligible) => {
    host.state.featureFlags[flag] = true;
    respond('/orders/7', { id: '7', displaySummary: true, isLos: false, ...fields });
    const status = getOrderStatus('7');
    // The call is started, the fake clock moved and only then the result awaited. Awaiting first
    // would hang if the call waits for a timer.
    await jest.advanceTimersByTimeAsync(50);
    expect(await status).toMatchObject({ id: '7', eligible });
  });

  // Missing items fail, and so does a second ticket without fees: the order is refused as a whole
  // instead of shrinking to its one readable ticket.
  it.each([undefined, [...one, { ...itemResponse('2'), totalFees: null }]])(
    'fails for the items %j',
    async items => {
      respond('/orders/7', { id: '7', displaySummary: true, items });
      const status = getOrderStatus('7');
      await jest.advanceTimersByTimeAsync(50);
      expect(await status).toEqual({ message: expect.any(String) });
    },
  );
});

// The precision shapes major_value alone: 1234 with 2 gives 12.34 and with 3 gives 1.234. A
// fraction is cut off (2.7 counts as 2), and a missing or negative precision counts as 0. The
// display text follows the currency.
it.each([
  ['USD', 2, '$12.34', '12.34'],
  ['USD', 2.7, '$12.34', '12.34'],
  ['JPY', undefined, '¥1,234', '1234'],
  ['JPY', -1, '¥1,234', '1234'],
  ['KWD', 3, 'KWD\u00a01.234', '1.234'],
])(
  'reads 1234 minor units of %s with the precision %s',
  (currency, currencyPrecision, display, major_value) => {
    expect(fromStatusCostDto({ amount: 1234, currency, currencyPrecision })).toEqual({
      display,
      currency,
      value: 1234,
      major_value,
    });
  },
);

it('formats the summary of a request, a zero fee included', () => {
  const types = { a: { name: 'A', number: 2, total: 5000 }, b: { name: 'B', number: 1, total: 100 } };
  const summary = { types, currency: 'JPY', subtotal: 5100, fee: 0, total: 5100 };
  // The count is 2 + 1 = 3. The status 'refunded' is not a recognised one and the payment has a
  // name but no e-mail address, so both come out undefined, which toEqual treats like a missing
  // key.
  expect(mapToRefundRequestDetails({ request: 9, status: 'refunded', payment: 'Maya', summary })).toEqual({
    id: 9,
    request: 9,
    number: 3,
    summary: {
      types: { a: { ...types.a, total: '¥5,000' }, b: { ...types.b, total: '¥100' } },
      subtotal: '¥5,100',
      fee: '¥0',
      total: '¥5,100',
    },
  });
});
