import { useSemanticColors } from 'pellucine/palette';
import { useEffect, useState } from 'react';
import { Animated, Platform, Pressable, StyleSheet, type ViewProps } from 'react-native';
import { Check } from './Check';
import { RadioButton } from './RadioButton';

interface Props extends ViewProps {
  selected: boolean;
  allowsMultiChoice?: boolean;
  onPress: () => void;
}

/** A card that is pressed as a whole, with a radio button or a check box after its content. */
export function ChoiceCard({ selected, allowsMultiChoice, onPress, children, style, ...props }: Props) {
  const { core } = useSemanticColors();
  const selection = useSelectionValue(selected);
  const borderColor = selection.interpolate({
    inputRange: [0, 1],
    outputRange: [core.border.base, core.action.base],
  });
  return (
    <Pressable
      accessibilityRole={allowsMultiChoice ? 'checkbox' : 'radio'}
      aria-checked={selected}
      android_ripple={{ color: core.action.fill.pressed, foreground: true }}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.target, pressed && Platform.OS === 'ios' && styles.pressed, style]}
      {...props}
    >
      <Animated.View style={[styles.card, { backgroundColor: core.background.raised, borderColor }]}>
        {children}
        {allowsMultiChoice ? <Check opacity={selection} /> : <RadioButton opacity={selection} />}
      </Animated.View>
    </Pressable>
  );
}

function useSelectionValue(selected: boolean) {
  const toValue = selected ? 1 : 0;
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue, duration: 180, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [value, toValue]);
  return value;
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
