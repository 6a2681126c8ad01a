import { Loading } from 'pellucine';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** The title and the lines below it, from top to bottom. */
  bars: readonly [Bar, Bar, Bar];
}

interface Bar {
  width: number;
  height: number;
}

const ROWS = [1, 2, 3, 4, 5];
const BAR_TOPS = [8, 44, 62];

/** Where event cards are going to be. */
export const EventPlaceholders = ({ bars }: Props) =>
  ROWS.map(row => (
    <View key={row} style={styles.row}>
      <Loading.ContentLoader height={88} backgroundColor="#ECEAE3">
        <Loading.Rect width={88} height={88} rx={10} />
        {bars.map((bar, index) => (
          <Loading.Rect key={BAR_TOPS[index]} x={104} y={BAR_TOPS[index]} rx={2} {...bar} />
        ))}
      </Loading.ContentLoader>
    </View>
  ));

const styles = StyleSheet.create({ row: { paddingVertical: 8 } });
