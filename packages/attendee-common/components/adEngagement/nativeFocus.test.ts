/*
 * Sends focus events through the simulated host and asks which container is in front.
 */
import { host } from 'simulator/host';
import { followNativeFocus, isInFront } from './nativeFocus';

it('takes a container as covered when the first event says that it lost the focus', () => {
  followNativeFocus();
  expect(isInFront('home')).toBe(true);
  // Nothing was known before, so this loss sets `front` to null, which matches no identifier.
  host.send('navigationEvent', { type: 'focus', identifier: 'home', hasFocus: false });
  expect(isInFront('home')).toBe(false);
  host.send('navigationEvent', { type: 'focus', identifier: 'home', hasFocus: true });
  expect(isInFront('home')).toBe(true);
});
