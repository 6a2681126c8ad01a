import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { pass, sendFocus, type TestNavigator, TestStack } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import { NativeNavigation } from './NativeNavigation';

let navigator: TestNavigator;

/** Whether a touch would reach the screen with this name, as React Native asks on each. */
const reaches = (name: string) =>
  !fireEvent(screen.getByText(new RegExp(`^${name} `)), 'startShouldSetResponderCapture');

function openStack() {
  render(
    <MixedNavigationContainer identifier="test">
      <TestStack
        screens={{ Reason: undefined, Review: undefined }}
        onNavigator={given => {
          navigator = given;
        }}
      />
    </MixedNavigationContainer>,
  );
}

it.each<[string, string, () => void, number]>([
  ['has just been opened', 'Review', () => act(() => navigator.navigate('Review')), 600],
  ['the host is about to cover', 'Reason', () => NativeNavigation.navigateTo('/signin'), 600],
  [
    'is back after a later one',
    'Reason',
    () => {
      act(() => navigator.navigate('Review'));
      act(() => navigator.goBack());
    },
    350,
  ],
  [
    'is back after another container',
    'Reason',
    () => {
      sendFocus('test', false);
      sendFocus('test', true);
    },
    350,
  ],
])('keeps touches from a screen that %s', async (_when, name, arrive, doubleTapMs) => {
  openStack();
  expect(reaches('Reason')).toBe(false);
  await pass(700);
  expect(reaches('Reason')).toBe(true);

  arrive();

  await pass(doubleTapMs);
  expect(reaches(name)).toBe(false);
  await pass(100);
  expect(reaches(name)).toBe(true);
});

it('lets touches through to a screen that only gets other parameters', async () => {
  openStack();
  await pass(700);
  act(() => navigator.setParams({ tab: 'past' }));
  expect(reaches('Reason')).toBe(true);
});

it("doesn't hold up a screen reader, whose activation is a touch on iOS", async () => {
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  openStack();
  await act(async () => {});
  expect(reaches('Reason')).toBe(true);
});
