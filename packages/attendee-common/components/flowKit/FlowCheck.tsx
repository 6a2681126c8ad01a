/*
 * Draws a checkbox whose bordered box is always there, while the filled mark fades in and out with
 * the caller's animated opacity.
 */
import { CheckIcon, Icon } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { Animated, StyleSheet, View } from 'react-native';

export function FlowCheck({ opacity }: { opacity: Animated.Value }) {
  const { core, inverse } = useSemanticColors();
  return (
    <View style={[styles.box, { borderColor: core.border.strong }]}>
      <Animated.View testID="check" style={[styles.mark, { backgroundColor: core.action.base, opacity }]}>
        <Icon as={CheckIcon} size={16} color={inverse.foreground.base} />
      </Animated.View>
    </View>
  );
}

/**
 * The border takes 1 from each side of the box, leaving 22 inside; the margin of -1 lets the
 * 24-wide mark cover the border too. The 16-wide icon and twice the padding of 4 make up those 24.
 */
const styles = StyleSheet.create({
  box: { width: 24, height: 24, borderRadius: 4, borderWidth: 1 },
  mark: { width: 24, height: 24, margin: -1, padding: 4, borderRadius: 4 },
});
