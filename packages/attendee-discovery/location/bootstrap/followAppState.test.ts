/*
 * Feeds sequences of app states to `followAppState` and checks how often its handlers run and
 * which states settle. The return takes 10 ms and the leave 30, so that newer states can overtake
 * pending work.
 */
import { pass } from 'attendee-common/testing';
import { AppState, type AppStateStatus } from 'react-native';
import { followAppState } from './followAppState';

function follow() {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const slowly = (milliseconds: number) =>
    jest.fn(() => new Promise<void>(end => setTimeout(end, milliseconds)));
  const handlers = { onReturn: slowly(10), onLeave: slowly(30), onSettled: jest.fn() };
  followAppState(handlers);
  // The second argument of the newest call is the listener that was just registered.
  const listener = listen.mock.lastCall?.[1];
  return { ...handlers, change: (...states: AppStateStatus[]) => states.map(state => listener?.(state)) };
}

it('leaves once and returns once on a trip through the background', async () => {
  const { change, onLeave, onReturn, onSettled } = follow();
  change('inactive', 'background');
  await pass();
  change('active');
  // The leave begun by 'inactive' settles nothing, as 'background' is newer, and 'active' still
  // waits for its return.
  expect(onSettled.mock.calls).toEqual([['background']]);
  await pass();
  expect(onSettled.mock.calls).toEqual([['background'], ['active']]);
  expect(onLeave).toHaveBeenCalledTimes(1);
  expect(onReturn).toHaveBeenCalledTimes(1);
});

it('ends on the newest state, with one return at a time, when states flicker', async () => {
  const { change, onReturn, onSettled } = follow();
  change('inactive', 'active', 'inactive', 'active');
  await pass();
  expect(onSettled).not.toHaveBeenCalledWith('inactive');
  expect(onSettled).toHaveBeenLastCalledWith('active');
  // The second 'active' finds the first return pending, so it skips `onReturn` and settles at
  // once.
  expect(onReturn).toHaveBeenCalledTimes(1);
});
