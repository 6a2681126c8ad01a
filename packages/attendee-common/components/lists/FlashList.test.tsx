/*
 * Checks how the list guards presses, reuses its views and keeps its place while its rows change.
 * Most press tests change the rows or the header's height and then tap without a pause: a row that
 * has moved must refuse the tap, and one that has kept its place must take it. Time is moved on by
 * hand with `pass`, so the pauses between taps are exact parts of each case. The scrolling tests
 * send scroll events and look at what is mounted or at the position of the list's anchor view.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Actionsheet } from 'pellucine';
import { createRef, useState } from 'react';
import { AccessibilityInfo, Pressable, type ScrollViewInstance, StyleSheet, Text, View } from 'react-native';
import { pass, tap } from '../../testing';
import { FlashList, type FlashListRef } from './FlashList';

/** A press on a guest removes them. */
function GuestList() {
  const [guests, setGuests] = useState(['Ana', 'Ben', 'Cleo', 'Dan']);
  const remove = (name: string) => setGuests(all => all.filter(guest => guest !== name));
  // The key contains the index, so a removal also changes the keys of the rows after it: 'Cleo-2'
  // becomes 'Cleo-1' once Ben is gone.
  return (
    <FlashList
      data={guests}
      keyExtractor={(name, index) => `${name}-${index}`}
      renderItem={({ item }) => (
        <Pressable onPress={() => remove(item)}>
          <Text>{item}</Text>
        </Pressable>
      )}
    />
  );
}

/** The first guest stands at the top of the window, each further one 60 points below. */
const tapOn = (name: string) => tap(screen.getByText(name), { y: 60 * guests().indexOf(name) });
/**
 * Reads every text on the screen, so it fits only tests in which the rows hold the only texts.
 */
const guests = () => screen.getAllByText(/./).map(({ props }) => props.children);

it('keeps fast taps from the row that has moved under the finger', async () => {
  render(<GuestList />);
  tapOn('Ben');
  // Once Ben is gone, Cleo stands at 60, where he was tapped. The third tap comes 780 ms after the
  // first and is still refused, so a refused tap starts the wait again. Only a full 400 ms without
  // a tap ends it.
  for (const _ of ['second tap', 'third tap']) {
    await pass(390);
    tapOn('Cleo');
  }
  expect(guests()).toEqual(['Ana', 'Cleo', 'Dan']);
  await pass(400);
  tapOn('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('takes presses on the other rows at once', () => {
  render(<GuestList />);
  // Removing Cleo moves Dan alone. Ben stays at 60, above the gap, and needs no wait.
  tapOn('Cleo');
  tapOn('Ben');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

it('takes a second tap when the list has only grown', () => {
  const greet = jest.fn();
  const list = (names: string[]) => (
    <FlashList
      data={names}
      keyExtractor={name => name}
      renderItem={({ item }) => <Pressable accessibilityLabel={item} onPress={greet} />}
    />
  );
  render(list(['Ana']));
  tap(screen.getByLabelText('Ana'));
  screen.rerender(list(['Ana', 'Ben']));
  tap(screen.getByLabelText('Ana'));
  expect(greet).toHaveBeenCalledTimes(2);
});

it('takes no press on a row that the header has just moved', async () => {
  const press = jest.fn();
  render(
    <FlashList
      data={['Ana']}
      keyExtractor={name => name}
      renderItem={({ item }) => <Pressable accessibilityLabel={item} onPress={press} />}
      ListHeaderComponent={<Text>Guests</Text>}
    />,
  );
  // The first height is the starting point, and the second is the same, so both taps count. The
  // third pushes the row down by 200, and its tap is refused: the running total stays at 2.
  const presses = [100, 100, 300].map(height => {
    fireEvent(screen.getByText('Guests'), 'layout', { nativeEvent: { layout: { height } } });
    tap(screen.getByLabelText('Ana'), { y: height });
    return press.mock.calls.length;
  });
  expect(presses).toEqual([1, 2, 2]);
  await pass(400);
  tap(screen.getByLabelText('Ana'), { y: 100 });
  expect(press).toHaveBeenCalledTimes(3);
});

it('takes each press on a sheet that is declared in the list and changes its rows', async () => {
  function Results() {
    const [day, setDay] = useState(1);
    return (
      <FlashList
        data={[`Day ${day}`]}
        keyExtractor={name => name}
        renderItem={({ item }) => <Text>{item}</Text>}
        ListHeaderComponent={
          <Actionsheet isOpen>
            <Pressable accessibilityLabel="Next day" onPress={() => setDay(day + 1)} />
          </Actionsheet>
        }
      />
    );
  }
  render(<Results />);
  await pass(700);
  // Each press replaces the only row, key included, and the next follows without a pause. The
  // sheet is a child of the list in React's tree, though its button is no row, so a guard on the
  // whole list would swallow the second press.
  for (const _ of ['first', 'second', 'third']) tap(screen.getByLabelText('Next day'));
  expect(screen.getByText('Day 4')).toBeTruthy();
});

it('takes a press on a sheet that a row declares while the header changes its height behind it', async () => {
  const press = jest.fn();
  render(
    <FlashList
      data={['Ana']}
      keyExtractor={name => name}
      renderItem={({ item }) => (
        <Actionsheet isOpen>
          <Pressable accessibilityLabel={`Remove ${item}`} onPress={press} />
        </Actionsheet>
      )}
      ListHeaderComponent={<Text>Guests</Text>}
    />,
  );
  await pass(700);
  // The same change of height makes a row refuse its tap in the header's test above. Here the
  // button belongs to the sheet, which the header doesn't move.
  for (const height of [100, 300])
    fireEvent(screen.getByText('Guests'), 'layout', { nativeEvent: { layout: { height } } });
  tap(screen.getByLabelText('Remove Ana'));
  expect(press).toHaveBeenCalledTimes(1);
});

it("doesn't hold up a screen reader", async () => {
  const isEnabled = jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
  render(<GuestList />);
  tapOn('Ben');
  // Lets the promise with the screen reader's state resolve before the next tap.
  await act(async () => {});
  // Set back before the assertion, so that a failure there doesn't leave the screen reader on for
  // later tests.
  isEnabled.mockResolvedValue(false);
  tapOn('Cleo');
  expect(guests()).toEqual(['Ana', 'Dan']);
});

const ROWS = Array.from({ length: 30 }, (_, index) => `row ${index}`);

// The rows and the offset are what the list changes to under the finger. In the second case 30 new
// rows push 'row 2' to index 32. An offset of 0 leaves the list at its top.
it.each([
  ['is removed', ROWS.filter(row => row !== 'row 2')],
  ['moves out of sight', [...ROWS.map(row => `new ${row}`), ...ROWS]],
  ['is scrolled away by the app', ROWS, 2000],
  ['moves and is scrolled away by the app', ['new', ...ROWS], 2000],
])('presses no other row when the one under the finger %s', async (_, rows, offset = 0) => {
  const press = jest.fn();
  const list = (data: string[]) => (
    <FlashList
      testID="list"
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Pressable accessibilityLabel={item} onPress={press} />}
    />
  );
  render(list(ROWS));
  await pass(100);
  // The rows change and the list scrolls between touch and release, so the release must not count
  // for whichever row is there by then.
  tap(screen.getByLabelText('row 2'), {
    whileDown: () => {
      screen.rerender(list(rows));
      act(() => void jest.advanceTimersByTime(150));
      fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y: offset } } });
    },
  });
  expect(press).not.toHaveBeenCalled();
});

it('reuses its views while the user scrolls, also after rows have moved', async () => {
  const build = jest.fn();
  function Row({ name }: { name: string }) {
    // React calls the initialiser when a component mounts and not when it renders again, so
    // `build` counts new views and leaves out reused ones.
    useState(build);
    return <Text>{name}</Text>;
  }
  const list = (data: string[]) => (
    <FlashList
      testID="list"
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Row name={item} />}
    />
  );
  const scrollTo = async (y: number) => {
    fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y } } });
    await pass(200);
  };
  render(list(ROWS));
  await pass(100);
  await scrollTo(1000);
  await scrollTo(0);
  screen.rerender(list(['new', ...ROWS]));
  await pass(200);
  // The scrolling so far has built the views that can be reused. From here on, any call means that
  // one was built anew.
  build.mockClear();
  await scrollTo(1000);
  // Proves that the list did draw the rows further down; otherwise the absence of new views would
  // say nothing.
  expect(screen.getByText('row 18')).toBeTruthy();
  expect(build).not.toHaveBeenCalled();
});

/** On a phone the list moves by as much as an invisible view in it does. */
const anchorOffset = () =>
  screen
    .UNSAFE_getAllByType(View)
    .map(view => StyleSheet.flatten(view.props.style))
    .find(style => style?.position === 'absolute' && style.height === 0)?.top;

// The last number is how far the anchor must move: 200 for two new rows, so 100 for each. In the
// last case 'row 10', the first in sight at 1000, goes from index 10 to 13, and following it would
// give 300 instead of 0.
it.each([
  ['keeps the row in sight when rows come above', 1000, ['new 1', 'new 2', ...ROWS], 200],
  ['leaves its place to the phone when it gets shorter', 1000, ROWS.slice(2), 0],
  ['shows new rows at its top', 0, ['new 1', 'new 2', ...ROWS], 0],
  [
    "doesn't follow a row that moves down",
    1000,
    [...ROWS.slice(0, 10), ...ROWS.slice(11, 14), 'row 10', ...ROWS.slice(14)],
    0,
  ],
])('%s', async (_, offset, rows, moved) => {
  const list = (data: string[]) => (
    <FlashList
      testID="list"
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />
  );
  render(list(ROWS));
  await pass(100);
  fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y: offset } } });
  await pass(200);
  // Only the difference is compared, so the position at which the anchor view starts doesn't
  // matter.
  const before = Number(anchorOffset());
  screen.rerender(list(rows));
  expect(Number(anchorOffset()) - before).toBe(moved);
});

// The last number is the count of presses taken. At 1000 the list makes up for the new row above,
// so 'row 12' stays where it was on the screen. At the top it doesn't, and 'row 2' slides down. In
// the last case the new row comes below 'row 2' and moves only those after it.
it.each([
  ['none on a row that has moved', 0, 'row 2', ['new', ...ROWS], 0],
  ['none on a new row in the place of another', 0, 'new', ['new', ...ROWS], 0],
  ['one on a row that has kept its place in sight', 1000, 'row 12', ['new', ...ROWS], 1],
  ['one on a row above the change', 0, 'row 2', [...ROWS.slice(0, 3), 'new', ...ROWS.slice(3)], 1],
])('takes at once %s', async (_, offset, name, rows, presses) => {
  const press = jest.fn();
  const list = (data: string[]) => (
    <FlashList
      testID="list"
      data={data}
      keyExtractor={row => row}
      renderItem={({ item }) => <Pressable accessibilityLabel={item} onPress={press} />}
    />
  );
  render(list(ROWS));
  await pass(100);
  fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y: offset } } });
  await pass(200);
  screen.rerender(list(rows));
  tap(screen.getByLabelText(name), { y: 60 * rows.indexOf(name) });
  expect(press).toHaveBeenCalledTimes(presses);
});

it('starts at its top again once it is empty', async () => {
  const ref = createRef<FlashListRef<string>>();
  const list = (data: string[]) => (
    <FlashList ref={ref} testID="list" data={data} keyExtractor={row => row} renderItem={() => null} />
  );
  render(list(ROWS));
  await pass(100);
  // The scroll view exists only after the first render, so it can't be spied on earlier.
  const scrollTo = jest.spyOn(ref.current?.getNativeScrollRef() as unknown as ScrollViewInstance, 'scrollTo');
  fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { y: 1000 } } });
  await pass(200);
  screen.rerender(list(ROWS.slice(2)));
  expect(scrollTo).not.toHaveBeenCalled();
  screen.rerender(list([]));
  // The whole list of calls is compared: one jump without animation for the empty list, and none
  // for the shorter one before it.
  expect(scrollTo.mock.calls).toEqual([[{ x: 0, y: 0, animated: false }]]);
});
