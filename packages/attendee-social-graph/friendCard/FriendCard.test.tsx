/*
 * Tests the friend card against a simulated host and backend: its text and button for several
 * relationships, and what presses lead to when they succeed, fail, are repeated or outlive the
 * card or the user. A test renders the card, presses a button found by its accessible name, and
 * lets time run with pass until the answer has come. The handlers are mocks shared by the whole
 * file, so they are cleared, and the first user signed in, before every test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics, renderInRoot, signIn, tap } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, members, people } from 'simulator/services';
import type { Relationship } from '../data/client/Relationship';
import { FriendCard } from './FriendCard';

const follows = { type: 'FOLLOW', isPending: false } as const;
const asked = { type: 'FOLLOW', isPending: true } as const;
const { id, name } = members.malik;
const handlers = {
  onFollow: jest.fn(),
  onAcceptFollowRequest: jest.fn(),
  onAcceptFailed: jest.fn(),
  onDismiss: jest.fn(),
  onReviewFollow: jest.fn(),
  onReviewAcceptedFollow: jest.fn(),
};
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(async () => {
  for (const handler of Object.values(handlers)) handler.mockClear();
  await signIn(people.maya);
});

/**
 * Each call makes a new friend record, and with it a fresh button state. A test that needs the
 * state to last must reuse the element.
 */
const card = (relationship: Relationship) => <FriendCard friend={{ id, name, relationship }} {...handlers} />;
/**
 * The name is matched as a whole, so "Follow" doesn't find the "Follow back" button.
 */
const button = (text: string) => screen.getByRole('button', { name: `${text}, ${name}` });

// The last column says whether the button can be pressed. In the second row both sides hold a
// follow, and the pending incoming one decides.
it.each<[Relationship, string, string, boolean]>([
  [{ in: { type: 'CONTACT' }, out: { type: 'NONE' } }, 'from your contacts', 'Follow', true],
  [{ in: asked, out: follows }, 'want to follow you', 'Accept', true],
  [{ in: follows }, 'follows you', 'Follow back', true],
  [{ out: asked }, 'from your contacts', 'Request sent', false],
  [{ in: follows, out: follows }, 'follows you', 'Following', false],
])('shows %j as "%s" with "%s"', async (relationship, line, text, isEnabled) => {
  await renderInRoot(card(relationship));
  expect(screen.getByText(line)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: `${text}, ${name}`, disabled: !isEnabled })).toBeOnTheScreen();
  expect(screen.queryByTestId('friend-badge')).toBeNull();
});

it('sends a request, and offers to review it', async () => {
  await renderInRoot(card({}));
  fireEvent.press(button('Follow'));
  // Checked before any time passes, so the button has to change without waiting for the server.
  expect(button('Request sent')).toBeDisabled();
  await pass(500);
  expect(handlers.onFollow).toHaveBeenCalledWith(id);
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toMatchObject([
    ['All', 'All', 'Click', 'Follow Friend', { 'Logged In': 'true', RecListName: 'people_you_may_know' }],
  ]);

  fireEvent.press(screen.getByText('Review'));
  await pass(1000);
  expect(handlers.onReviewFollow).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Review')).toBeNull();
});

// The second row has an outgoing request already, so accepting leaves nothing to follow back.
it.each([
  [undefined, 'Follow back'],
  [asked, 'Request accepted'],
])('accepts a request (outgoing side %j)', async (out, next) => {
  await renderInRoot(card({ in: asked, out }));
  fireEvent.press(button('Accept'));
  expect(button(next)).toBeOnTheScreen();
  await pass(500);
  expect(handlers.onAcceptFollowRequest).toHaveBeenCalledWith(id);
  expect(screen.getByText('Malik Thompson now follows you.')).toBeOnTheScreen();
});

it('doesn\'t follow back with the second tap on "Accept"', async () => {
  await renderInRoot(card({ in: asked }));
  tap(button('Accept'));
  // At 390 ms the changed button still ignores a tap. After 400 ms more, 790 ms from the first
  // tap, it takes one.
  await pass(390);
  tap(button('Follow back'));
  expect(button('Follow back')).toBeEnabled();
  await pass(400);
  tap(button('Follow back'));
  expect(button('Request sent')).toBeDisabled();
});

it.each([
  [{ in: follows }, 'Follow back', 'Error sending request. Please try again.'],
  [{ in: asked }, 'Accept', 'Error accepting request from Malik Thompson. Please try again'],
])('puts the button back after a failure (%#)', async (relationship, text, message) => {
  backend.faults.set('PUT /socialgraph', { status: 500 });
  await renderInRoot(card(relationship));
  fireEvent.press(button(text));
  await pass(500);
  expect(button(text)).toBeEnabled();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(screen.queryByText('Review')).toBeNull();
});

it('offers to accept again after both "Accept" and "Follow back" have failed', async () => {
  backend.faults.set('PUT /socialgraph', { status: 500 });
  await renderInRoot(card({ in: asked }));
  fireEvent.press(button('Accept'));
  fireEvent.press(button('Follow back'));
  await pass(500);
  // The order of the two failures doesn't matter: the one of "Accept" puts its type back
  // regardless, and the one of "Follow back" acts only while "Request sent" shows.
  expect(button('Accept')).toBeEnabled();
});

it.each([
  [{}, 'Follow', 'FollowFriendClick'],
  [{ in: asked }, 'Accept', 'AcceptRequest'],
])('sends one request for two presses in the same frame (%#)', async (relationship, text, event) => {
  const analytics = recordAnalytics();
  await renderInRoot(card(relationship));
  const pressed = button(text);
  // One act around both presses keeps the button from rendering in between, so the second press
  // meets the same handler as the first.
  act(() => {
    fireEvent.press(pressed);
    fireEvent.press(pressed);
  });
  await pass(500);
  expect(backend.requestsTo('PUT /socialgraph')).toHaveLength(1);
  expect(analytics.names.filter(name => name === event)).toHaveLength(1);
});

it('remembers a press when the same card is mounted anew, and its failure too', async () => {
  backend.faults.set('PUT /socialgraph', 'hang');
  // Kept in a variable, because the press is remembered by the identity of the friend record
  // inside.
  const shown = card({});
  await renderInRoot(shown);
  fireEvent.press(button('Follow'));
  screen.unmount();
  await renderInRoot(shown);
  expect(button('Request sent')).toBeDisabled();
  // The hanging request has failed by now. The press began in the unmounted card, but its failure
  // reaches the new one through the shared map.
  await pass(60_000);
  expect(button('Follow')).toBeEnabled();
});

it("follows a new record, which an earlier press's failure doesn't undo", async () => {
  backend.faults.set('PUT /socialgraph', { status: 500 });
  await renderInRoot(card({}));
  fireEvent.press(button('Follow'));
  // The failure looks up the old record, so it can't touch the type of this one, which comes from
  // its own relationship.
  screen.rerender(card({ out: follows }));
  await pass(500);
  expect(button('Following')).toBeDisabled();
});

it('shows the badge in the experiment, and can be dismissed', async () => {
  host.state.experiments.organizer_recommendations = { enabled: true };
  await renderInRoot(card({}));
  expect(screen.getByTestId('friend-badge')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Dismiss Malik Thompson' }));
  expect(handlers.onDismiss).toHaveBeenCalledWith(id);
});

it.each(['Accept', 'Follow'])('tells the next user nothing about a press on "%s"', async text => {
  // Replaced below by the resolver of the mocked fetch, so that the test decides when the answer
  // arrives.
  let respond = (_: Response) => {};
  await renderInRoot(card(text === 'Accept' ? { in: asked } : {}));
  jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(
    new Promise(resolve => {
      respond = resolve;
    }),
  );
  fireEvent.press(button(text));
  await pass();
  // The user must change after the request has gone out and before it is answered, or the account
  // check would have nothing to catch.
  await signIn(people.jonas);
  respond(new Response(null, { status: 204 }));
  await pass(500);
  expect(screen.queryByText('Review')).toBeNull();
  expect(screen.queryByText(/^Error/)).toBeNull();
  expect(handlers.onFollow).not.toHaveBeenCalled();
  expect(handlers.onAcceptFollowRequest).not.toHaveBeenCalled();
});
