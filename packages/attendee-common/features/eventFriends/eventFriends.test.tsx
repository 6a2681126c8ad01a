/*
 * Runs both providers against a simulated host and backend and checks what their context hooks
 * give. A test sets faults or host state, draws a provider with `open`, lets time pass so that the
 * lookups can end, and then reads the value or the recorded requests. The first group covers the
 * lookup for one event, the second the shared lookup for a list, including a card that takes its
 * friends from the list.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { host } from 'simulator/host';
import { backend, events, members, people } from 'simulator/services';
import { leaveApp, pass, returnToApp, setConnected } from '../../testing';
import { EventFriendsBulkProvider, useEventFriendsBulkContext } from './EventFriendsBulkProvider';
import { EventFriendsProvider, useEventFriendsContext } from './EventFriendsProvider';

/**
 * The expected numbers below depend on these fixtures: the user signed in before each test has 5
 * friends at harbour, 2 at ceramics and 1 at film.
 */
const { withVideo: harbour, withFriends: ceramics, promoted: film, soldOut: jazz } = events;
const SINGLE = 'GET /socialgraph/api/v1/events/:id/friends';
const BULK = 'GET /socialgraph/api/v1/users/:id/followings';
const HOUR = 3_600_000;
/**
 * What a card gives before its first answer and after a failed first load. The null in hasContacts
 * tells this apart from a successful answer with no friends.
 */
const nothing = { friends: [], total: 0, hasContacts: null };

const consoleError = jest.spyOn(console, 'error');

// The flag has to be on before a list is drawn: with the flag off the bulk lookup gives an empty
// list and sends no request.
beforeEach(async () => {
  consoleError.mockReset();
  host.signIn(people.maya);
  host.state.featureFlags.enable_loading_events_attendance_in_bulk = true;
  await jest.advanceTimersByTimeAsync(10);
});

/** Draws a provider with changing properties and reads what it gives. */
function open<Value, Props extends object>(
  read: () => Value,
  Provider: (props: Props & { children: ReactNode }) => ReactNode,
  initial: Props,
) {
  // The wrapper reads this variable on each render, so `change` can replace the properties and
  // then merely ask for a new render. The provider stays mounted and keeps its state, as in a list
  // that reuses its rows.
  let props = initial;
  const { result, rerender } = renderHook(read, {
    wrapper: ({ children }) => <Provider {...props}>{children}</Provider>,
  });
  // The value is read through a function because each render replaces result.current; a copy taken
  // earlier would be stale.
  return {
    value: () => result.current,
    change(next: Partial<Props>) {
      props = { ...props, ...next };
      rerender({});
    },
  };
}

describe('the friends of one event', () => {
  const openEvent = (eventId: string, surface?: string) =>
    open(useEventFriendsContext, EventFriendsProvider, { eventId, surface });

  it('are those of the service, with its count', async () => {
    const card = openEvent(harbour.id, 'tickets');
    expect(card.value()).toMatchObject(nothing);
    await pass(10);
    expect(card.value()).toMatchObject({ total: 5, hasContacts: true });
    // The last two of the five friends. The second has no photo: the reader gives undefined for
    // it, which toEqual treats like a missing property.
    expect(card.value().friends.slice(3)).toEqual([
      { name: 'Kenji Watanabe', profilePhotoUrl: '/pictures/people/kenji.svg' },
      { name: 'Priya van den Berg' },
    ]);
    expect(backend.requestsTo(SINGLE)).toMatchObject([
      { host: 'https://www.qa.quorvia.example', data: { surface: 'tickets' }, user: people.maya },
    ]);
  });

  // Unescaped, the slashes and dots would climb to another path, "?" would begin the query and "#"
  // would cut off the rest. The surface has to arrive as one value, not as "a" plus a second
  // parameter "b".
  it('are asked for with an id and a surface that can lead nowhere else', async () => {
    openEvent('1/../../orders?x=1#', 'a&b=c');
    await pass(10);
    expect(backend.requests.at(-1)).toMatchObject({
      path: '/socialgraph/api/v1/events/1%2F..%2F..%2Forders%3Fx%3D1%23/friends',
      data: { surface: 'a&b=c' },
    });
  });

  // The cases fail at different steps: the response, its content, the choice of the web host, and
  // the question about contacts. In the last one the friends have already arrived, but they are
  // stored only after the contacts are known, so the card stays at `nothing`.
  it.each([
    ['an error status', () => backend.faults.set(SINGLE, { status: 500 })],
    ['an error as an ordinary answer', () => backend.faults.set(SINGLE, { statusCode: 500 })],
    ['an environment without the service', () => Object.assign(host.state, { environmentName: 'stag' })],
    ['a host that fails on contacts', () => host.override('UserProfileBridge', 'hasContacts', failing)],
  ])('are unknown after %s', async (_name, breakSomething) => {
    // Has to come before the card is drawn, since drawing it starts the lookup.
    breakSomething();
    const card = openEvent(harbour.id);
    await pass(10);
    expect(card.value()).toMatchObject(nothing);
    expect(consoleError).toHaveBeenCalledWith('Error getting event attendees:', expect.any(Error));
  });

  // A failed load is stored with loadedAt 0, so it counts as outdated and the network's return
  // starts another. That one succeeds, so leaving and returning right away adds no third request.
  it('are asked for again once there is a network, after a start without one', async () => {
    await setConnected(false);
    const card = openEvent(harbour.id);
    await pass(10);
    await setConnected(true);
    expect(card.value()).toMatchObject({ total: 5, hasContacts: true });
    leaveApp();
    await returnToApp();
    expect(backend.requestsTo(SINGLE)).toHaveLength(2);
  });

  // Removing the follow and requesting it anew leaves it pending, so the service counts 1 friend
  // at first and 2 once it is accepted.
  it('are asked for again when the user returns after a night, and stay if that fails', async () => {
    const follow = [people.maya.id, members.lena.id] as const;
    backend.relationships.remove(...follow);
    backend.relationships.request(...follow);
    const card = openEvent(ceramics.id);
    await pass(10);
    expect(card.value().total).toBe(1);
    backend.relationships.accept(...follow);
    leaveApp();
    await returnToApp(HOUR / 2);
    // The service would now answer 2, but half an hour is too short for the loaded answer to be
    // outdated.
    expect(card.value().total).toBe(1);

    leaveApp();
    await returnToApp(12 * HOUR);
    expect(card.value().total).toBe(2);

    backend.faults.set(SINGLE, { status: 500 });
    leaveApp();
    await returnToApp(12 * HOUR);
    expect(card.value()).toMatchObject({ total: 2, hasContacts: true });
    // The first load, the one after the first night and the failed one after the second. The short
    // absence caused none.
    expect(backend.requestsTo(SINGLE)).toHaveLength(3);
  });

  // Missing and null fields are read as no friends, not as a failure; hasContacts is true only
  // because the load went through.
  it.each([{}, { friends: null, total: null }])('are nobody when the response is %j', async body => {
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(Response.json(body));
    const card = openEvent(harbour.id);
    await pass(10);
    expect(card.value()).toMatchObject({ friends: [], total: 0, hasContacts: true });
  });

  it('ask the host only once about contacts for cards that appear together, and again for a later card', async () => {
    const calls = () => host.callsOf('UserProfileBridge', 'hasContacts').length;
    // Only calls made from here on count.
    const before = calls();
    for (const { id } of [harbour, jazz, ceramics]) openEvent(id);
    await pass(10);
    expect(calls() - before).toBe(1);
    // The later card has to see this new answer, so the first one must not be kept once its call
    // has ended.
    host.state.user = { ...people.maya, hasContacts: false };
    const card = openEvent(harbour.id);
    await pass(10);
    expect(card.value()).toMatchObject({ total: 5, hasContacts: false });
  });

  it('never show on another event, whose card took the place', async () => {
    const card = openEvent(harbour.id);
    await pass(10);
    act(() => card.value().onFriendsSummaryClick());
    expect(card.value().showFriendsList).toBe(true);
    // With the next lookup held open, the card can be read while nothing is known about its new
    // event. Both the friends and the open list belong to the event before it and must be gone at
    // once.
    backend.faults.set(SINGLE, 'hang');
    card.change({ eventId: jazz.id });
    expect(card.value()).toMatchObject({ ...nothing, showFriendsList: false });
    card.change({ eventId: ceramics.id });
    // Clearing the fault also lets held requests finish, so a late answer for jazz may arrive
    // while the card already stands for ceramics.
    backend.faults.clear();
    await pass(10);
    expect(card.value().friends.map(friend => friend.name)).toEqual(['Lena Fischer', 'Priya van den Berg']);
  });

  // One card has its answer and the other still waits when the user changes. The first must drop
  // what it holds, and the second must ignore the answer meant for the previous user.
  it('never show to the next user', async () => {
    const known = openEvent(film.id);
    await pass(10);
    expect(known.value().total).toBe(1);
    backend.faults.set(SINGLE, 'hang');
    const late = openEvent(harbour.id);
    await pass(10);
    host.signIn(people.viktor);
    backend.faults.clear();
    await pass(10);
    expect(known.value()).toMatchObject({ friends: [], total: 0 });
    expect(late.value()).toMatchObject({ friends: [], total: 0 });
  });
});

describe('the friends of a list of events', () => {
  const openList = (...eventIds: string[]) =>
    open(useEventFriendsBulkContext, EventFriendsBulkProvider, {
      eventIds,
      isAuthenticated: true,
      surface: 'collection_page',
    });
  // Events without an answer appear here with 0, just like events that no friend attends; only the
  // requests tell the two apart.
  const totals = (list: ReturnType<typeof openList>) =>
    Object.fromEntries(list.value()?.totalsByEventId ?? []);
  // One text per request, with its ids joined by commas.
  const asked = () => backend.requestsTo(BULK).map(({ data }) => data.attendingEventIds);

  it('come with one request, and later ones ask only for what is new', async () => {
    const list = openList(ceramics.id, harbour.id, ceramics.id);
    await pass(10);
    // The repeated id is dropped and the ids are sorted, so harbour comes first although it was
    // passed second.
    expect(asked()).toEqual([`${harbour.id},${ceramics.id}`]);
    expect(totals(list)).toEqual({ [harbour.id]: 5, [ceramics.id]: 2 });
    expect(list.value()?.friendsByEventId.get(ceramics.id)?.[0]).toEqual({
      name: 'Lena Fischer',
      profilePhotoUrl: '/pictures/people/lena.svg',
    });
    expect(list.value()?.hasContacts).toBe(true);

    list.change({ eventIds: [ceramics.id, harbour.id, film.id] });
    await pass(10);
    expect(asked().slice(1)).toEqual([film.id]);
    expect(totals(list)).toEqual({ [harbour.id]: 5, [ceramics.id]: 2, [film.id]: 1 });
    // A shorter list needs no request, and its totals cover only the events still in it, although
    // the others stay loaded.
    list.change({ eventIds: [film.id] });
    await pass(10);
    expect(asked()).toHaveLength(2);
    expect(totals(list)).toEqual({ [film.id]: 1 });
  });

  it.each([{ status: 503 }, { statusCode: 500 }, 'network'] as const)(
    'are asked for again after the failure %j, and the others stay',
    async fault => {
      const list = openList(ceramics.id);
      await pass(10);
      backend.faults.set(BULK, fault);
      list.change({ eventIds: [ceramics.id, harbour.id] });
      await pass(10);
      // The failed event shows 0 but gets no entry, which is why the next load includes it.
      expect(totals(list)).toEqual({ [ceramics.id]: 2, [harbour.id]: 0 });

      backend.faults.clear();
      // The failure itself starts no retry. A changed set of ids does, and it asks for harbour and
      // film but not for ceramics, which is known.
      list.change({ eventIds: [ceramics.id, harbour.id, film.id] });
      await pass(10);
      expect(asked().at(-1)).toBe(`${harbour.id},${film.id}`);
      expect(totals(list)).toEqual({ [ceramics.id]: 2, [harbour.id]: 5, [film.id]: 1 });
    },
  );

  // The new order gives the same sorted key, so the effect does not run again and the open request
  // remains the latest. Once released, its answer is used.
  it('are not requested again for a new array with the same ids', async () => {
    backend.faults.set(BULK, 'hang');
    const list = openList(harbour.id, ceramics.id);
    await pass(10);
    list.change({ eventIds: [ceramics.id, harbour.id] });
    backend.faults.clear();
    await pass(10);
    expect(asked()).toHaveLength(1);
    expect(totals(list)).toEqual({ [harbour.id]: 5, [ceramics.id]: 2 });
  });

  // With the switch off, the empty answer is stored as an entry for the event. Turning the switch
  // on later therefore changes nothing for this list, and the flag is read only once.
  it('are nobody, for good, where the switch is off', async () => {
    host.state.featureFlags = {};
    const list = openList(harbour.id);
    await pass(10);
    host.state.featureFlags.enable_loading_events_attendance_in_bulk = true;
    list.change({ eventIds: [harbour.id] });
    await pass(10);
    expect(totals(list)).toEqual({ [harbour.id]: 0 });
    expect(asked()).toEqual([]);
    expect(host.callsOf('FeatureFlagBridge', 'getFeatureFlagWithAttributes')).toEqual([
      ['enable_loading_events_attendance_in_bulk', 'anonymous', false, { surface: 'collection_page' }],
    ]);
  });

  it('go when the user does, and the next one has their own', async () => {
    const list = openList(harbour.id, jazz.id);
    await pass(10);
    // Signing out empties the list in the same render and forgets what was loaded, so signing in
    // again takes a second request for the same ids.
    list.change({ isAuthenticated: false });
    expect(totals(list)).toEqual({ [harbour.id]: 0, [jazz.id]: 0 });
    list.change({ isAuthenticated: true });
    await pass(10);
    expect(asked()).toHaveLength(2);

    // Holds a request of the first user open across the change of user. If its answer got in, film
    // would show 1; the next user has 0 there and 1 at jazz.
    backend.faults.set(BULK, 'hang');
    list.change({ eventIds: [harbour.id, jazz.id, film.id] });
    await pass(10);
    host.signIn(people.viktor);
    backend.faults.clear();
    await pass(10);
    expect(totals(list)).toEqual({ [harbour.id]: 0, [jazz.id]: 1, [film.id]: 0 });
  });

  it('serve each card of the list, without a request of its own', async () => {
    // The wrapper fixes the ids itself, so there are no properties to change. Below a bulk
    // provider the card's own lookup is switched off.
    const card = open(
      useEventFriendsContext,
      ({ children }) => (
        <EventFriendsBulkProvider eventIds={[harbour.id]} isAuthenticated>
          <EventFriendsProvider eventId={harbour.id}>{children}</EventFriendsProvider>
        </EventFriendsBulkProvider>
      ),
      {},
    );
    await pass(10);
    expect(card.value()).toMatchObject({ total: 5, hasContacts: true });
    expect(card.value().friends).toHaveLength(5);
    expect(backend.requestsTo(SINGLE)).toEqual([]);
  });
});

/**
 * Can stand below its use because the table mentions it only inside a function that runs after the
 * module has loaded.
 */
const failing = () => Promise.reject(new Error('no contacts'));
