/*
 * Draws one suggestion as a pressable chip that shows the prompt's label and reads it out with an
 * explanation. It keeps no state and reports a press without saying which prompt it was.
 */
import { color, font, useT } from 'attendee-common';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { PrefilledPrompt } from '../prompts/prompts';

export function EmptyPrefilledPromptsChip({
  item: { label },
  onPress,
}: {
  item: PrefilledPrompt;
  /**
   * Takes no argument, so the parent has to bind the item.
   */
  onPress(): void;
}) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Select prompt: {prompt}', { prompt: label })}
      accessibilityHint={t('Tap to select this prompt suggestion')}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

/**
 * A minimum height lets the chip grow with large text, and the radius of 22 is half of 44, which
 * makes the ends round.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: color.background.sunken,
  },
  pressed: { opacity: 0.9, transform: [{ scale: 0.98 }] },
  label: { fontFamily: font.family.regular, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
});
