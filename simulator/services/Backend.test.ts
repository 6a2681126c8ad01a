/*
 * Tests the simulated backend through its two entrances: `platform`, which resolves to decoded
 * data or rejects, and `fetch`, which gives a web response. The helpers ask as Maya and cast the
 * answers, since `platform` promises only `unknown`. One backend with one memory serves all the
 * tests, so what a test cancels or makes fail stays until a reset or a cleared fault.
 */
import { settings } from 'attendee-common/settings';
import { backend, type OrderRecord, orderIds, people } from 'simulator/services';

const { maya, jonas } = people;

interface OrderPage {
  orders: OrderRecord[];
  pagination: { has_more_items: boolean; continuation?: string };
}

const orderPage = (data: Record<string, string> = {}) =>
  backend.platform('GET', '/users/me/orders', { expand: 'event', ...data }, maya) as Promise<OrderPage>;

const order = (id: string) =>
  backend.platform('GET', `/orders/${id}`, { expand: 'attendees' }, maya) as Promise<OrderRecord>;

it.each(['users/me/orders/', '/users/me/orders', '/users/me/orders/?time_filter=current_future'])(
  'answers %s like any other way of writing it',
  async path => {
    // The third path names a filter that `orderPage` leaves out here, so equality also shows that
    // current and future orders are the default.
    expect(await backend.platform('GET', path, { expand: 'event' }, maya)).toEqual(await orderPage());
  },
);

it('gives every past order once, page by page, the latest first', async () => {
  const ends: string[] = [];
  const ids = new Set<string>();
  let page = await orderPage({ time_filter: 'past' });
  for (;;) {
    for (const { id, event, created } of page.orders) {
      ids.add(id);
      // An order without an event is placed by its creation time instead.
      ends.push(event?.end.utc ?? created);
    }
    const { continuation } = page.pagination;
    if (!continuation) break;
    page = await orderPage({ time_filter: 'past', continuation });
  }
  // The set drops repeats while `ends` has an entry for each row, so equal sizes mean that no
  // order came twice. The next check makes sure that more than one page was needed.
  expect(ids.size).toBe(ends.length);
  expect(ids.size).toBeGreaterThan(backend.orders.pageSize);
  expect(ends).toEqual([...ends].sort().reverse());
});

describe('an endpoint that was told to fail', () => {
  it('covers the paths below it, and leaves others alone', async () => {
    backend.faults.set('GET /orders', { status: 503 });
    await expect(order(orderIds.free)).rejects.toMatchObject({ code: '503' });
    expect((await orderPage()).orders).not.toHaveLength(0);
    backend.faults.clear('GET /orders');
    expect(await order(orderIds.free)).toMatchObject({ id: orderIds.free });
  });

  it('answers an error as an ordinary record, or not at all', async () => {
    // Unlike `status`, which makes the call reject, `statusCode` lets it resolve with the code
    // inside the record.
    backend.faults.set('GET /users/me/orders', { statusCode: 403 });
    expect(await orderPage()).toMatchObject({ status_code: 403 });
    backend.faults.set('GET /users/me/orders', 'network');
    await expect(orderPage()).rejects.toThrow('Network request failed');
  });

  it('answers what hung once the fault is cleared, with the user who had asked', async () => {
    backend.faults.set('GET /users/me/orders', 'hang');
    const answered = jest.fn();
    const late = orderPage().then(answered);
    // Another user's request runs to its end while the first one hangs. That gives a wrong early
    // answer time to arrive, and the last line then shows that the late answer belongs to Maya,
    // not to the latest caller.
    await backend.platform('GET', `/organizers/${1007 * 4101}`, {}, jonas);
    expect(answered).not.toHaveBeenCalled();
    backend.faults.clear();
    await late;
    expect(answered.mock.calls[0][0].orders[0].email).toBe(maya.email);
  });
});

it('shows in later answers what a user has done', async () => {
  await backend.platform('POST', `/orders/${orderIds.free}/cancel/`, {}, maya);
  expect((await order(orderIds.free)).attendees).toEqual([expect.objectContaining({ cancelled: true })]);
  backend.reset();
  expect((await order(orderIds.free)).attendees).toEqual([expect.objectContaining({ cancelled: false })]);
});

it('takes the answers that the page after the checkout asks for', async () => {
  const web = settings.webHosts.qa;
  const page = await backend.fetch(`${web}/checkout-external?order_id=${orderIds.pendingForm}`, {
    headers: { Authorization: `Bearer ${maya.token}` },
  });
  // The form's address is read from the page, not written here, so the test breaks if the page
  // stops offering one.
  const form = /<form action="(.+?)">/.exec(await page.text())?.[1];
  const thanks = await backend.fetch(`${web}${form}?order_id=${orderIds.pendingForm}`);
  expect(await thanks.text()).toContain('orderComplete');
  expect(await order(orderIds.pendingForm)).toMatchObject({ is_pending_order_form: false });
});

it('knows no other host than those of the settings', async () => {
  // A host without routes fails like a lost connection, not with a 404.
  await expect(backend.fetch('https://elsewhere.example/languages')).rejects.toThrow(
    'Network request failed',
  );
});
