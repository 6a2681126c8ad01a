/*
 * Runs toasts through `useToast` inside a `ThemeProvider` and checks what is on the screen, what
 * counts as active and what can be touched. `Screen` hands the hook's result to the tests through
 * the shared `toast`, so it has to be rendered before `say` is called. Time passes through
 * `after`, which needs Jest's fake timers.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ThemeProvider } from '../../ThemeProvider';
import type { ToastOptions } from './createToasts';
import { useToast } from './ToastHost';

const after = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

let toast: ReturnType<typeof useToast>;

function Screen() {
  toast = useToast();
  return null;
}

/**
 * `options` are spread last, so a test can replace even `render`.
 */
const say = (text: string, options?: Partial<ToastOptions>) =>
  act(() => void toast.show({ render: () => <Text>{text}</Text>, ...options }));

test('several toasts stand together, each for its own time', () => {
  render(<Screen />, { wrapper: ThemeProvider });
  say('Saved', { id: 'saved', duration: 1000 });
  say('Followed', { duration: 3000 });
  expect(toast.isActive('saved')).toBe(true);
  after(1000);
  expect(toast.isActive('saved')).toBe(false);
  // Closing only starts the exit, so the text may still be there at 1000. By 2000 it has to be
  // gone, while the toast of 3000 still has time left.
  after(1000);
  expect(screen.queryByText('Saved')).toBeNull();
  expect(screen.getByText('Followed')).toBeTruthy();
});

test('a toast with the id of another takes its place, for its whole time', () => {
  render(<Screen />, { wrapper: ThemeProvider });
  say('Request sent.', { id: 'follow', duration: 1000 });
  after(900);
  say('Failed to follow user.', { id: 'follow', duration: 1000 });
  expect(screen.queryByText('Request sent.')).toBeNull();
  // This is 1800 after the first call. Had its timer of 1000 not been stopped, it would have
  // closed the new toast 100 after that one appeared.
  after(900);
  expect(toast.isActive('follow')).toBe(true);
});

test('closing all toasts lets the next one stand alone', () => {
  render(<Screen />, { wrapper: ThemeProvider });
  say('Saved');
  say('Followed');
  act(() => toast.closeAll());
  say('Removed');
  after(1000);
  // The pattern matches all three texts, so a single hit means that the two closed ones are gone.
  // "Removed" still has most of its default 5000 left.
  expect(screen.getAllByText(/ed$/)).toHaveLength(1);
  expect(screen.getByText('Removed')).toBeTruthy();
});

test('a provider inside another shows the toasts of its own subtree', () => {
  render(
    <ThemeProvider>
      <View testID="inner">
        <ThemeProvider>
          <Screen />
        </ThemeProvider>
      </View>
    </ThemeProvider>,
  );
  say('Saved');
  // Shown by the outer provider, the toast would lie outside of this view.
  expect(within(screen.getByTestId('inner')).getByText('Saved')).toBeTruthy();
});

test.each([true, false])('takes touches only for a control of its own: %s', hasControl => {
  const onPress = jest.fn();
  render(<Screen />, { wrapper: ThemeProvider });
  act(() => void toast.show({ hasControl, render: () => <Text onPress={onPress}>Undo</Text> }));
  fireEvent.press(screen.getByText('Undo'));
  expect(onPress).toHaveBeenCalledTimes(hasControl ? 1 : 0);
});

test('leaves the touches beside it to the screen, also on Android', () => {
  render(<Screen />, { wrapper: ThemeProvider });
  say('Saved');
  // Host views of other types are the ones to check: each needs a parent whose style says "none",
  // or touches end there.
  const native = screen.UNSAFE_root.findAll(
    ({ type }) => typeof type === 'string' && !['View', 'Text'].includes(type),
  );
  expect(native.filter(takesTouches)).toEqual([]);
});

/** Android knows the `pointerEvents` of a `View` only. Any other view takes what no parent keeps from it. */
const takesTouches = ({ parent }: ReactTestInstance): boolean =>
  !parent || (StyleSheet.flatten(parent.props.style)?.pointerEvents !== 'none' && takesTouches(parent));

test('no toast outlives its provider', () => {
  render(<Screen />, { wrapper: ThemeProvider });
  say('Saved');
  screen.unmount();
  // The toast's timer of 5000 would still be pending now, unless unmounting the host had stopped
  // it.
  after(100);
  expect(jest.getTimerCount()).toBe(0);
});
