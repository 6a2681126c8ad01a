/*
 * Draws a radio button whose ring stays visible, while the dot inside follows the caller's
 * animated opacity.
 */
import { useSemanticColors } from 'pellucine/palette';
import { Animated, StyleSheet, View } from 'react-native';

export function FlowRadioButton({ opacity }: { opacity: Animated.Value }) {
  const { core } = useSemanticColors();
  return (
    <View style={[styles.ring, { borderColor: core.border.strong }]}>
      <Animated.View
        testID="indicator"
        style={[styles.dot, { backgroundColor: core.foreground.base, opacity }]}
      />
    </View>
  );
}

/**
 * Each radius is half the side, which makes circles. Inside the border 22 remain, so the 14-wide
 * dot has 4 free on each side.
 */
const styles = StyleSheet.create({
  ring: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 14, height: 14, borderRadius: 7 },
});
