/*
 * Plays a swipe as a drag start and one scroll event at `index` page widths: page 2 of 390 wide is
 * x 780.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

/** Swipes the `TabPager` on screen. */
export function swipeToPage(index: number, width = Dimensions.get('window').width) {
  const pager = screen.getByTestId('tab-pager');
  fireEvent(pager, 'scrollBeginDrag');
  fireEvent.scroll(pager, {
    nativeEvent: { contentOffset: { x: index * width, y: 0 }, layoutMeasurement: { width } },
  });
}
