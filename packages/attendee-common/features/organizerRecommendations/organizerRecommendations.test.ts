/*
 * Follows a user's past orders on their way to recommended organizers, against a simulated host
 * and backend. Orders are read page by page, reduced to organizers whom the user visited within
 * the last year and doesn't follow, and then completed with a logo and a badge. The groups check
 * these steps one by one, and the last two tests run the whole chain. Since the clock stands at a
 * fixed noon, the date limits can be tested to the second.
 */
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { getOrganizerProfileData } from './getOrganizerProfileData';
import { getEligibleOrganizers, getOrganizerRecommendations } from './getOrganizerRecommendations';
import { getPastOrders, type PastOrder } from './getPastOrders';

/**
 * The same labels serve each call that takes them here, so that expected reports can name 'Feed',
 * 'call', 'done' and 'failed' directly.
 */
const config = { featureName: 'Feed', traceLabel: 'call', successAction: 'done', errorAction: 'failed' };
const { boilerHouse } = organizers;

// The order matters: the timers advance so that work started by the sign-in can run, then the
// clock is set, and the call log is emptied last. Otherwise calls made by the sign-in would count
// among a test's own reports.
beforeEach(async () => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  host.signIn(people.jonas);
  await jest.advanceTimersByTimeAsync(10);
  jest.setSystemTime(new Date('2026-06-15T12:00:00Z'));
  host.calls = [];
});
afterEach(() => jest.restoreAllMocks());

/** What the host's diagnostics got: the traces' ends and the actions, by their labels. */
const reports = () =>
  host.calls
    .filter(({ module }) => module === 'DevTrackerBridge')
    .map(({ method, args }) => {
      // A trace carries `variable` and an action carries `attributes`, so the fourth item is
      // 'network' for the former and the logged record for the latter.
      const { feature, label, variable, attributes } = args[0] as Record<string, unknown>;
      return [method, feature, label, variable ?? attributes];
    });

describe('past orders', () => {
  // Maya has 62 orders. Pages of 100 need one request, pages of 40 need two (40 + 22), and pages
  // of 20 end after two requests with 40 orders and the limit reported. `pagesRetrieved` comes out
  // as the number of answers that promised more: 0, 1 and 2.
  it.each([
    [100, 1, { orderCount: 62, pagesRetrieved: 0, hitPaginationLimit: false }],
    [40, 2, { orderCount: 62, pagesRetrieved: 1, hitPaginationLimit: false }],
    [20, 2, { orderCount: 40, pagesRetrieved: 2, hitPaginationLimit: true }],
  ])('are read in pages of %i with %i requests', async (pageSize, requests, attributes) => {
    host.state.user = people.maya;
    backend.orders.pageSize = pageSize;
    expect(await getPastOrders(config)).toHaveLength(attributes.orderCount);
    const asked = {
      time_filter: 'past',
      expand: 'attendees,event.organizer',
      ignore_pending_order_form: 'true',
    };
    // The second request repeats all parameters and adds the token, such as `from-40`. `slice`
    // cuts the expected list to the number of requests, so one request too many fails the test as
    // well.
    expect(backend.requestsTo('GET /users/me/orders').map(({ data }) => data)).toEqual(
      [asked, { ...asked, continuation: `from-${pageSize}` }].slice(0, requests),
    );
    expect(reports().at(-1)).toEqual(['logAction', 'Feed', 'done', attributes]);
  });

  it('end where the platform promises more and does not say how to get it', async () => {
    host.override('HTTPClientBridge', 'get', async () => ({
      // What isn't an order is left out.
      orders: [{}, null, 'order'],
      pagination: { has_more_items: true },
    }));
    // An empty record still passes as an order, while null and a string don't. What an order has
    // to contain is decided later, by `getEligibleOrganizers`.
    expect(await getPastOrders(config)).toEqual([{}]);
    expect(reports().at(-1)?.[3]).toEqual({ orderCount: 1, pagesRetrieved: 1, hitPaginationLimit: false });
    expect(console.warn).toHaveBeenCalledWith(expect.stringContaining('no continuation token'));
  });

  // The reader resolves to an empty list in all three cases instead of rejecting. A lost network
  // has no HTTP status, so null is logged for it.
  it.each([
    ['status', { status: 503 }, 503],
    ['ordinary answer', { statusCode: 401 }, 401],
    ['lost network', 'network', null],
  ] as const)('are none after an error that comes as %s', async (_name, fault, status) => {
    backend.faults.set('GET /users/me/orders', fault);
    expect(await getPastOrders(config)).toEqual([]);
    expect(reports()).toEqual([
      ['startTrace', 'Feed', 'call', 'network'],
      ['abandonTrace', 'Feed', 'call', 'network'],
      ['logAction', 'Feed', 'failed', { errorMessage: expect.any(String), status }],
    ]);
  });
});

describe('eligible organizers', () => {
  // Ends the event at its start, so that a past start gives a finished event. `event` is spread
  // last and can therefore replace any part, even with undefined.
  const attended = (organizer_id: string, start: string, event: PastOrder['event'] = {}): PastOrder => ({
    event: {
      id: `${organizer_id} ${start}`,
      name: { text: 'Jazz' },
      start: { utc: start },
      end: { utc: start },
      organizer_id,
      organizer: { name: 'Club' },
      ...event,
    },
  });

  // Now is 2026-06-15T12:00:00Z, and both limits are inclusive: a start exactly one year ago
  // counts, as does an end at this very second. The year is measured from the start: the second
  // row's event ended within it but began one second too early.
  it.each([
    ['a year ago to the second', '2025-06-15T12:00:00Z', '2025-06-15T14:00:00Z', true],
    ['longer ago', '2025-06-15T11:59:59Z', '2025-06-15T14:00:00Z', false],
    ['and ended just now', '2026-06-15T10:00:00Z', '2026-06-15T12:00:00Z', true],
    ['and still going on', '2026-06-15T10:00:00Z', '2026-06-15T12:00:01Z', false],
    ['on no readable day', 'soon', '2026-06-15T10:00:00Z', false],
    ['with no end', '2026-06-15T10:00:00Z', undefined, false],
  ])('are those of an event that began %s: %s to %s', async (_name, start, end, isEligible) => {
    const found = await getEligibleOrganizers([attended('7', start, { end: { utc: end } })]);
    expect(found).toHaveLength(isEligible ? 1 : 0);
  });

  // Organizer 1 keeps the first place although the April event replaces the one from February. The
  // two events of organizer 2 start at the same time, and the earlier entry stays. Organizer 3 is
  // followed and drops out.
  it('appear once, with their latest event, at the place of their first, unless they are followed', async () => {
    host.state.followedOrganizers = ['3'];
    const found = await getEligibleOrganizers([
      attended('1', '2026-02-01T20:00:00Z'),
      attended('2', '2026-03-01T20:00:00Z', { id: 'first of two' }),
      attended('3', '2026-03-02T20:00:00Z'),
      attended('2', '2026-03-01T20:00:00Z', { id: 'second of two' }),
      attended('1', '2026-04-01T20:00:00Z', { id: 'latest' }),
    ]);
    expect(found.map(({ organizerId, eventId }) => [organizerId, eventId])).toEqual([
      ['1', 'latest'],
      ['2', 'first of two'],
    ]);
  });

  // One ticket that is neither cancelled nor refunded is enough. An empty or absent list of
  // attendees doesn't rule the event out. The order passes through both functions, so the test
  // holds whichever of them looks at the tickets.
  it.each([
    [[{ cancelled: true }, { refunded: true }], 0],
    [[{ refunded: true }, { refunded: false }], 1],
    [[], 1],
    [undefined, 1],
  ])('are those of an event with valid tickets: %j', async (attendees, count) => {
    const order = { ...attended('7', '2026-02-01T20:00:00Z'), attendees };
    host.override('HTTPClientBridge', 'get', async () => ({ orders: [order] }));
    expect(await getEligibleOrganizers(await getPastOrders(config))).toHaveLength(count);
  });

  // Each entry spoils one part of an otherwise complete order, and an empty string counts as
  // lacking too. Such an order must neither throw nor take the complete one down with it.
  it('are there for the complete orders when others lack any part', async () => {
    const day = '2026-02-01T20:00:00Z';
    const lacking: PastOrder['event'][] = [
      { id: '' },
      { name: undefined },
      { name: { text: null } },
      { organizer: undefined },
      { organizer: { name: '' } },
      { organizer_id: undefined },
    ];
    const orders = lacking.map((event, index) => attended(`1${index}`, day, event));
    const found = await getEligibleOrganizers([{}, { event: null }, ...orders, attended('7', day)]);
    expect(found).toEqual([
      {
        organizerId: '7',
        organizerName: 'Club',
        eventId: `7 ${day}`,
        eventName: 'Jazz',
        eventStartUtc: day,
      },
    ]);
  });

  // Without that list a followed organizer couldn't be told from the others. The failure gives an
  // empty result, not a rejection.
  it('are none while nobody knows whom the user follows', async () => {
    host.override('FollowOrganizersBridge', 'getFollowedOrganizers', () => Promise.reject(new Error('busy')));
    expect(await getEligibleOrganizers([attended('7', '2026-02-01T20:00:00Z')])).toEqual([]);
  });
});

describe("an organizer's badge", () => {
  const BADGE = 'GET /api/v3/creator-quality-signal/organizer/:id/badge';
  const read = (organizerId: string) => getOrganizerProfileData(organizerId, config, config);

  // The badge is requested by internal id, the public one divided by 1007. '1008' therefore gives
  // a fraction, which is sent all the same and ends in a 404. A 204 is a success without a badge,
  // and a failure also leaves `showBadge` false.
  it.each([
    [organizers.harbour.id, true, 'done', { organizerId: 4101, status: 200, hasBadge: true }],
    [organizers.openStudio.id, false, 'done', { organizerId: 4103, status: 204, hasBadge: false }],
    [
      '1008',
      false,
      'failed',
      { organizerId: 1008 / 1007, status: 404, errorMessage: 'HTTP error! status: 404' },
    ],
  ])('of %s is there: %s', async (organizerId, showBadge, label, attributes) => {
    expect(await read(organizerId)).toMatchObject({ showBadge });
    expect(reports()).toContainEqual(['logAction', 'Feed', label, attributes]);
    const [request] = backend.requestsTo(BADGE);
    expect(request).toMatchObject({ host: 'https://www.quorvia.example', headers: {} });
    expect(request?.path).toContain(`/organizer/${attributes.organizerId}/badge`);
  });

  // Divided by 1007 these give 0, -1 and NaN, none of which is a positive id. The profile is still
  // requested, as it doesn't depend on the badge.
  it.each(['0', '-1007', 'boiler-house'])('of "%s" is not asked for', async organizerId => {
    await read(organizerId);
    expect(backend.requestsTo(BADGE)).toEqual([]);
    expect(backend.requestsTo('GET /organizers/:id')).toHaveLength(1);
  });
});

it('recommends with logo and badge, and reports each call', async () => {
  const event = backend.orders.ofUser(people.jonas.id).at(-1)?.event;
  expect(await getOrganizerRecommendations()).toEqual([
    {
      organizerId: boilerHouse.id,
      organizerName: 'The Boiler House',
      eventId: event?.id,
      eventName: event?.name.text,
      eventStartUtc: event?.start.utc,
      logoUrl: '/pictures/organizers/boiler-house.svg',
      showBadge: true,
    },
  ]);
  // Filtering by call checks the order of reports within each call and leaves open how the three
  // calls overlap.
  const reported = reports().map(([method, feature, label]) => `${method} ${feature} ${label}`);
  for (const call of ['get_past_orders', 'get_organizer_profile', 'get_verification_badge']) {
    expect(reported.filter(report => report.includes(call))).toEqual([
      `startTrace organizer_recommendations react_recs_${call}`,
      `stopTrace organizer_recommendations react_recs_${call}`,
      `logAction organizer_recommendations react_recs_${call}_success`,
    ]);
  }
});

it('recommends nobody to a user who has come in the meantime', async () => {
  backend.faults.set('GET /organizers', 'hang');
  const recommending = getOrganizerRecommendations();
  // The expectation is attached before the user changes, so that the rejection has a handler when
  // it comes. The hanging request keeps the work unfinished until then.
  const refused = expect(recommending).rejects.toThrow('The user has changed');
  host.signIn(people.viktor);
  await jest.advanceTimersByTimeAsync(10);
  backend.faults.clear();
  await refused;
});
