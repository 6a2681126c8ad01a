/*
 * Draws placeholders for a row of three tabs and the line beneath them, as wide as the window less
 * 16 points on either side.
 */
import { color } from 'attendee-common';
import { Loading } from 'pellucine';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export function OrganizerProfileTabBarSkeleton() {
  const width = useWindowDimensions().width - 32;
  // Wider than the third of the row that a cell gets, so the cell clips the drawing, but not the
  // bar in it. At a width of 360 the bar runs from 18 to 90 in a cell of 120.
  const cellWidth = width / 2;
  return (
    <View aria-hidden style={[styles.tabBar, { width }]}>
      <View style={styles.cells}>
        {['first', 'second', 'third'].map(cell => (
          <View key={cell} style={styles.cell}>
            <Loading.ContentLoader width={cellWidth} height={20} backgroundColor={color.background.skeleton}>
              <Loading.Rect x={0.1 * cellWidth} width={0.4 * cellWidth} height={20} />
            </Loading.ContentLoader>
          </View>
        ))}
      </View>
      <Loading.ContentLoader width={width} height={2} backgroundColor={color.background.skeleton}>
        <Loading.Rect width={width} height={2} rx={1} />
      </Loading.ContentLoader>
    </View>
  );
}

const styles = StyleSheet.create({
  tabBar: { alignSelf: 'center', backgroundColor: color.background.bgBase },
  cells: { flexDirection: 'row' },
  cell: { flex: 1, overflow: 'hidden' },
});
