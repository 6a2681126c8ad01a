/*
 * Checks the simulated services mostly through one shared backend: search and paging, chat
 * answers, the passing of time, faults, and request parsing. Tests about time move Jest's clock,
 * and tests about saving feed a snapshot to a backend that was reset or newly made.
 */
import { settings } from 'attendee-common/settings';
import { Backend } from './Backend';
import { mergeRoutes } from './backend/routes';
import { findForMessage } from './chat/findForMessage';
import {
  backend,
  cities,
  homeCity,
  listedEvents,
  members,
  type OrderRecord,
  orderIds,
  otherCities,
  people,
} from './index';

interface SearchResponse {
  events: { pagination: { continuation?: string }; results: { eid: string; primary_venue?: unknown }[] };
}

/**
 * Criteria are spread last inside event_search, so they can replace the home city. What is passed
 * as rest lands beside event_search, where the expand option belongs. The null stands where other
 * tests pass a person.
 */
const search = (criteria: object, rest = {}) =>
  backend.platform(
    'POST',
    'destination/search/?app_rebrand=true',
    { event_search: { places: [homeCity.id], ...criteria }, ...rest },
    null,
  ) as Promise<SearchResponse>;

// A Set drops duplicates, so its size matches the list only if no value repeats.
it('gives every event an id and a title of its own', () => {
  expect(new Set(listedEvents.map(({ id }) => id)).size).toBe(listedEvents.length);
  expect(new Set(listedEvents.map(({ title }) => title)).size).toBe(listedEvents.length);
});

it('pages through a search, and expands only on request', async () => {
  const tags = ['QuorviaCategory/103'];
  const first = (await search({ tags, continuation: '' })).events;
  const expand = { 'expand.destination_event': ['primary_venue'] };
  const second = (await search({ tags, continuation: first.pagination.continuation }, expand)).events;
  const third = (await search({ tags, continuation: second.pagination.continuation }, expand)).events;

  expect(first.results[0]?.primary_venue).toBeUndefined();
  expect(second.results[0]?.primary_venue).toBeDefined();
  // A missing continuation marks the last page.
  expect(third.pagination.continuation).toBeUndefined();
  // Counts distinct ids over all three pages. A result that came back on a second page would make
  // the number fall below 45.
  expect(new Set([first, second, third].flatMap(page => page.results.map(({ eid }) => eid))).size).toBe(45);
});

it.each([...Object.values(cities), ...otherCities])('answers a chat in $name with its events', city => {
  const answer = findForMessage('What is on this weekend?', city.slug);
  // Comparing whole sets also catches an empty answer, which would give an empty set, and an event
  // without a city.
  expect(new Set(answer.map(event => event.city?.name))).toEqual(new Set([city.name]));
});

it('lets events end, also on a phone that was restarted', async () => {
  const found = async (criteria: object) => (await search(criteria)).events.results.map(({ eid }) => eid);
  const [today = ''] = await found({ dates: 'today' });
  const organizer = listedEvents.find(({ id }) => id === today)?.organizer.id;
  const past = () =>
    backend.platform('GET', `/organizers/${organizer}/events`, { status: 'completed' }, people.maya);
  const ticket = () =>
    backend.platform(
      'GET',
      `/orders/${orderIds.free}`,
      { expand: 'event' },
      people.maya,
    ) as Promise<OrderRecord>;
  // Read before the clock moves, so that the later ticket can be compared with it field by field.
  const before = await ticket();
  expect(before.event?.status).toBe('live');
  expect(await found({})).toContain(today);

  // Four days are 345,600,000 milliseconds, enough for today's event to be over.
  jest.setSystemTime(Date.now() + 4 * 24 * 3_600_000);
  // Reset and restore play the restart of the phone. The snapshot is taken after the clock has
  // moved and before the reset.
  const kept = backend.snapshot();
  backend.reset();
  backend.restore(kept);
  // Nothing but the event's status may differ from the earlier ticket.
  expect(await ticket()).toEqual({ ...before, event: { ...before.event, status: 'ended' } });
  expect(await found({})).not.toContain(today);
  expect(await past()).toMatchObject({
    events: expect.arrayContaining([expect.objectContaining({ id: today })]),
  });
});

it('gives the user of the long lists 1,000 past tickets also just after midnight in London', () => {
  // London is on UTC in December, so the new day has begun there, while places further west still
  // have 30 November.
  jest.setSystemTime(Date.parse('2026-12-01T00:30:00Z'));
  const ends = backend.orders.ofUser(people.viktor.id).map(({ event }) => Date.parse(event?.end?.utc ?? ''));
  expect(ends.filter(end => end < Date.now())).toHaveLength(1000);
});

it('restores changed orders and relationships, without saving the unchanged orders', () => {
  // Reading the long list first gives the size limit at the end its meaning.
  backend.orders.ofUser(people.viktor.id);
  backend.orders.withdraw(people.maya.id, orderIds.free);
  backend.orders.answerQuestions(orderIds.pendingForm, []);
  backend.relationships.remove(members.maya.id, members.lena.id);
  // The trip through JSON matches what a session in the browser's storage goes through.
  const saved = JSON.stringify(backend.snapshot());

  const restarted = new Backend();
  restarted.restore(JSON.parse(saved));
  // A second restart from the first one's snapshot shows that restored changes are saved again and
  // not lost after one round.
  const restartedAgain = new Backend();
  restartedAgain.restore(restarted.snapshot());

  expect(restartedAgain.orders.find(orderIds.free)).toBeUndefined();
  expect(restartedAgain.orders.find(orderIds.pendingForm)?.is_pending_order_form).toBe(false);
  expect(restartedAgain.relationships.find(members.maya.id, members.lena.id)).toBeUndefined();
  // Spread over the 1,000 past tickets alone, this limit leaves fewer than 50 characters for each,
  // too few to hold whole orders.
  expect(saved.length).toBeLessThan(50_000);
});

it.each(['hang', { status: 500 }] as const)(
  'fails as offline although the endpoint has the fault %j',
  async fault => {
    backend.faults.set('POST /destination/search', fault);
    // Being offline has to win over the fault: a hanging request would never reject, and a status
    // 500 would not give this error.
    backend.online = false;
    await expect(search({})).rejects.toThrow('Network request failed');
  },
);

it('reads the fields and files of a multipart body', async () => {
  const body = '--x\r\nContent-Disposition: form-data; name="file"; filename="me.png"\r\n\r\nPNG\r\n--x--';
  const headers = { 'Content-Type': 'multipart/form-data; boundary=x' };
  await backend.fetch(`${settings.webHosts.qa}/upload`, { method: 'POST', headers, body });
  // The request is recorded with its parsed body although no route answers it. 'PNG' has three
  // bytes, hence the size. The list with one element also demands that nothing else was recorded.
  expect(backend.requests).toMatchObject([{ status: 404, data: { file: { name: 'me.png', size: 3 } } }]);
});

it('refuses a route that is defined twice', () => {
  // The two patterns differ in parameter name and closing slash, yet they match the same requests.
  expect(() => mergeRoutes({ 'GET /a/:id': () => 1 }, { 'GET /a/:name/': () => 2 })).toThrow('defined twice');
});
