import { LinearGradient, processLinearGradientColors } from 'attendee-common';
import { StyleSheet, View } from 'react-native';

/** Darkens the lower part of its parent, down to black with the opacity `gradientMax`. */
export function BottomShadowGradient({ gradientMax = 1 }: { gradientMax?: number }) {
  const colors = processLinearGradientColors(['rgba(0, 0, 0, 0)', `rgba(0, 0, 0, ${gradientMax})`]);
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <LinearGradient colors={colors} style={styles.band} />
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', bottom: 0, width: '100%', height: '75%' },
});
