/*
 * A circular 44 point button for an icon, with a highlight while it is pressed.
 */
import { color } from 'attendee-common';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  /**
   * The button's spoken name; an icon inside says nothing by itself.
   */
  label: string;
  onPress: () => void;
  /**
   * Applied after the base style, so it can override size or shape.
   */
  style?: StyleProp<ViewStyle>;
  /** Replaces the grey highlight. */
  pressedStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function RoundButton({ label, onPress, style, pressedStyle, children }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && (pressedStyle ?? styles.highlight)]}
    >
      {children}
    </Pressable>
  );
}

/**
 * The radius is half of 44; a new size needs a new radius to stay a circle.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  highlight: { backgroundColor: color.background.offGrey50 },
});
