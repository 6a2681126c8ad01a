/*
 * Mounts small screens in a navigation stack and checks which trace and view calls reach the
 * simulated DevTrackerBridge, and in what order. Content plays a screen that ends its own trace
 * through the provider's context as its state changes, while re-rendering, leaving, returning and
 * unmounting drive the rest. Time is moved on by hand, so a slow host can be examined before and
 * after it answers.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { type ReactNode, useEffect } from 'react';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { pass } from '../testing';
import { createTelemetry } from './createTelemetry';
import { DevViewTracingProvider, useDevViewTracingContext } from './DevViewTracingProvider';
import { useRegisterScreenTTI } from './useRegisterScreenTTI';

const { ttiTrace, view } = createTelemetry({ feature: 'Profile' });
const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ first: undefined; second: undefined }>();

const reports = () => host.calls.filter(call => call.module === 'DevTrackerBridge').map(call => call.method);

/**
 * The content comes from a render callback, so a rerender updates the mounted screen; an inline
 * component would be a new type each time and remount it, starting another trace.
 */
const inStack = (content: ReactNode) => (
  <NavigationContainer ref={navigation}>
    <Stack.Navigator>
      <Stack.Screen name="first">{() => content}</Stack.Screen>
      <Stack.Screen name="second">{() => null}</Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

/**
 * The first screen stays mounted beneath the second, so this changes its focus without running its
 * mount effects again.
 */
async function leaveAndReturn() {
  await act(async () => navigation.navigate('second'));
  await act(async () => navigation.goBack());
}

function Content({ state }: { state: 'loading' | 'ready' | 'failed' }) {
  const { ttiStarted, stopTtiIfNeeded, abandonTtiIfNeeded } = useDevViewTracingContext();
  useEffect(() => {
    if (state === 'ready') stopTtiIfNeeded();
    if (state === 'failed') abandonTtiIfNeeded();
  }, [state, stopTtiIfNeeded, abandonTtiIfNeeded]);
  return <Text>{ttiStarted ? 'started' : 'not started'}</Text>;
}

const traced = (state: 'loading' | 'ready' | 'failed', viewName?: string) =>
  inStack(
    <DevViewTracingProvider ttiTraceInfo={ttiTrace('tti')} viewInfo={viewName ? view(viewName) : undefined}>
      <Content state={state} />
    </DevViewTracingProvider>,
  );

it.each([
  ['ready', 'failed', 'stopTrace'],
  ['failed', 'ready', 'abandonTrace'],
] as const)('ends the trace once for a screen that is %s, then %s', async (first, second, end) => {
  await render(traced('loading'));
  await pass(0);
  expect(reports()).toEqual(['startTrace']);
  await screen.rerender(traced(first));
  // The first end cleared the running trace, so this one finds nothing to end and sends nothing.
  await screen.rerender(traced(second));
  await pass(0);
  expect(reports()).toEqual(['startTrace', end]);
});

it.each([
  [true, ['startTrace', 'stopTrace']],
  [false, ['startTrace']],
])('holds an early stop until the start returns %s', async (started, expected) => {
  host.override('DevTrackerBridge', 'startTrace', () => new Promise(done => setTimeout(done, 50, started)));
  await render(traced('ready'));
  // Content's effect asked for the stop before the provider's own effect ran, yet the start goes
  // out first and the stop waits for the answer.
  expect(reports()).toEqual(['startTrace']);
  expect(screen.getByText('not started')).toBeTruthy();
  await pass(50);
  expect(reports()).toEqual(expected);
  expect(screen.getByText('started')).toBeTruthy();
});

it('runs the view while the screen has focus, whatever re-renders', async () => {
  await render(traced('loading', 'Interests'));
  await screen.rerender(traced('loading', 'Interests'));
  await leaveAndReturn();
  await screen.unmount();
  // The view starts first because its hook is called ahead of the provider's effect. Returning
  // starts the view again but not the trace, which is tied to the mount.
  expect(reports()).toEqual(['startView', 'startTrace', 'stopView', 'startView', 'stopView']);
  expect(host.callsOf('DevTrackerBridge', 'stopView')[0]).toEqual([
    { feature: 'Profile', name: 'Interests' },
  ]);
});

it('reports nothing outside a provider', async () => {
  // The state 'ready' makes Content call the default context's stopTtiIfNeeded, which is empty.
  await render(<Content state="ready" />);
  expect(reports()).toEqual([]);
});

it('times a static screen from its first focus to the next frame, once', async () => {
  function Review() {
    useRegisterScreenTTI(ttiTrace('Review'));
    return null;
  }
  await render(inStack(<Review />));
  expect(reports()).toEqual(['startTrace']);
  // Longer than one frame at 60 per second, about 16.7 ms.
  await pass(20);
  await leaveAndReturn();
  await pass(20);
  expect(reports()).toEqual(['startTrace', 'stopTrace']);
});
