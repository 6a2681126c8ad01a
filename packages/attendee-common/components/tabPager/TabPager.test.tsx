/*
 * Drives the pager with hand-made scroll, layout and content size events, because the mocked
 * `scrollTo` moves nothing. The tests tell apart offsets that count as a swipe from those the
 * pager causes itself or sees while its width changes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, Text } from 'react-native';
import { renderInRoot, swipeToPage } from '../../testing';
import { TabPager } from './TabPager';

const { width: WIDTH } = Dimensions.get('window');
const onIndexChange = jest.fn();
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);

const pager = (index: number) => (
  <TabPager
    index={index}
    onIndexChange={onIndexChange}
    pages={[<Text key="first">First</Text>, <Text key="second">Second</Text>]}
  />
);
const send = (name: string, nativeEvent?: object) =>
  fireEvent(screen.getByTestId('tab-pager'), name, { nativeEvent });
const scroll = (x: number, width = WIDTH) =>
  send('scroll', { contentOffset: { x }, layoutMeasurement: { width } });

beforeEach(() => jest.clearAllMocks());

it('reports a swipe once and leaves the scrolling to the finger', async () => {
  await renderInRoot(pager(0));
  // At 0.6 of a page the offset rounds to 1, so the swipe is reported before it ends.
  scroll(WIDTH * 0.6);
  screen.rerender(pager(1));
  scroll(WIDTH);
  expect(onIndexChange.mock.calls).toEqual([[1]]);
  expect(scrollTo).not.toHaveBeenCalled();
  expect(screen.getByText('Second')).toBeOnTheScreen();
  expect(screen.queryByText('First')).toBeNull();
});

it('scrolls to a new index without reporting the way there, unless a swipe interrupts it', async () => {
  await renderInRoot(pager(0));
  screen.rerender(pager(1));
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH });
  // Rounds to page 0 while the pager seeks page 1, so it would count as a swipe if seeking didn't
  // swallow it.
  scroll(WIDTH * 0.2);
  expect(onIndexChange).not.toHaveBeenCalled();

  swipeToPage(0);
  expect(onIndexChange.mock.calls).toEqual([[0]]);
});

it('keeps its page while it is covered', async () => {
  await renderInRoot(pager(1));
  send('layout', { layout: { width: 0 } });
  scroll(0, 0);
  send('layout', { layout: { width: WIDTH } });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: WIDTH, animated: false });
  expect(onIndexChange).not.toHaveBeenCalled();
});

it('keeps its page through a change of width, and follows swipes afterwards', async () => {
  const wide = WIDTH * 3;
  await renderInRoot(pager(1));
  // Comes before the layout event: the measured width is still three times the page width, so the
  // offset is ignored.
  scroll(0, wide);
  send('layout', { layout: { width: wide } });
  scroll(0, wide);
  // The jump waits for this event, when the resized pages make the offset reachable.
  send('contentSizeChange');
  expect(scrollTo).toHaveBeenLastCalledWith({ x: wide, animated: false });
  // Arriving at page 1 ends the seeking, so the next offset of 0 counts as a swipe.
  scroll(wide, wide);
  expect(onIndexChange).not.toHaveBeenCalled();

  scroll(0, wide);
  expect(onIndexChange.mock.calls).toEqual([[0]]);
});
