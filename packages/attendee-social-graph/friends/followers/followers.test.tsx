/*
 * Drives the followers tab of the mounted friends screen by pressing its accessible labels, then
 * checks what the rows show and what the simulated backend holds. Faults are set only after the
 * screen has opened, so the first load succeeds and just the later calls are disturbed. Backend
 * edits made directly through `relationships` stand for changes the app has not heard of yet. Time
 * moves through `pass`, which lets held responses, toasts and tap guards run their course.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { leaveApp, pass, recordAnalytics, returnToApp, sendFocus, tap } from 'attendee-common/testing';
import { Alert } from 'react-native';
import { backend, members, people } from 'simulator/services';
import { API, isListed, mountFriends, openFriends, press, rowOf } from '../../testing';

const { malik, sofia, dev, lena } = members;
const route = 'friends?tab=followers';

let analytics: ReturnType<typeof recordAnalytics>;
beforeEach(() => {
  analytics = recordAnalytics();
});
// The tests replace `fetch`, `Alert.alert` and the backend's `request`. Left in place, those spies
// would reach into the tests that follow.
afterEach(() => jest.restoreAllMocks());

it('keeps an accepted request in place and offers to follow back', async () => {
  await openFriends({ route });
  await press(`Accept, ${malik.name}`);
  expect(screen.getByText('Malik Thompson now follows you.')).toBeOnTheScreen();
  expect(rowOf(malik).queryByText('Accept')).toBeNull();
  // Malik stays among the two requests after the accept, so the row doesn't jump away before he
  // can be followed back. Only the follow-back takes him out, and the title drops from 2 to 1.
  expect(screen.getByText('Requests (2)')).toBeVisible();

  await press(`Follow back, ${malik.name}`);
  expect(screen.getByText('Requests (1)')).toBeVisible();
  expect(rowOf(malik).queryByText('Follow back')).toBeNull();
  // The first id is the person who follows and the second the one followed, so this is Maya's own
  // request. Malik's request to her is looked up with the ids swapped.
  expect(backend.relationships.find(people.maya.id, malik.id)).toMatchObject({ isPending: true });
});

it.each([
  [
    'after its response',
    [`More options for ${malik.name}`, 'Remove follower'],
    `${malik.name} is no longer following you.`,
  ],
  ['before its response', [`Decline the request of ${malik.name}`], 'Request denied.'],
])('lets a mistaken "Accept" be taken back %s', async (moment, buttons, toast) => {
  await openFriends({ route });
  const send = globalThis.fetch;
  let respond = () => {};
  // Only the next `fetch`, the one that accepts, is held. It reaches the backend first and just
  // its response waits, so the accept has happened there while the app doesn't know it yet.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const response = await send(...request);
    await new Promise<void>(resolve => {
      respond = resolve;
    });
    return response;
  });
  await press(`Accept, ${malik.name}`);
  expect(backend.relationships.find(malik.id, people.maya.id)).toMatchObject({ isPending: false });

  // One case takes the accept back from the row's menu once the response is in; the other declines
  // while the response is still held.
  if (moment === 'after its response') respond();
  await pass(500);
  for (const button of buttons) await press(button);
  // In the first case the promise is resolved already and this second call does nothing.
  respond();
  await pass(500);
  expect(screen.getByText(toast)).toBeOnTheScreen();
  expect(isListed(malik)).toBe(false);
  expect(backend.relationships.find(malik.id, people.maya.id)).toBeUndefined();
});

it('loads the list again when a request can no longer be accepted', async () => {
  await openFriends({ route });
  // The list on the screen still shows the request, so the accept fails, and the list loaded
  // afterwards no longer has Malik.
  backend.relationships.remove(malik.id, people.maya.id);
  await press(`Accept, ${malik.name}`);
  expect(screen.getByText('Error accepting follower')).toBeOnTheScreen();
  expect(isListed(malik)).toBe(false);
});

it('offers an accepted person to be followed back again after that has failed', async () => {
  await openFriends({ route });
  await press(`Accept, ${malik.name}`);
  // With loading stuck, "Follow back" can only return because the app undoes its own change. The
  // faults come after the accept, which has to succeed.
  backend.faults.set(`GET ${API}`, 'hang');
  backend.faults.set(`PUT ${API}`, { status: 400 });
  await press(`Follow back, ${malik.name}`);
  expect(screen.getByText('Error following user')).toBeOnTheScreen();
  expect(rowOf(malik).getByText('Follow back')).toBeVisible();
});

it("doesn't offer to accept somebody again while the list from before is all there is", async () => {
  await openFriends({ route });
  await press(`Accept, ${malik.name}`);
  screen.unmount();
  // The new mount has nothing but the list kept from before, and that list must already reflect
  // the accept. Sofia's button below proves that the rows are there at all.
  backend.faults.set(`GET ${API}`, 'hang');
  await mountFriends(route);
  expect(rowOf(malik).queryByText('Accept')).toBeNull();
  expect(rowOf(sofia).getByText('Accept')).toBeVisible();
});

it('offers to accept a new request of somebody who was accepted before', async () => {
  await openFriends({ route });
  await press(`Accept, ${malik.name}`);
  // Malik's old request is replaced by a new one behind the app's back. Declining Sofia then gives
  // the app a reason to load the list, which must win over what it remembers of the earlier
  // accept.
  backend.relationships.remove(malik.id, people.maya.id);
  backend.relationships.request(malik.id, people.maya.id);
  await press('Decline the request of Sofia Petrova');
  expect(rowOf(malik).getByText('Accept')).toBeVisible();
});

it('moves an accepted request to the followers if the user has asked to follow already', async () => {
  // This comes before the screen opens so that the first list knows of it. With Maya's request
  // sent there is nothing left to offer on the row, so it needn't stay among the requests.
  backend.relationships.request(people.maya.id, malik.id);
  await openFriends({ route });
  await press(`Accept, ${malik.name}`);
  expect(screen.getByRole('tab', { name: 'Followers (5)' })).toBeVisible();
  expect(rowOf(malik).queryByText('Follow back')).toBeNull();
});

it.each([
  ['Accept, Malik Thompson', malik, 'Error accepting follower', 'AcceptFollowerRequestFailed'],
  [
    'Decline the request of Malik Thompson',
    malik,
    'Error declining follow request',
    'DeclineFollowerRequestFailed',
  ],
  [`Follow back, ${dev.name}`, dev, 'Error following user', 'FollowBackFailed'],
])('restores the row when "%s" fails', async (button, person, toast, event) => {
  await openFriends({ route });
  // A reload would restore the row as well and hide a missing rollback. Failing both PUT and
  // DELETE suits every row of the table, whichever method its button uses.
  backend.faults.set(`GET ${API}`, 'hang');
  backend.faults.set(`PUT ${API}`, { status: 400 });
  backend.faults.set(`DELETE ${API}`, { status: 400 });
  await press(button, rowOf(person));
  expect(screen.getByText(toast)).toBeOnTheScreen();
  expect(rowOf(person).getByRole('button', { name: button })).toBeEnabled();
  expect(analytics.names).toContain(event);
});

it.each([
  [`Accept, ${malik.name}`, 'AcceptRequest'],
  [`Decline the request of ${malik.name}`, 'DeclineRequest'],
  [`Follow back, ${dev.name}`, 'FollowBack'],
  ['Remove follower', 'RemoveFollowerRequest'],
])('sends one request for two presses on "%s" in the same frame', async (name, event) => {
  await openFriends({ route });
  // This button exists only once the menu of the follower is open.
  if (name === 'Remove follower') await press(`More options for ${lena.name}`);
  const button = screen.getByRole('button', { name });
  // One `act` around both presses leaves no render between them, so a button that is disabled by a
  // render would let the second one through.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pass(500);
  const changes = ['PUT', 'DELETE'].flatMap(method => backend.requestsTo(`${method} ${API}/relationships`));
  expect(changes).toHaveLength(1);
  expect(analytics.names.filter(tracked => tracked === event)).toHaveLength(1);
});

it.each([
  ['closed the screen', () => screen.unmount()],
  ['gone to another tab', () => sendFocus('friends', false)],
])('removes a follower at once, and says so if that fails after the user has %s', async (_, leave) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await openFriends({ route });
  backend.faults.set(`DELETE ${API}`, 'hang');
  await press('More options for Lena Fischer');
  await press('Remove follower');
  expect(isListed(lena)).toBe(false);
  expect(screen.getByText('Lena Fischer is no longer following you.')).toBeOnTheScreen();

  leave();
  // A minute is enough for the hanging request to be given up. The user is away by then, so the
  // failure comes as an alert instead of a toast.
  await pass(60_000);
  sendFocus('friends', true);
  // Comparing all calls also shows that regaining the focus doesn't raise the same alert twice.
  expect(alert.mock.calls).toEqual([['Error declining follow request', 'Lena Fischer']]);
});

it("doesn't bring back a declined person when an earlier action fails later", async () => {
  await openFriends({ route });
  // Only the follow-back hangs, so the decline can finish before it.
  const slow = `PUT ${API}/relationships/follow/out`;
  backend.faults.set(slow, 'hang');
  await press(`Follow back, ${dev.name}`);
  await press('Decline the request of Sofia Petrova');

  // Once the fault is cleared, the held request goes on and meets this error. Undoing it by
  // restoring the whole list from before the press would bring Sofia back, because she was
  // declined in between.
  jest.spyOn(backend.relationships, 'request').mockImplementation(() => {
    throw new Error('refused');
  });
  backend.faults.clear(slow);
  await pass(500);
  expect(screen.getByText('Error following user')).toBeOnTheScreen();
  expect(isListed(sofia)).toBe(false);
});

it('answers no request that a refresh has just put under the finger', async () => {
  const { hana } = members;
  await openFriends({ route });
  leaveApp();
  backend.relationships.request(hana.id, people.maya.id);
  await returnToApp(2 * 60_000);
  // The first tap comes right after the refresh has put the row there and must change nothing. The
  // same tap 700 ms later accepts the request.
  for (const isAnswered of [false, true]) {
    tap(screen.getByRole('button', { name: `Accept, ${hana.name}` }), { y: 300 });
    await pass(700);
    expect(rowOf(hana).queryByText('Accept') === null).toBe(isAnswered);
  }
});

it('answers no request with the double tap that closes the alert above, and takes the next press', async () => {
  await openFriends({ route });
  tap(screen.getByRole('button', { name: 'Close' }));
  // The intervals add up: the first tap comes 350 ms after "Close" and is ignored, the second 450
  // ms later, at 800 ms, and declines.
  for (const [interval, isLeft] of [
    [350, true],
    [450, false],
  ] as const) {
    await pass(interval);
    tap(screen.getByRole('button', { name: `Decline the request of ${malik.name}` }));
    await pass(0);
    expect(isListed(malik)).toBe(isLeft);
  }
});

it('hides the alert about accepting for good', async () => {
  await openFriends({ route });
  expect(screen.getByText('Accepting followers')).toBeVisible();
  await press('Close');
  expect(screen.queryByText('Accepting followers')).toBeNull();

  screen.unmount();
  await mountFriends(route);
  // Seeing the requests first proves that the list has loaded; without it, the missing alert would
  // prove nothing.
  expect(screen.getByText('Requests (2)')).toBeVisible();
  expect(screen.queryByText('Accepting followers')).toBeNull();
});
