/*
 * Checks who hears a notification when the subscriptions change, also while it is going on.
 */
import { Listeners } from './Listeners';

it('notifies in the order of subscription, but nobody who was removed or has subscribed meanwhile', () => {
  const listeners = new Listeners<string>();
  const heard: string[] = [];
  const hear = (name: string) => (payload: string) => void heard.push(`${name}: ${payload}`);
  listeners.subscribe(hear('first'));
  // Runs once, within the first notification. The third listener is skipped because it has left
  // the set, and the late one because `notify` walks a copy made before it came.
  const stop = listeners.subscribe(() => {
    stop();
    stopThird();
    listeners.subscribe(hear('late'));
  });
  const stopThird = listeners.subscribe(hear('third'));
  listeners.subscribe(hear('last'));

  listeners.notify('one');
  expect(heard).toEqual(['first: one', 'last: one']);

  heard.length = 0;
  listeners.notify('two');
  expect(heard).toEqual(['first: two', 'last: two', 'late: two']);
});

it('keeps the other subscription of a listener that subscribed twice', () => {
  const listeners = new Listeners();
  const listener = jest.fn();
  const stop = listeners.subscribe(listener);
  listeners.subscribe(listener);

  stop();
  // Deletes the same subscription object again, which must not cost the second subscription.
  stop();
  listeners.notify();
  expect(listener).toHaveBeenCalledTimes(1);
});
