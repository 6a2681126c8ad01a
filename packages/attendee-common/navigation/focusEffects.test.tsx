/*
 * Plays sequences of focus, navigation and effect changes against the focus effect hooks, and
 * compares how their effects run and end. The function play mounts a screen with the hook under
 * test in a container named 'root', and maps step names to actions. In the table, a number without
 * its negative is a run still going after the last step: '1 -1 2' leaves run 2 active. Counting
 * calls covers effects without a cleanup, and a counter of active runs covers a focus that changes
 * while the effect does.
 */
import { act, render } from '@testing-library/react-native';
import { useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { host } from 'simulator/host';
import { sendFocus, type TestNavigator, TestStack } from '../testing';
import type { FocusEffect } from './focusEffect';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { useMixedFocusEffect } from './useMixedFocusEffect';
import { useViewFocusEffect } from './useViewFocusEffect';

type Step = 'gain' | 'lose' | 'loseAndGain' | 'leave' | 'return' | 'change' | 'unmount';

const mixed = (effect: FocusEffect) => useMixedFocusEffect(effect);
const nativeOnly = (effect: FocusEffect) => useMixedFocusEffect(effect, true);

/** Each run is logged by a number, its end by the same number after a minus. */
it.each<[string, (effect: FocusEffect) => void, Step[], string]>([
  ['mixed: runs on screen focus alone', mixed, ['leave', 'return'], '1 -1 2'],
  ['mixed: one run stays after native focus', mixed, ['gain'], '1 2 -1 -2 3'],
  ['native only: waits for the host', nativeOnly, ['leave', 'return'], ''],
  ['native only: ends with native focus', nativeOnly, ['gain', 'lose'], '1 -1 2 -2'],
  ['native only: a repeated event changes nothing', nativeOnly, ['gain', 'gain', 'leave'], '1 -1 2 -2'],
  ['native only: one run stays after a quick pair', nativeOnly, ['gain', 'loseAndGain'], '1 -1 2 3 -2 -3 4'],
  ['native only: focus gained behind another screen', nativeOnly, ['leave', 'gain', 'return'], '1'],
  [
    'native only: a changed effect replaces the run',
    nativeOnly,
    ['gain', 'change', 'unmount'],
    '1 -1 2 -2 3 -3',
  ],
  ['view: waits for the host', useViewFocusEffect, ['leave', 'return'], ''],
  ['view: once per visit', useViewFocusEffect, ['gain', 'gain', 'leave', 'return', 'lose'], '1 -1 2 -2'],
  [
    'view: focus gained behind another screen',
    useViewFocusEffect,
    ['gain', 'leave', 'lose', 'gain', 'return'],
    '1 -1 2',
  ],
  ['view: a changed effect replaces the run', useViewFocusEffect, ['gain', 'change', 'unmount'], '1 -1 2 -2'],
])('%s', (_name, useEffectUnderTest, steps, expected) => {
  const log: number[] = [];
  let runs = 0;
  play(useEffectUnderTest, steps, () => {
    // Keeps its own number, because runs can overlap: in '1 2 -1 -2 3' the second starts before
    // the first ends, and by then the shared counter is already at 2.
    const run = ++runs;
    log.push(run);
    return () => log.push(-run);
  });
  expect(log.join(' ')).toBe(expected);
});

it('view: without a cleanup, coming back from another screen is no new visit', () => {
  const effect = jest.fn();
  // Unmounts at the end, because the next play uses the same identifier and the same mock, and its
  // focus events would reach this screen too.
  play(useViewFocusEffect, ['gain', 'leave', 'return', 'unmount'], effect);
  expect(effect).toHaveBeenCalledTimes(1);
  play(useViewFocusEffect, ['gain', 'leave', 'return', 'lose', 'gain'], effect);
  // One call is from the first play and two are from the second: leave and return add none, while
  // lose and gain begin a new visit.
  expect(effect).toHaveBeenCalledTimes(3);
});

it('native only: no run stays when the focus comes and goes while the effect changes', () => {
  let running = 0;
  const Screen = () => {
    const [isChanged, setChanged] = useState(false);
    // Layout effects run before the passive effects of the same commit, so the focus comes just
    // ahead of them and is lost again in the effect below.
    useLayoutEffect(() => {
      if (isChanged) tellFocus(true);
    }, [isChanged]);
    nativeOnly(
      // biome-ignore lint/correctness/useExhaustiveDependencies: a changed effect
      useCallback(() => {
        running++;
        return () => running--;
      }, [isChanged]),
    );
    // Declared after the hook, so it runs after the passive effects that the hook itself declares.
    // The first time it only sets off the change; the second time it takes the focus away.
    useEffect(() => {
      if (isChanged) tellFocus(false);
      else setChanged(true);
    }, [isChanged]);
    return null;
  };
  render(
    <MixedNavigationContainer identifier="root">
      <TestStack screens={{ Screen }} />
    </MixedNavigationContainer>,
  );
  expect(running).toBe(0);
});

/**
 * Not wrapped in act, so that a caller can send several events before React renders, or send one
 * from within an effect.
 */
const tellFocus = (hasFocus: boolean) =>
  host.send('navigationEvent', { type: 'focus', identifier: 'root', hasFocus });

function play(useEffectUnderTest: (effect: FocusEffect) => void, steps: Step[], effect: FocusEffect) {
  let navigator: TestNavigator | undefined;
  let change: (version: number) => void = () => {};
  const Screen = () => {
    const [version, setVersion] = useState(0);
    change = setVersion;
    // biome-ignore lint/correctness/useExhaustiveDependencies: a new version is a new effect
    useEffectUnderTest(useCallback(() => effect(), [version]));
    return null;
  };
  const { unmount } = render(
    <MixedNavigationContainer identifier="root">
      <TestStack
        screens={{ Screen, Other: undefined }}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
  const actions: Record<Step, () => void> = {
    gain: () => sendFocus('root', true),
    lose: () => sendFocus('root'),
    // Both events share one act, so React doesn't render between them.
    loseAndGain: () =>
      act(() => {
        tellFocus(false);
        tellFocus(true);
      }),
    leave: () => act(() => navigator?.navigate('Other')),
    return: () => act(() => navigator?.goBack()),
    // The version goes from 0 to 1, which makes useCallback return a new function. A second
    // 'change' in the same list would set 1 again and do nothing.
    change: () => act(() => change(1)),
    unmount,
  };
  for (const step of steps) actions[step]();
}
