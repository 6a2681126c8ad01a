/*
 * Drives the hook through returns to the app, a lost network and a screen that goes out of sight,
 * counting the refreshes that start.
 */
import { renderHook } from '@testing-library/react-native';
import { leaveApp, returnToApp, setConnected } from 'attendee-common/testing';
import { useRefreshWhenBack } from './useRefreshWhenBack';

async function glanceAtApp() {
  leaveApp();
  await returnToApp(5000);
}

it('starts one refresh for several returns, and another when the network is back', async () => {
  let end = () => {};
  const refresh = jest.fn(
    () =>
      new Promise<void>(resolve => {
        // Keeps the current refresh running until the test calls this, so the three returns below
        // meet an unfinished one.
        end = resolve;
      }),
  );
  const { rerender } = renderHook((isOutOfSight: boolean) => useRefreshWhenBack(refresh, isOutOfSight), {
    initialProps: false,
  });
  expect(refresh).not.toHaveBeenCalled();
  for (let returns = 0; returns < 3; returns++) await glanceAtApp();
  expect(refresh).toHaveBeenCalledTimes(1);

  end();
  await setConnected(false);
  await setConnected(true);
  expect(refresh).toHaveBeenCalledTimes(2);

  end();
  rerender(true);
  await glanceAtApp();
  expect(refresh).toHaveBeenCalledTimes(2);
  // Coming back into sight counts as a return by itself.
  rerender(false);
  expect(refresh).toHaveBeenCalledTimes(3);
});
