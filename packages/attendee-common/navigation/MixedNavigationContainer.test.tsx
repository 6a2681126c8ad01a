/*
 * Plays the native host around a container and checks both directions between them. `host.send`
 * delivers focus and route events to the container, and `host.callsOf` lists what it told the
 * native side. The screens of `TestStack` show their name and parameters as text, so most tests
 * read the navigation state from the screen. Where a test has to navigate from within,
 * `onNavigator` hands it the stack's navigator.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Actionsheet, ActionsheetContent, ThemeProvider } from 'pellucine';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { host } from 'simulator/host';
import {
  leaveApp,
  METRICS,
  pass,
  poseAs,
  returnToApp,
  sendFocus,
  type TestNavigator,
  TestStack,
} from '../testing';
import { keepScreensInPlace } from './keepScreensInPlace';
import { MixedNavigationContainer } from './MixedNavigationContainer';

const SCREENS = { MyTickets: undefined, TicketDetails: undefined, TicketChanges: undefined };

/**
 * Only the container with this `identifier` may follow the event. `act` lets the navigation render
 * before the next check.
 */
const sendRoute = (identifier: string, route: string) =>
  act(() => host.send('navigationEvent', { type: 'setRoute', identifier, route }));

it('starts where the path leads, with its query as parameters', () => {
  render(
    <MixedNavigationContainer identifier="tickets" initialRoute="/TicketDetails?order_id=7&message=a%20b">
      <TestStack screens={SCREENS} />
    </MixedNavigationContainer>,
  );
  expect(screen.getByText('TicketDetails {"order_id":"7","message":"a b"}')).toBeVisible();
  expect(screen.queryByText(/MyTickets/)).toBeNull();
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['tickets']]);
});

// Each path is tried as the initial route and as a route from the host, since both go through
// `stateFromPath`. Of two values for `order_id` the first counts, so 7 stays and 8 goes.
it.each([
  ['a name that is there twice', 'TicketDetails?order_id=7&order_id=8', 'TicketDetails {"order_id":"7"}'],
  [
    'what would steer a navigator',
    'TicketDetails?screen=a&state=b&initial=c&id=7',
    'TicketDetails {"id":"7"}',
  ],
  ['what cannot be decoded', 'ticket/%E0%A4%A', 'MyTickets {}'],
])('takes %s in a path for somebody else’s text', (_name, path, shown) => {
  jest.spyOn(console, 'log').mockImplementation();
  // The pattern "ticket/:id" makes the broken "%E0%A4%A" a parameter that would have to be
  // decoded.
  const linking = {
    prefixes: [],
    config: { screens: { TicketDetails: 'TicketDetails', TicketChanges: 'ticket/:id' } },
  };
  const container = (initialRoute?: string) => (
    <MixedNavigationContainer identifier="tickets" initialRoute={initialRoute} linking={linking}>
      <TestStack screens={SCREENS} />
    </MixedNavigationContainer>
  );
  render(container(path));
  expect(screen.getByText(shown)).toBeVisible();
  // The second container starts without a path, so what it shows afterwards comes from the event
  // alone.
  screen.unmount();
  render(container());
  sendRoute('tickets', path);
  expect(screen.getByText(shown)).toBeVisible();
});

it('starts from the given state when the path names nothing', () => {
  // The path has a query but no route, so the container falls back to `initialState`.
  render(
    <MixedNavigationContainer initialRoute="/?a=1" initialState={{ routes: [{ name: 'TicketDetails' }] }}>
      <TestStack screens={SCREENS} />
    </MixedNavigationContainer>,
  );
  expect(screen.getByText('TicketDetails {}')).toBeVisible();
});

it('follows the host: merges parameters into the shown route, opens another, ignores what is not for it', () => {
  render(
    <MixedNavigationContainer identifier="tickets" initialRoute="TicketDetails?order_id=7&message=old">
      <TestStack screens={SCREENS} />
    </MixedNavigationContainer>,
  );
  // The new parameters are merged: `order_id` stays 7 while `message` goes from "old" to "new".
  // The next two events must change nothing, as one names another container and the other no
  // route.
  sendRoute('tickets', '/TicketDetails?message=new');
  sendRoute('profile', '/TicketDetails?order_id=8');
  sendRoute('tickets', '/?order_id=9');
  expect(screen.getByText('TicketDetails {"order_id":"7","message":"new"}')).toBeVisible();
  sendRoute('tickets', 'MyTickets');
  expect(screen.getByText('MyTickets {}')).toBeVisible();
});

it('moves and closes no screen when a link leads to one further down', () => {
  const Stack = createNativeStackNavigator<Record<string, { order_id?: string } | undefined>>();
  const Screen = () => null;
  // The keys of the routes tell whether a screen is still the same one, which names and parameters
  // could not.
  const onStateChange = jest.fn();
  render(
    <MixedNavigationContainer
      identifier="tickets"
      initialRoute="TicketDetails?order_id=7"
      onStateChange={onStateChange}
    >
      <Stack.Navigator UNSTABLE_router={keepScreensInPlace}>
        <Stack.Screen name="TicketDetails" component={Screen} getId={({ params }) => params?.order_id} />
        <Stack.Screen name="TicketChanges" component={Screen} />
      </Stack.Navigator>
    </MixedNavigationContainer>,
  );
  // `getId` tells the screens of orders 7 and 8 apart. The last link leads to order 7, which
  // already lies at the bottom of the stack; it must open on top instead of being fetched from
  // there.
  const links = ['TicketDetails?order_id=8', 'TicketChanges', 'TicketDetails?order_id=7'];
  for (const link of links) sendRoute('tickets', link);
  const stacks = onStateChange.mock.calls.map(([{ routes }]) =>
    routes.map(({ key }: { key: string }) => key),
  );
  // The starting route is no change and isn't reported, so the first call already has two routes.
  expect(stacks.map(keys => keys.length)).toEqual([2, 3, 4]);
  expect(stacks[2].slice(0, 3)).toEqual(stacks[1]);
});

it('shows a sheet only while its container is in front, because it lies above all of them', async () => {
  const Screen = () => (
    <ThemeProvider>
      <Actionsheet isOpen>
        <ActionsheetContent>
          <Text>Allow notifications?</Text>
        </ActionsheetContent>
      </Actionsheet>
    </ThemeProvider>
  );
  // There is no stack in this container, so nothing but the native focus can hide the sheet.
  render(
    <MixedNavigationContainer identifier="home">
      <Screen />
    </MixedNavigationContainer>,
  );
  // The pause gives the sheet time to open or close before the test looks for it.
  const giveFocus = async (hasFocus: boolean) => {
    act(() => host.send('navigationEvent', { type: 'focus', identifier: 'home', hasFocus }));
    await pass(500);
    return screen.queryByText('Allow notifications?');
  };
  expect(await giveFocus(false)).toBeNull();
  expect(await giveFocus(true)).toBeVisible();
});

const Question = () => (
  <ThemeProvider>
    <Actionsheet isOpen>
      <ActionsheetContent>
        <Text>Cancel this order?</Text>
      </ActionsheetContent>
    </Actionsheet>
  </ThemeProvider>
);
/**
 * Within its own stack the question is always on the top screen. That the outer screen is covered
 * reaches it only through the embedded container, which passes `isEnclosingScreenInFront` on.
 */
const EmbeddedQuestion = () => (
  <MixedNavigationContainer independent>
    <TestStack screens={{ Step: Question }} />
  </MixedNavigationContainer>
);

it.each([
  ['ios', 'a screen', Question],
  ['ios', 'an embedded stack', EmbeddedQuestion],
  ['android', 'a screen', Question],
  ['android', 'an embedded stack', EmbeddedQuestion],
] as const)('shows a sheet only over its own screen: %s, %s', async (os, _name, Order) => {
  poseAs(os);
  let navigator: TestNavigator | undefined;
  render(
    <MixedNavigationContainer identifier="tickets">
      <TestStack
        screens={{ Order, AnotherOrder: undefined }}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
  const isShown = async () => {
    await pass(500);
    return isInWindow('Cancel this order?');
  };
  expect(await isShown()).toBe(true);
  // The stack keeps `Order` mounted below the new screen, with `isOpen` still set. The sheet
  // therefore has to be withdrawn, as no unmount removes it.
  act(() => navigator?.navigate('AnotherOrder'));
  expect(await isShown()).toBe(false);
  act(() => navigator?.goBack());
  expect(await isShown()).toBe(true);
});

/** Phones show a sheet in a window of its own, whatever hides the screen that declares it. */
function isInWindow(text: string) {
  // Hidden elements are included because a sheet's window can be visible while the screen that
  // declares it is not.
  let view = screen.queryByText(text, { includeHiddenElements: true });
  // Climbs from the text to the window that holds it. Without such a window the climb ends in
  // null, and a part hidden from accessibility on the way counts as not shown.
  while (view && !/Modal|FullWindowOverlay/.test(typeof view.type === 'string' ? view.type : '')) {
    if (view.props.accessibilityElementsHidden) return false;
    view = view.parent;
  }
  return view !== null;
}

it('hides the tab bar on full-screen routes, and tells of each change', () => {
  let navigator: TestNavigator | undefined;
  const onStateChange = jest.fn();
  render(
    <MixedNavigationContainer
      identifier="tickets"
      fullScreenPages={['TicketChanges']}
      onStateChange={onStateChange}
    >
      <TestStack
        screens={SCREENS}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
  act(() => navigator?.navigate('TicketChanges'));
  act(() => navigator?.goBack());
  // The first call comes when the container is ready, the other two from opening and closing the
  // page.
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden')).toEqual([
    ['tickets', false],
    ['tickets', true],
    ['tickets', false],
  ]);
  // Being ready is no change of the stack, so `onStateChange` hears only of the two steps.
  expect(onStateChange.mock.calls.map(([state]) => state.routes.length)).toEqual([2, 1]);
});

it('hides the tab bar when the shown route enters the full-screen list', () => {
  const root = (fullScreenPages: string[]) => (
    <MixedNavigationContainer identifier="home" fullScreenPages={fullScreenPages}>
      <TestStack screens={{ ErrorScreen: undefined }} />
    </MixedNavigationContainer>
  );
  const { rerender } = render(root([]));
  // "Other" is not the shown route, so this render must send nothing. The next one does, although
  // the stack itself has not changed: an effect compares the list with the value sent last.
  rerender(root(['Other']));
  rerender(root(['ErrorScreen']));
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden')).toEqual([
    ['home', false],
    ['home', true],
  ]);
});

it('speaks under the identifier of the container around it', () => {
  // Without an `identifier` of its own, this container takes "friends" from the context around it.
  const Embedded = () => (
    <MixedNavigationContainer independent fullScreenPages={['Step']}>
      <TestStack screens={{ Step: undefined }} />
    </MixedNavigationContainer>
  );
  render(
    <MixedNavigationContainer identifier="friends">
      <TestStack screens={{ Onboarding: Embedded }} />
    </MixedNavigationContainer>,
  );
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['friends'], ['friends']]);
  // Only the embedded container has a full-screen list, so the `true` comes from its route `Step`.
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden')).toContainEqual(['friends', true]);
});

it('is ready under the empty text without any identifier, and leaves the tab bar alone', () => {
  render(
    <MixedNavigationContainer>
      <TestStack screens={SCREENS} />
    </MixedNavigationContainer>,
  );
  expect(host.callsOf('NativeNavigation', 'navigationReady')).toEqual([['']]);
  // `followStack` skips the host's tab bar when there is no identifier to name.
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden')).toEqual([]);
});

it('has the safe area measured on each return, and renders its screens only for a changed one', async () => {
  const onMount = jest.fn();
  const onRender = jest.fn();
  const Screen = () => {
    useEffect(onMount, []);
    onRender();
    return <Text>{`Below ${useSafeAreaInsets().top}`}</Text>;
  };
  let navigator: TestNavigator | undefined;
  const takeNavigator = (given: TestNavigator) => {
    navigator = given;
  };
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <ThemeProvider>
        <MixedNavigationContainer identifier="tickets">
          <TestStack screens={{ MyTickets: Screen, Filters: undefined }} onNavigator={takeNavigator} />
        </MixedNavigationContainer>
      </ThemeProvider>
    </SafeAreaProvider>,
  );
  // The provider is the outermost element. The test sends it the event with which the native side
  // reports new insets.
  const provider = screen.root;
  const measure = (top: number) =>
    fireEvent(provider, 'insetsChange', {
      nativeEvent: { frame: METRICS.frame, insets: { ...METRICS.insets, top } },
    });
  // Each pair holds a way to leave the screen and the way back: another tab, another app, or a
  // page of the root's own.
  const tab = [() => sendFocus('tickets', false), () => sendFocus('tickets', true)] as const;
  const app = [leaveApp, returnToApp] as const;
  const fullScreenPage = [
    () => sendRoute('tickets', 'Filters'),
    () => act(() => navigator?.goBack()),
  ] as const;

  /** A sign-out closes a page while the root is out of sight. */
  const closedMeanwhile = [
    async () => {
      // The page closes before the focus returns, so the change of `hasRoutesBelow` is spent out
      // of sight. The return itself must then bring another new subview.
      sendRoute('tickets', 'Filters');
      await sendFocus('tickets', false);
      act(() => navigator?.goBack());
    },
    () => sendFocus('tickets', true),
  ] as const;

  // The tab is left a second time because one new subview is not enough: each return needs its
  // own.
  for (const [leave, comeBack] of [tab, app, fullScreenPage, tab, closedMeanwhile]) {
    await leave();
    // Out of sight iOS reports 0, and the screen keeps it until the provider measures again.
    measure(0);
    // Taken after leaving, so that only views which the return adds count as new.
    const before = subviews(provider);
    await comeBack();
    // iOS lays a view out when it gets a subview, and a provider then measures.
    if (subviews(provider).some(view => !before.includes(view))) measure(47);
    // `getByText` throws if the screen still stands at 0.
    screen.getByText('Below 47');
  }
  // From here on the insets stay the same. A return may replace the view of `SafeAreaCheck`, but
  // must not render the screens.
  onRender.mockClear();
  for (const [leave, comeBack] of [tab, app]) {
    await leave();
    await comeBack();
  }
  expect(onRender).not.toHaveBeenCalled();
  // Covers the whole test: the changing key must remount the small check view alone, never the
  // stack beside it.
  expect(onMount).toHaveBeenCalledTimes(1);
});

/** What lies directly in the view on a phone, which has no native view for a `View` that draws nothing. */
function subviews(view: ReactTestInstance): ReactTestInstance[] {
  // Looks through components and plain `View`s to their children and stops at the first native
  // view on each path. A view that got a new key is a new instance, so comparing two of these
  // lists reveals it.
  return view.children.flatMap(child => {
    if (typeof child === 'string') return [];
    const type: unknown = child.type;
    // `collapsable={false}` keeps an empty `View` native, which is why the check view sets it.
    // Without it the provider would get no subview and would not measure.
    const isNative = typeof type === 'string' && (type !== 'View' || child.props.collapsable === false);
    return isNative ? [child] : subviews(child);
  });
}
