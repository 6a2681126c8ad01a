/*
 * Plays layout and scroll events by hand to the hook that keeps a row in sight, and checks where
 * it scrolls. The numbers follow a viewport that first shrinks to 40 and then grows to 340.
 */
import { renderHook } from '@testing-library/react-native';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';
import { useKeepRowInView } from './useKeepRowInView';

const layout = (height: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width: 0, height } } });
const scroll = (y: number) => ({ nativeEvent: { contentOffset: { x: 0, y } } });

it('keeps a growing row in sight when the viewport has shrunk too far at first', () => {
  const { scrollRef, ...handlers } = renderHook(() => useKeepRowInView(20)).result.current;
  const scrollTo = jest.fn();
  scrollRef.current = { scrollTo } as unknown as ScrollViewInstance;

  handlers.onContentSizeChange(0, 500);
  // The viewport's height is still 0, so this only records the row's lower edge.
  handlers.onRowLayout(layout(484) as LayoutChangeEvent);
  // Of the viewport 40 - 16 = 24 is usable, more than the field's 20, so the target is 484 - 24 =
  // 460.
  handlers.onViewportLayout(layout(40) as LayoutChangeEvent);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 460, animated: false });
  handlers.onScroll(scroll(460) as NativeSyntheticEvent<NativeScrollEvent>);

  // The content now ends at 500, so the offset can be at most 500 - 340 = 160. The hook has to
  // lower its 460 to that by itself, as no scroll event comes here.
  handlers.onViewportLayout(layout(340) as LayoutChangeEvent);
  // 504 - (340 - 16) = 180 lies beyond 160, so it scrolls. Against a stale 460 it would not.
  handlers.onRowLayout(layout(504) as LayoutChangeEvent);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 180, animated: false });
});
