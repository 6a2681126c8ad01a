/*
 * Taps on buttons shortly after the shown screen or the focus of its container changes, and checks
 * which taps the shield lets through. Each test starts from openStack, whose closing tap also
 * serves as the first tap of a pair. A later tap on the same spot can then count as the second
 * one, while ELSEWHERE stands for a press apart from it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Pressable } from 'react-native';
import { pass, sendFocus, type TestNavigator, TestStack, tap } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { NativeNavigation } from './NativeNavigation';

let navigator: TestNavigator;
const onPress = jest.fn();

const screens = {
  Reason: () => <Pressable accessibilityLabel="Reason" onPress={onPress} />,
  Review: () => <Pressable accessibilityLabel="Review" onPress={onPress} />,
};

/** Shows the first screen for long enough, and taps on its button. */
async function openStack() {
  render(
    <MixedNavigationContainer identifier="test">
      <TestStack
        screens={screens}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
  await pass(700);
  expect(takesTap('Reason')).toBe(true);
}

/** Unless told otherwise, all buttons lie on the same spot. */
function takesTap(name: string, place?: { y: number }) {
  onPress.mockClear();
  tap(screen.getByLabelText(name, { includeHiddenElements: true }), place);
  return onPress.mock.calls.length > 0;
}

const ELSEWHERE = { y: 100 };

it('keeps the second tap from a screen that the first one has opened, and no press elsewhere', async () => {
  await openStack();
  act(() => navigator.navigate('Review'));
  await pass(300);
  expect(takesTap('Review')).toBe(false);
  expect(takesTap('Review', ELSEWHERE)).toBe(true);
});

it('keeps the second tap for a shorter time from a screen that is back', async () => {
  await openStack();
  act(() => navigator.navigate('Review'));
  await pass(700);
  // The answer doesn't matter here: this is the first tap of the pair that the tap on Reason
  // completes.
  takesTap('Review');
  // Reason's key is already known, so the shield is told 'replaced' and not 'opened'. The tap is
  // kept at 350 ms and taken at 450.
  act(() => navigator.goBack());
  await pass(350);
  expect(takesTap('Reason')).toBe(false);
  await pass(100);
  expect(takesTap('Reason')).toBe(true);
});

it("takes no presses when the host's pages come and go, where JavaScript sees none", async () => {
  await openStack();
  // The request alone informs the shield, through onLeaving, while the container still has its
  // focus.
  NativeNavigation.navigateTo('/signin');
  await pass(600);
  expect(takesTap('Reason', ELSEWHERE)).toBe(false);
  sendFocus('test', false);
  await pass(1000);
  sendFocus('test', true);
  await pass(350);
  expect(takesTap('Reason', ELSEWHERE)).toBe(false);
  await pass(100);
  expect(takesTap('Reason', ELSEWHERE)).toBe(true);
});

it('takes a second tap on a screen that only gets other parameters', async () => {
  await openStack();
  // The route keeps its key, so the shield isn't told of this change of state.
  act(() => navigator.setParams({ tab: 'past' }));
  expect(takesTap('Reason')).toBe(true);
});

it("doesn't hold up a screen reader, whose activation is a touch on iOS", async () => {
  await openStack();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  // The async act lets the promised answer settle before the tap.
  await act(async () => navigator.navigate('Review'));
  expect(takesTap('Review')).toBe(true);
});
