import { Loading } from 'pellucine';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export function OrganizerProfileTabBarSkeleton() {
  const width = useWindowDimensions().width - 32;
  const cellWidth = width / 2;
  return (
    <View aria-hidden style={[styles.tabBar, { width }]}>
      <View style={styles.cells}>
        {['first', 'second', 'third'].map(cell => (
          <View key={cell} style={styles.cell}>
            <Loading.ContentLoader width={cellWidth} height={20} backgroundColor={COLOR}>
              <Loading.Rect x={0.1 * cellWidth} width={0.4 * cellWidth} height={20} />
            </Loading.ContentLoader>
          </View>
        ))}
      </View>
      <Loading.ContentLoader width={width} height={2} backgroundColor={COLOR}>
        <Loading.Rect width={width} height={2} rx={1} />
      </Loading.ContentLoader>
    </View>
  );
}

const COLOR = '#ECEAE3';

const styles = StyleSheet.create({
  tabBar: { alignSelf: 'center', backgroundColor: '#F5F5F0' },
  cells: { flexDirection: 'row' },
  cell: { flex: 1, overflow: 'hidden' },
});
