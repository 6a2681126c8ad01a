/*
 * Draws the outlined, fully tappable button that leads to the list of all vibes. It holds no state
 * and leaves the navigation and tracking to `onPress`.
 */
import { color, font, useT } from 'attendee-common';
import { Pressable, StyleSheet, Text } from 'react-native';

interface Props {
  onPress: () => void;
  testID?: string;
}

export function CheckAllVibesButton({ onPress, testID = 'check-all-vibes-button' }: Props) {
  const t = useT();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel="Check all vibes"
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{t('Check all vibes')}</Text>
    </Pressable>
  );
}

/**
 * At the normal font size the button is 42 high: 20 for the text row, 10 of padding above and
 * below it, and a border of 1 on both edges.
 */
const styles = StyleSheet.create({
  button: {
    marginHorizontal: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: color.border.coreBorderStrong,
  },
  pressed: { opacity: 0.8 },
  text: {
    // A row of 20 at the normal font size; it grows with larger text.
    marginVertical: -2,
    fontFamily: font.family.bold,
    fontSize: 18,
    lineHeight: 24,
    letterSpacing: 0.18,
    textAlign: 'center',
    color: color.text.corefgBase,
  },
});
