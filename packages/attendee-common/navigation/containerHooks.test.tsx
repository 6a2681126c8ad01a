/*
 * Renders hooks inside a container named 'discovery', sends them host events or navigates around
 * them, and compares what they ran, called or returned. The wrapper gives the hooks their
 * container; rendering without it covers the case of no root. The logs keep order and repeats, so
 * a superfluous run or render shows up as well as a missing one.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { host } from 'simulator/host';
import { sendFocus, type TestNavigator, TestStack } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { useCloseScreen } from './useCloseScreen';
import { useContainerFocus } from './useContainerFocus';
import { useDiscoverTabTapEffect } from './useDiscoverTabTapEffect';
import { useIsInView } from './useIsInView';

const inContainer = ({ children }: { children: ReactNode }) => (
  <MixedNavigationContainer identifier="discovery">{children}</MixedNavigationContainer>
);

it('reacts to a repeated tap on the first tab, and ends each reaction before the next', () => {
  const log: string[] = [];
  const effect = () => {
    log.push('run');
    return () => log.push('end');
  };
  const { unmount } = renderHook(() => useDiscoverTabTapEffect(effect), { wrapper: inContainer });
  const tap = (identifier: string, tabIndex: number) =>
    act(() => host.send('navigationEvent', { type: 'extraTabTap', identifier, tabIndex }));
  // Another tab of the right container, then the first tab of another container: neither may run
  // the effect.
  tap('discovery', 1);
  tap('tickets', 0);
  expect(log).toEqual([]);
  tap('discovery', 0);
  tap('discovery', 0);
  expect(log).toEqual(['run', 'end', 'run']);
  // Ends the reaction that is still running, and the tap after it adds nothing to the log.
  unmount();
  tap('discovery', 0);
  expect(log).toEqual(['run', 'end', 'run', 'end']);
});

it('closes the container of the root once for a double press, and nothing without one', () => {
  renderHook(useCloseScreen).result.current();
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([]);
  const { result, rerender } = renderHook(useCloseScreen, { wrapper: inContainer });
  result.current();
  // A new render doesn't make it a new press: leaveOnce remembers the request outside React, by
  // the identifier, for a second.
  rerender({});
  result.current();
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['discovery']]);
});

it('renders once for a focus that the host repeats', () => {
  const seen: boolean[] = [];
  renderHook(() => seen.push(useContainerFocus(false)), { wrapper: inContainer });
  const tell = (hasFocus: boolean) =>
    act(() => host.send('navigationEvent', { type: 'focus', identifier: 'discovery', hasFocus }));
  // Starting from false, these five events hold three changes (true, false, true), which makes
  // four renders.
  for (const hasFocus of [true, true, false, false, true]) tell(hasFocus);
  expect(seen).toEqual([false, true, false, true]);
});

it.each<[string, (step: ComponentType) => ComponentType]>([
  ['a screen', screen => screen],
  [
    'a screen of an embedded stack',
    Step => () => (
      <MixedNavigationContainer independent>
        <TestStack screens={{ Step }} />
      </MixedNavigationContainer>
    ),
  ],
])('knows from its first render whether %s is in view', (_what, place) => {
  const seen: boolean[] = [];
  const Screen = place(() => {
    seen.push(useIsInView());
    return null;
  });
  let navigator: TestNavigator | undefined;
  const takeNavigator = (given: TestNavigator) => {
    navigator = given;
  };
  render(<TestStack screens={{ First: undefined, Screen, Last: undefined }} onNavigator={takeNavigator} />, {
    wrapper: inContainer,
  });
  const open = (name: string) => act(() => navigator?.navigate(name));
  // Sent before Screen opens, so that its very first render must already say that it is out of
  // sight.
  sendFocus('discovery', false);
  open('Screen');
  // The set ignores how often the screen rendered, yet fails if a single render said true.
  expect(new Set(seen)).toEqual(new Set([false]));
  sendFocus('discovery', true);
  expect(seen.at(-1)).toBe(true);
  // The container keeps its focus here: being covered by another screen is enough.
  open('Last');
  expect(seen.at(-1)).toBe(false);
});
