/*
 * Drives sheets, menus and a select on Jest's fake clock, from the press that opens them to what
 * is left once they have moved out. Expectations placed before the timers run look at an overlay
 * still in motion, those after at its final state. The cases cover taps that come too early,
 * content kept or started anew, the way back for the focus, and a container that takes the front
 * from an open sheet. Tests on early taps render inside a PressShield and step the clock by exact
 * amounts; most others simply let the timers run out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode, useState } from 'react';
import { AccessibilityInfo, Keyboard, Platform, Text, TextInput } from 'react-native';
import { Pressable } from '../kit/Pressable';
import { PressShield } from '../pressShield/PressShield';
import { tap } from '../testing';
import { Menu, MenuItem, MenuItemLabel } from './menu/Menu';
import { Select, SelectTrigger } from './select/Select';
import { SelectContent, SelectItem, SelectPortal } from './select/SelectSheet';
import { Actionsheet, ActionsheetBackdrop, ActionsheetContent } from './sheet/Actionsheet';
import { StackInFrontContext } from './useIsScreenInFront';

/**
 * Runs the pending timers inside act, so that motion ends and the state it leaves is rendered
 * before the next expectation.
 */
const settle = () => act(() => jest.runAllTimers());

// Android is the default here. A test for iOS replaces the value again in its own body, and
// restoring the mocks afterwards undoes both.
beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'android'));
afterEach(() => jest.restoreAllMocks());

interface SheetProps {
  name: string;
  isOpen?: boolean;
  onClose?: () => void;
  closeOnOverlayClick?: boolean;
  children?: ReactNode;
}

/**
 * Open unless told otherwise. The name labels the backdrop too, so tests can address the backdrop
 * of one sheet among several.
 */
function Sheet({ name, isOpen = true, children, ...props }: SheetProps) {
  return (
    <Actionsheet isOpen={isOpen} {...props}>
      <ActionsheetBackdrop accessibilityLabel={`Close ${name}`} />
      <ActionsheetContent>
        <Text>{name}</Text>
        {children}
      </ActionsheetContent>
    </Actionsheet>
  );
}

/**
 * Keeps its text in its own state, which lasts as long as the mounted component does. The shown
 * value therefore tells whether a sheet kept its content or mounted it anew.
 */
function TextField() {
  const [text, setText] = useState('');
  return <TextInput accessibilityLabel="Place" value={text} onChangeText={setText} />;
}

test('a closed sheet stays as it was until it has moved out', () => {
  render(<Sheet name="Ticket 1" />);
  settle();
  // The name changes in the same render that closes the sheet. The old name must stay visible, or
  // the content would switch in front of the user while it moves out.
  screen.rerender(<Sheet name="No ticket" isOpen={false} />);
  expect(screen.getByText('Ticket 1')).toBeTruthy();
  settle();
  expect(screen.toJSON()).toBeNull();
});

test('a double tap opens a sheet and leaves it open, and another one closes it and presses nothing behind', () => {
  const report = jest.fn();
  function Order() {
    const [isOpen, setOpen] = useState(false);
    return (
      <PressShield ref={createRef()}>
        <Pressable accessibilityLabel="Cancel order" onPress={() => setOpen(true)} />
        <Pressable accessibilityLabel="Report event" onPress={report} />
        <PressShield ref={createRef()}>
          <Sheet name="Sure?" isOpen={isOpen} onClose={() => setOpen(false)} />
        </PressShield>
      </PressShield>
    );
  }
  render(<Order />);
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  // The second round shows that opening and closing once leaves nothing behind that would change
  // how the next taps are treated.
  for (const _ of ['first time', 'second time']) {
    tap(screen.getByLabelText('Cancel order'));
    wait(600);
    // This is 600 ms after opening, so the tap still counts as part of a double tap and must not
    // close the sheet. The one at 1300 ms does.
    tap(screen.getByLabelText('Close Sure?'));
    expect(screen.getByLabelText('Close Sure?')).toBeTruthy();
    wait(700);
    tap(screen.getByLabelText('Close Sure?'));
    wait(350);
    // By now the sheet was asked to close 350 ms ago, and a second tap of the same double tap
    // would land on the button behind it.
    tap(screen.getByLabelText('Report event'));
    expect(report).not.toHaveBeenCalled();
    // Lets the pause after closing run out. Otherwise the next round's first tap, or the last tap
    // on the report button, would be swallowed as well.
    wait(1000);
  }
  tap(screen.getByLabelText('Report event'));
  expect(report).toHaveBeenCalledTimes(1);
});

test('a sheet that the app opens by itself takes no tap that was meant for the screen', () => {
  const follow = jest.fn();
  const reminder = (isOpen: boolean) => (
    <Sheet name="Loved it?" isOpen={isOpen}>
      <Pressable accessibilityLabel="Follow" onPress={follow} />
    </Sheet>
  );
  render(reminder(false));
  // A second without any touch comes first, so the sheet opens without a press that could have led
  // to it.
  act(() => jest.advanceTimersByTime(1000));
  screen.rerender(reminder(true));
  act(() => jest.advanceTimersByTime(640));
  // At 640 ms after opening the tap is dropped; at 640 + 650 = 1290 ms the same tap counts.
  tap(screen.getByLabelText('Follow'));
  expect(follow).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(650));
  tap(screen.getByLabelText('Follow'));
  expect(follow).toHaveBeenCalledTimes(1);
});

test('a sheet that has waited for its screen takes no tap that was meant for that screen', () => {
  const follow = jest.fn();
  function Tab() {
    // The sheet is open from the first render, but its screen is not in front until the filters
    // are closed.
    const [isFiltering, setFiltering] = useState(true);
    return (
      <PressShield ref={createRef()}>
        <StackInFrontContext value={!isFiltering}>
          <Sheet name="Loved it?">
            <Pressable accessibilityLabel="Follow" onPress={follow} />
          </Sheet>
        </StackInFrontContext>
        {isFiltering && <Pressable accessibilityLabel="Close filters" onPress={() => setFiltering(false)} />}
      </PressShield>
    );
  }
  render(<Tab />);
  // The pause has to count from when the sheet appears. Counted from when it was opened, it would
  // be long over after these 5000 ms, and the tap 640 ms after the filters close would go through.
  act(() => jest.advanceTimersByTime(5000));
  tap(screen.getByLabelText('Close filters'), { y: 60 });
  act(() => jest.advanceTimersByTime(640));
  tap(screen.getByLabelText('Follow'));
  expect(follow).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(650));
  tap(screen.getByLabelText('Follow'));
  expect(follow).toHaveBeenCalledTimes(1);
});

test('an item of a menu that has just opened takes a press beside the trigger', () => {
  const report = jest.fn();
  render(
    <PressShield ref={createRef()}>
      <Menu trigger={trigger => <Pressable {...trigger} accessibilityLabel="Options" />}>
        <MenuItem onPress={report}>
          <MenuItemLabel>Report ad</MenuItemLabel>
        </MenuItem>
      </Menu>
    </PressShield>,
  );
  tap(screen.getByLabelText('Options'));
  act(() => jest.advanceTimersByTime(200));
  // Only 200 ms have passed, far less than a sheet waits in the tests above. The press counts
  // because it lands at another height than the one on the trigger, so it can't be the second half
  // of a double tap.
  tap(screen.getByRole('menuitem'), { y: 700 });
  expect(report).toHaveBeenCalledTimes(1);
});

test('a sheet that is opened again while it moves out starts anew', () => {
  const search = (isOpen: boolean) => (
    <Sheet name="Search" isOpen={isOpen}>
      <TextField />
    </Sheet>
  );
  render(search(true));
  settle();
  fireEvent.changeText(screen.getByLabelText('Place'), 'Los A');
  screen.rerender(search(false));
  // While the sheet moves out, the old content with its text is still there.
  expect(screen.getByLabelText('Place')).toHaveDisplayValue('Los A');
  screen.rerender(search(true));
  // An empty field proves that the content was mounted anew, since the text lives in the field's
  // own state.
  expect(screen.getByLabelText('Place')).toHaveDisplayValue('');
  // Timers left from the interrupted closing must not remove the sheet that has been opened again.
  settle();
  expect(screen.getByLabelText('Place')).toBeTruthy();
});

test('a sheet that steps back for another container keeps what was entered on iOS', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const search = (isInFront: boolean, isOpen = true) => (
    <StackInFrontContext value={isInFront}>
      <Sheet name="Search" isOpen={isOpen}>
        <TextField />
      </Sheet>
    </StackInFrontContext>
  );
  render(search(false));
  settle();
  // Open, but behind another container from the start: nothing is rendered until the sheet has
  // been in front once.
  expect(screen.toJSON()).toBeNull();
  screen.rerender(search(true));
  fireEvent.changeText(screen.getByLabelText('Place'), 'Los A');
  screen.rerender(search(false));
  settle();
  // The field can't be found while the sheet stands back, yet it returns with its text below, so
  // it must have stayed mounted in between.
  expect(screen.queryByLabelText('Place')).toBeNull();
  screen.rerender(search(true));
  settle();
  expect(screen.getByLabelText('Place')).toBeVisible();
  expect(screen.getByLabelText('Place')).toHaveDisplayValue('Los A');

  screen.rerender(search(false));
  settle();
  // Closing a sheet that stands back has to drop the kept content as well, although there is no
  // visible motion to wait for.
  screen.rerender(search(false, false));
  settle();
  expect(screen.toJSON()).toBeNull();
});

test("Android's window for a sheet closes while another container is in front", () => {
  const search = (isInFront: boolean) => (
    <StackInFrontContext value={isInFront}>
      <Sheet name="Search" />
    </StackInFrontContext>
  );
  render(search(true));
  screen.rerender(search(false));
  settle();
  // Unlike on iOS above, the whole tree is gone while the other container is in front, and it
  // comes back without a new `isOpen`.
  expect(screen.toJSON()).toBeNull();
  screen.rerender(search(true));
  expect(screen.getByText('Search')).toBeVisible();
});

test('of two open sheets, back and the backdrop ask only the upper one to close', () => {
  const closeLower = jest.fn();
  const closeUpper = jest.fn();
  const sheets = (isUpperOpen: boolean) => (
    <Sheet name="Lower" onClose={closeLower}>
      <Sheet name="Upper" isOpen={isUpperOpen} onClose={closeUpper} />
    </Sheet>
  );
  render(sheets(true));
  const backdrop = screen.getByRole('button', { name: 'Close Upper' });
  // The event climbs from the backdrop to the nearest ancestor that handles it, which stands for
  // Android's back button reaching the upper sheet's window. Together with the press below it
  // makes the two calls.
  fireEvent(backdrop, 'requestClose');
  fireEvent.press(backdrop);
  expect(closeUpper).toHaveBeenCalledTimes(2);
  expect(closeLower).not.toHaveBeenCalled();

  // Closing the upper sheet must not take along the lower one, although it is rendered inside it.
  screen.rerender(sheets(false));
  settle();
  expect(screen.queryByText('Upper')).toBeNull();
  expect(screen.getByText('Lower')).toBeTruthy();
});

test('a tap on the backdrop changes nothing where the caller does not want it to', () => {
  const onClose = jest.fn();
  render(<Sheet name="Terms" onClose={onClose} closeOnOverlayClick={false} />);
  fireEvent.press(screen.getByRole('button', { name: 'Close Terms' }));
  expect(onClose).not.toHaveBeenCalled();
});

test('nothing goes on when the screen goes while its sheet is moving out', () => {
  render(<Sheet name="Ticket" />);
  settle();
  screen.rerender(<Sheet name="Ticket" isOpen={false} />);
  screen.unmount();
  // No timer may be pending after the unmount; one left over would go on working for a sheet that
  // no longer exists.
  jest.advanceTimersByTime(100);
  expect(jest.getTimerCount()).toBe(0);
});

test('a menu closes with the choice and gives the focus back to its trigger', () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const report = jest.fn();
  render(
    <Menu trigger={trigger => <Pressable {...trigger} accessibilityLabel="Options" />}>
      <MenuItem onPress={report}>
        <MenuItemLabel>Report ad</MenuItemLabel>
      </MenuItem>
      <MenuItem closeOnSelect={false}>
        <MenuItemLabel>More</MenuItemLabel>
      </MenuItem>
    </Menu>,
  );
  expect(screen.queryByRole('menuitem')).toBeNull();
  fireEvent.press(screen.getByLabelText('Options'));
  // With `closeOnSelect={false}` the menu stays open, so the focus must not move yet. The next
  // press finds its item in the same open menu.
  fireEvent.press(screen.getByRole('menuitem', { name: 'More' }));
  settle();
  expect(focus).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('menuitem', { name: 'Report ad' }));
  settle();
  expect(report).toHaveBeenCalledTimes(1);
  expect(focus).toHaveBeenCalledWith(expect.anything(), 'focus');
  expect(screen.queryByRole('menuitem')).toBeNull();
});

test('a sheet gives the focus back to the control that opened it, once it has moved out', () => {
  // Clears calls that earlier tests may have left on this function, because the whole list of
  // calls is compared at the end.
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReset();
  // A plain object that the press reports as its target. Getting it back in the focus call shows
  // that the opener was noted when it was pressed.
  const opener = { isConnected: true };
  function Screen() {
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <Pressable accessibilityLabel="Sign out" onPress={() => setOpen(true)} />
        <Sheet name="Sure?" isOpen={isOpen} onClose={() => setOpen(false)} />
      </>
    );
  }
  render(<Screen />);
  fireEvent.press(screen.getByLabelText('Sign out'), { currentTarget: opener });
  settle();
  fireEvent.press(screen.getByLabelText('Close Sure?'));
  // The sheet is still moving out here. The focus moves once that has ended.
  expect(focus).not.toHaveBeenCalled();
  settle();
  expect(focus.mock.calls).toEqual([[opener, 'focus']]);
});

test.each(['ios', 'android'] as const)('on %s, a sheet that steps back remembers its opener', system => {
  jest.replaceProperty(Platform, 'OS', system);
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReset();
  const opener = { isConnected: true };
  function Screen({ isInFront }: { isInFront: boolean }) {
    const [isOpen, setOpen] = useState(false);
    return (
      <StackInFrontContext value={isInFront}>
        <Pressable accessibilityLabel="Sign out" onPress={() => setOpen(true)} />
        <Sheet name="Sure?" isOpen={isOpen} onClose={() => setOpen(false)} />
      </StackInFrontContext>
    );
  }
  render(<Screen isInFront />);
  fireEvent.press(screen.getByLabelText('Sign out'), { currentTarget: opener });
  settle();
  // Steps back, then comes to the front again. Neither is a closing, so the focus stays where it
  // is.
  for (const isInFront of [false, true]) {
    // Two seconds pass before each change, so the opener must still be known at least four seconds
    // after its press.
    act(() => jest.advanceTimersByTime(2000));
    screen.rerender(<Screen isInFront={isInFront} />);
    settle();
    expect(focus).not.toHaveBeenCalled();
  }
  fireEvent.press(screen.getByLabelText('Close Sure?'));
  settle();
  expect(focus.mock.calls).toEqual([[opener, 'focus']]);
});

test('a sheet that steps back takes its keyboard along', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const Place = ({ isInFront }: { isInFront: boolean }) => (
    <StackInFrontContext value={isInFront}>
      <Sheet name="Set your location">
        <TextField />
      </Sheet>
    </StackInFrontContext>
  );
  render(<Place isInFront />);
  settle();
  // The spy starts after the sheet has opened, so that it counts just what stepping back does.
  // That happens with the change itself, before any timer runs.
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  screen.rerender(<Place isInFront={false} />);
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
});

test('a select reports the choice and marks it the next time', () => {
  const onValueChange = jest.fn();
  render(
    <Select onValueChange={onValueChange}>
      <SelectTrigger accessibilityLabel="Reason" />
      <SelectPortal>
        <SelectContent>
          <Text>Why?</Text>
          <SelectItem label="I am ill" value="ill" />
          <Text>Or</Text>
          <SelectItem label="Another reason" value="other" />
        </SelectContent>
      </SelectPortal>
    </Select>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Reason' }));
  // Matches whatever text isn't empty, in the order of the tree. Title, options and the text
  // between them must keep the caller's order although the panel splits them into two groups.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    'Why?',
    'I am ill',
    'Or',
    'Another reason',
  ]);
  fireEvent.press(screen.getByRole('radio', { name: 'Another reason', checked: false }));
  settle();
  expect(onValueChange.mock.calls).toEqual([['other']]);
  expect(screen.queryByRole('radio')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Reason' }));
  // No `selectedValue` was given, so the mark comes from the choice that the select has kept by
  // itself.
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('Another reason');
});
