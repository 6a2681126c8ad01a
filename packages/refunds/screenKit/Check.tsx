/*
 * Draws a checkbox that fades between empty and ticked. The bordered box stays mounted, and the
 * filled mark lies over it with the opacity that the caller animates.
 */
import { CheckIcon } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { Animated, StyleSheet, View } from 'react-native';

export function Check({ opacity }: { opacity: Animated.Value }) {
  const { core, inverse } = useSemanticColors();
  return (
    <View>
      <View style={[styles.box, { borderColor: core.border.strong }]} />
      <Animated.View style={[styles.mark, { opacity, backgroundColor: core.action.base }]}>
        <CheckIcon width={16} height={16} color={inverse.foreground.base} />
      </Animated.View>
    </View>
  );
}

/**
 * The mark is as large as the box, so at opacity 1 it hides the border. 24 less the padding of 4
 * on both sides leaves 16, the size of the icon.
 */
const styles = StyleSheet.create({
  box: { width: 24, height: 24, borderRadius: 4, borderWidth: 1 },
  mark: { position: 'absolute', width: 24, height: 24, borderRadius: 4, padding: 4 },
});
