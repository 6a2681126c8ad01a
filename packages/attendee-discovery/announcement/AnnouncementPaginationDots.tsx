/*
 * Draws the row of dots that shows the position in a pager. getDotWindow chooses which pages get a
 * dot and whether more lie before or after them; a grey, borderless dot stands for the pages left
 * out on that side.
 */
import { color, getDotWindow } from 'attendee-common';
import { StyleSheet, View } from 'react-native';

interface Props {
  totalDots: number;
  currentIndex: number;
}

/**
 * The index counts from zero, like the pages it is compared with. Only the current dot has a
 * testID, for example current-slide-2 on the third slide.
 */
export function AnnouncementPaginationDots({ totalDots, currentIndex }: Props) {
  const { pages, hasMoreBefore, hasMoreAfter } = getDotWindow(totalDots, currentIndex);
  return (
    <View style={styles.row}>
      {hasMoreBefore && <View style={[styles.dot, styles.ellipsis]} />}
      {pages.map(page => (
        <View
          key={page}
          testID={page === currentIndex ? `current-slide-${page}` : undefined}
          style={[styles.dot, page === currentIndex && styles.current]}
        />
      ))}
      {hasMoreAfter && <View style={[styles.dot, styles.ellipsis]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 7 },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: color.border.fgBase,
    backgroundColor: color.background.offWhite80,
  },
  current: { backgroundColor: color.background.fgBase },
  ellipsis: { borderWidth: 0, backgroundColor: color.border.grey },
});
