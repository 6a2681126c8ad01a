/*
 * Checks against a simulated host that a repeated request to leave is dropped for a second, and
 * that focus events decide whether a container counts as hidden.
 */
import { host } from 'simulator/host';
import { pass } from '../testing';
import { NativeNavigation } from './NativeNavigation';

it('asks the host once for a double press, also when the page is described anew', async () => {
  const press = (eventId: string) =>
    NativeNavigation.navigateTo('/signin', { bookmarkEvent: { id: eventId } });
  const opened = () => host.callsOf('NativeNavigation', 'navigateTo').length;
  press('1');
  press('1');
  expect(opened()).toBe(1);
  press('2');
  expect(opened()).toBe(2);
  await pass(900);
  // At 900 ms the request is still remembered. This dropped press doesn't restart the second, so
  // the next one gets through after 1000 ms.
  press('2');
  expect(opened()).toBe(2);
  await pass(100);
  press('2');
  expect(opened()).toBe(3);
});

it('takes a container as hidden once it has lost the focus, or another has it', () => {
  // The front container is recorded inside the native listener, so without a subscriber the events
  // below would change nothing.
  NativeNavigation.subscribe(() => {});
  const tell = (identifier: string, hasFocus: boolean) =>
    host.send('navigationEvent', { type: 'focus', identifier, hasFocus });
  const isHidden = () => NativeNavigation.isHidden('home');
  expect(isHidden()).toBe(false);
  tell('home', false);
  expect(isHidden()).toBe(true);
  tell('home', true);
  expect(isHidden()).toBe(false);
  tell('tickets', true);
  expect(isHidden()).toBe(true);
  // The front becomes null here, which still differs from 'home'.
  tell('tickets', false);
  expect(isHidden()).toBe(true);
});
