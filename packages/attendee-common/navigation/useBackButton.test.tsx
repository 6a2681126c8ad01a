/*
 * Presses Android's back button with one or more roots mounted, and checks whether the press pops
 * a stack, goes to the host or is left to the platform. Through mountRoot a test gets the means to
 * open a screen and to read the routes, sendFocus decides which root is in front, and pressBack
 * returns whether a handler took the press. The recorded onBack calls show what was handed on.
 */
import { act, render, screen } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { installBackButton, sendFocus, type TestNavigator, type TestScreens, TestStack } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';

let pressBack: () => boolean;
beforeEach(() => {
  pressBack = installBackButton();
});
afterEach(() => jest.restoreAllMocks());

function mountRoot(
  identifier: string | undefined,
  screens: TestScreens = { First: undefined, Second: undefined },
) {
  let navigator: TestNavigator | undefined;
  render(
    <MixedNavigationContainer identifier={identifier}>
      <TestStack
        screens={screens}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
  // Functions and not values, because the navigator is only set while rendering and its routes
  // change later.
  return {
    open: (name: string) => act(() => navigator?.navigate(name)),
    routes: () => navigator?.getRootState()?.routes.map(route => route.name),
  };
}

const handedToHost = () => host.callsOf('NativeNavigation', 'onBack');

it('pops the stack first, then hands the press to the host', () => {
  const root = mountRoot('tickets');
  sendFocus('tickets', true);
  root.open('Second');
  expect(pressBack()).toBe(true);
  expect(root.routes()).toEqual(['First']);
  expect(handedToHost()).toEqual([]);
  // Only First is left, so there is nothing to pop and the handler that passes presses to the host
  // gets its turn.
  expect(pressBack()).toBe(true);
  expect(handedToHost()).toEqual([['tickets']]);
});

it.each([
  ['the container has no focus', 'tickets', undefined],
  ['the container has lost the focus', 'tickets', false],
  ['there is no container', undefined, true],
])('leaves the press to the platform when %s', (_when, identifier, hasFocus) => {
  mountRoot(identifier);
  sendFocus('tickets', true);
  sendFocus('tickets', hasFocus);
  // With First as the only route there is nothing to pop, and handing over to the host takes both
  // an identifier and a focus of exactly true.
  expect(pressBack()).toBe(false);
  expect(handedToHost()).toEqual([]);
});

it('pops the stack of the root in front and none behind it', () => {
  const front = mountRoot('tickets');
  const behind = mountRoot('profile');
  sendFocus('profile', true);
  behind.open('Second');
  sendFocus('profile', false);
  sendFocus('tickets', true);
  front.open('Second');
  // The first press pops Second in front; the next finds nothing to pop there and goes to the
  // host. The root behind could go back too, but its lost focus keeps it out.
  pressBack();
  pressBack();
  expect(front.routes()).toEqual(['First']);
  expect(behind.routes()).toEqual(['First', 'Second']);
  expect(handedToHost()).toEqual([['tickets']]);
});

it('follows a change of focus that came with the press, before anything is drawn again', () => {
  const first = mountRoot('home');
  const second = mountRoot('tickets');
  sendFocus('tickets', false);
  sendFocus('home', true);
  first.open('Second');
  second.open('Second');

  // Within one act nothing is rendered until the end, so the presses arrive while the rendered
  // focus is still the old one. The handlers follow the change because they read a ref and not the
  // state.
  act(() => {
    sendFocus('home', false);
    sendFocus('tickets', true);
    pressBack();
    pressBack();
  });
  expect(first.routes()).toEqual(['First', 'Second']);
  expect(second.routes()).toEqual(['First']);
  expect(handedToHost()).toEqual([['tickets']]);
});

it('goes back through an embedded stack before the one around it, unless a screen covers it', () => {
  let steps: TestNavigator | undefined;
  const takeSteps = (given: TestNavigator) => {
    steps = given;
  };
  const Onboarding = () => (
    <MixedNavigationContainer independent>
      <TestStack screens={{ Phone: undefined, Code: undefined }} onNavigator={takeSteps} />
    </MixedNavigationContainer>
  );
  const root = mountRoot('friends', { Onboarding, Friends: undefined });
  sendFocus('friends', true);
  act(() => steps?.navigate('Code'));
  root.open('Friends');

  // Friends covers Onboarding, whose screen therefore has no focus: its stack is passed over and
  // the root pops Friends. Code stays open underneath.
  pressBack();
  expect(screen.getByText('Code {}')).toBeVisible();
  // Onboarding is in sight again, and its stack is asked before the root's, so Code gives way to
  // Phone.
  pressBack();
  expect(screen.getByText('Phone {}')).toBeVisible();
  expect(handedToHost()).toEqual([]);
  // Neither stack can go back any more, so this press is the first to reach the host.
  pressBack();
  expect(handedToHost()).toEqual([['friends']]);
});
