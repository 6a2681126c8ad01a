/*
 * Draws a selectable card whose mark, border and accessibility state follow `selected`. The parent
 * owns that state: a press only calls `onPress`. `allowsMultiChoice` switches the role and the
 * mark together, so what a screen reader announces matches what is drawn.
 */
import { useSelectionAnimation } from 'attendee-common';
import { useSemanticColors } from 'pellucine/palette';
import { Animated, Platform, Pressable, StyleSheet, type ViewProps } from 'react-native';
import { Check, RadioButton } from '../screenKit/flowKit';

interface Props extends ViewProps {
  selected: boolean;
  allowsMultiChoice?: boolean;
  onPress: () => void;
}

/** A card that is pressed as a whole, with a radio button or a check box after its content. */
export function ChoiceCard({ selected, allowsMultiChoice, onPress, children, style, ...props }: Props) {
  const { core } = useSemanticColors();
  const { opacity, borderColor } = useSelectionAnimation(selected);
  // The remaining props come last, so a caller can replace the role or the test id. `style` is
  // taken out beforehand and merged, because spreading it would drop the pressed feedback, which
  // iOS needs as it has no ripple.
  return (
    <Pressable
      accessibilityRole={allowsMultiChoice ? 'checkbox' : 'radio'}
      aria-checked={selected}
      android_ripple={{ color: core.action.fill.pressed, foreground: true }}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && Platform.OS === 'ios' && styles.pressed, style]}
      {...props}
    >
      <Animated.View style={[styles.card, { backgroundColor: core.background.raised, borderColor }]}>
        {children}
        {allowsMultiChoice ? <Check opacity={opacity} /> : <RadioButton opacity={opacity} />}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { borderRadius: 12, overflow: 'hidden' },
  pressed: { opacity: 0.7 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    borderWidth: 1,
  },
});
