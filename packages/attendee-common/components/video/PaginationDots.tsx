/*
 * Draws a row of dots from the window that `getDotWindow` works out, with a smaller mark at either
 * end where more pages lie beyond it. With 10 pages and index 5 the window holds pages 2 to 8, so
 * both marks show.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../palette/color';
import { getDotWindow } from './getDotWindow';

interface Props {
  totalDots: number;
  /** Counted from 0. */
  currentIndex: number;
}

/** Shows which page of how many is in view. Memoised, as it lies on lists that are drawn while they scroll. */
export const PaginationDots = memo(function PaginationDots({ totalDots, currentIndex }: Props) {
  // `pages` holds page numbers, not positions in the row, so they can be compared with
  // `currentIndex` and keep their keys as the window slides. An index outside the range leaves no
  // dot marked.
  const { pages, hasMoreBefore, hasMoreAfter } = getDotWindow(totalDots, currentIndex);
  return (
    <View testID="pagination-dots" style={styles.pill}>
      {hasMoreBefore && <View testID="more-before" style={[styles.dot, styles.ellipsis]} />}
      {pages.map(page => (
        <View
          key={page}
          testID={page === currentIndex ? 'current-dot' : 'dot'}
          style={[styles.dot, page === currentIndex && styles.current]}
        />
      ))}
      {hasMoreAfter && <View testID="more-after" style={[styles.dot, styles.ellipsis]} />}
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    height: 20,
    minWidth: 32,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: color.background.inverseBgTransparent,
    transform: [{ translateX: 20 }],
  },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    marginHorizontal: 2,
    marginVertical: 8,
    backgroundColor: color.background.inverseFgTertiary,
  },
  current: { backgroundColor: color.background.fgInverse },
  ellipsis: { width: 3, height: 3, borderRadius: 1.5 },
});
