/*
 * Plays changes of the app's state and checks when `onUserReturn` calls its listener.
 */
import { DeviceEventEmitter } from 'react-native';
import { leaveApp, returnToApp } from '../testing';
import { onUserReturn } from './userReturn';

it('tells a return from the end of a call, and before the timers that are overdue', async () => {
  const order: string[] = [];
  const stop = onUserReturn(() => order.push(`back at ${Date.now() - start}`));
  const start = Date.now();

  // "inactive" isn't "background", so nobody counts as away and the following "active" notifies no
  // one.
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'inactive' });
  DeviceEventEmitter.emit('appStateDidChange', { app_state: 'active' });
  setTimeout(() => order.push('timer'), 1000);
  leaveApp();
  await returnToApp(60_000);
  expect(order).toEqual(['back at 60000', 'timer']);

  // The second return must add nothing, as the listener is gone and the timer has already run.
  stop();
  leaveApp();
  await returnToApp();
  expect(order).toHaveLength(2);
});
