/*
 * Sends host events into Authentication and checks who hears them, in which order and how often.
 * Subscriptions live at module level, so each test begins with a reset.
 */
import { host } from 'simulator/host';
import { Authentication } from './Authentication';

// Also clears the flags by which the first subscriber links up with the host's events; otherwise
// the next one would not link up again.
beforeEach(() => Authentication._resetForTesting());

const signIn = () => host.send('authenticationStateEvent', { isAuthenticated: true, authToken: 'secret' });

it('tells the priority listener first and once, whether or not it subscribed as well', () => {
  const heard: string[] = [];
  const hear = (name: string) => (isAuthenticated: boolean, token?: string) => {
    heard.push(`${name} ${isAuthenticated} ${token}`);
  };
  const [first, front, stranger] = [hear('first'), hear('front'), hear('stranger')];
  Authentication.subscribeState(first);
  Authentication.subscribeState(front);

  // It has subscribed already, so its own subscription moves to the front and is skipped in its
  // usual turn.
  Authentication.registerPriorityListener(front);
  signIn();
  expect(heard.splice(0)).toEqual(['front true secret', 'first true secret']);

  // Takes the first place without having subscribed; the former holder falls back to its turn.
  const leave = Authentication.registerPriorityListener(stranger);
  signIn();
  expect(heard.splice(0)).toEqual(['stranger true secret', 'first true secret', 'front true secret']);

  leave();
  signIn();
  expect(heard).toEqual(['first true secret', 'front true secret']);
});

// The same callback subscribed twice is two subscriptions: two calls for the first event, and one
// more after one has left, which makes three.
it.each([
  ['state events', Authentication.subscribeState, signIn],
  ['sign-in events', Authentication.subscribe, () => host.send('authenticationEvent', true)],
])('calls a callback once for each of its subscriptions to %s', (_events, subscribe, send) => {
  // Silences the line that the first sign-in subscriber causes.
  const log = jest.spyOn(console, 'log').mockImplementation();
  const callback = jest.fn();
  const leave = subscribe(callback);
  subscribe(callback);
  send();
  expect(callback).toHaveBeenCalledTimes(2);
  leave();
  send();
  expect(callback).toHaveBeenCalledTimes(3);
  log.mockRestore();
});

// The earlier handler removes the later one during the round, so being subscribed at its start is
// not enough.
it('tells nobody who was removed while the event was on its way', () => {
  const late = jest.fn();
  Authentication.subscribeState(() => leave());
  const leave = Authentication.subscribeState(late);
  signIn();
  expect(late).not.toHaveBeenCalled();
});

it('never writes the token to the console', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  Authentication.subscribe(() => {});
  host.send('authenticationEvent', true);
  signIn();
  // The one line comes from the sign-in event; the state event, which carries the token, adds
  // none.
  expect(log.mock.calls).toEqual([['isAuthenticated: true']]);
  log.mockRestore();
});
