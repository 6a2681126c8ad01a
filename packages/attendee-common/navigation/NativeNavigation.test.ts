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
  press('2');
  expect(opened()).toBe(2);
  await pass(100);
  press('2');
  expect(opened()).toBe(3);
});

it('takes a container as hidden when the first event says that it lost the focus', () => {
  NativeNavigation.subscribe(() => {});
  expect(NativeNavigation.isHidden('home')).toBe(false);
  host.send('navigationEvent', { type: 'focus', identifier: 'home', hasFocus: false });
  expect(NativeNavigation.isHidden('home')).toBe(true);
  host.send('navigationEvent', { type: 'focus', identifier: 'home', hasFocus: true });
  expect(NativeNavigation.isHidden('home')).toBe(false);
});
