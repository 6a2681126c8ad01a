/*
 * Renders the library's own list and checks that it survives losing rows, and that rows from a
 * discarded render don't reach the screen. Layouts are reported by hand: `layoutHandlerOf` finds a
 * row's handler, and each test picks the moment to call it.
 */
import '@shopify/flash-list/jestSetup';
import { FlashList } from '@shopify/flash-list';
import { act, render, screen } from '@testing-library/react-native';
import { startTransition, use, useState } from 'react';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

// What `patches/` fixes in the library. Unpatched, it closes the app.

const TWO_ROWS = ['Row 1', 'Row 2'];
const SIX_ROWS = [...TWO_ROWS, 'Row 3', 'Row 4', 'Row 5', 'Row 6'];
const renderRow = jest.fn(({ item }: { item: string }) => <Text>{item}</Text>);

const List = ({ rows }: { rows: string[] }) => (
  <FlashList data={rows} keyExtractor={row => row} renderItem={renderRow} />
);

it('ignores the layout of a row that is gone by then', () => {
  render(<List rows={SIX_ROWS} />);
  // Fetched while Row 6 is still mounted, since `getByText` would throw after the rerender.
  const reportLayout = layoutHandlerOf('Row 6');
  screen.rerender(<List rows={TWO_ROWS} />);
  reportLayout();
  expect(screen.getByText('Row 2')).toBeOnTheScreen();
});

it('draws no row that the list on the screen lacks after a longer one was given up', async () => {
  let showMore = () => {};
  function Screen() {
    const [hasMore, setHasMore] = useState(false);
    // In a transition, React keeps the two-row screen while the render with six rows is suspended.
    showMore = () => startTransition(() => setHasMore(true));
    return (
      <>
        <List rows={hasMore ? SIX_ROWS : TWO_ROWS} />
        {hasMore && <NeverReady />}
      </>
    );
  }
  render(<Screen />);
  await act(async () => showMore());
  await act(async () => layoutHandlerOf('Row 2')());
  // With two rows in the data, drawing index 2 would pass an undefined item.
  expect(renderRow).not.toHaveBeenCalledWith(expect.objectContaining({ item: undefined }));
  expect(screen.queryByText('Row 3')).toBeNull();
});

/**
 * Never settles, so the longer list is never committed. It stands outside the component so that
 * each render attempt gets the same promise.
 */
const never = new Promise<void>(() => {});
function NeverReady() {
  use(never);
  return null;
}

/** As a phone does, which reports a layout some time after the row was drawn. */
function layoutHandlerOf(text: string) {
  let cell: ReactTestInstance | null = screen.getByText(text);
  while (cell && !cell.props.onLayout) cell = cell.parent;
  const { onLayout } = cell?.props ?? {};
  return () => act(() => onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 100, height: 50 } } }));
}
