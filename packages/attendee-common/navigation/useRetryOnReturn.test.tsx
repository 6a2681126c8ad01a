/*
 * Runs one scenario over three ways to be away: leave, come back, and count the retries, first
 * with a failed load and then without one.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { leaveApp, returnToApp, sendFocus, setConnected } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { useRetryOnReturn } from './useRetryOnReturn';

const inTab = ({ children }: { children: ReactNode }) => (
  <MixedNavigationContainer identifier="tab">{children}</MixedNavigationContainer>
);

it.each<[string, () => unknown, () => unknown]>([
  ['the app', leaveApp, () => returnToApp(60_000)],
  ['the root', () => sendFocus('tab', false), () => sendFocus('tab', true)],
  ['a network', () => setConnected(false), () => setConnected(true)],
])('retries what has failed, once, on the return to %s', async (_to, leave, comeBack) => {
  const retry = jest.fn();
  const { rerender } = renderHook((hasFailed: boolean) => useRetryOnReturn(hasFailed, retry), {
    initialProps: true,
    wrapper: inTab,
  });
  // The host's first word on focus. The hook assumes focus until then, so this is no return and
  // triggers no retry.
  sendFocus('tab', true);
  await leave();
  expect(retry).not.toHaveBeenCalled();
  await comeBack();
  expect(retry).toHaveBeenCalledTimes(1);
  // The return is still noticed, but nothing has failed any more, so the count stays at 1.
  rerender(false);
  await leave();
  await comeBack();
  expect(retry).toHaveBeenCalledTimes(1);
});
