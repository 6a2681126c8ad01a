import { StyleSheet, View } from 'react-native';
import { color } from '../palette/color';

export const AREA_COLORS = { outline: color.border.selected, fill: 'rgba(54, 89, 227, 0.15)' };

/** Stays in the middle of its parent while the map moves under it. */
export function MapCenterDot() {
  return <View style={styles.dot} />;
}

const SIZE = 16;

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: SIZE,
    height: SIZE,
    margin: -SIZE / 2,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    borderColor: color.background.surface,
    backgroundColor: AREA_COLORS.outline,
    pointerEvents: 'none',
  },
});
