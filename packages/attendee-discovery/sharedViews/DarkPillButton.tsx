import { color, font } from 'attendee-common';
import { Platform, Pressable, StyleSheet, Text } from 'react-native';

interface Props {
  title: string;
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
}

export function DarkPillButton({ title, onPress, ...accessibility }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...accessibility}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

/** For an accessibility element around the button: it hides the button from screen readers, so it acts for it. */
export const activatedBy = (onPress: () => void, accessibilityHint: string) => ({
  accessibilityHint,
  // On iOS an "activate" action is only an entry of VoiceOver's menu, which a double tap doesn't trigger.
  ...(Platform.OS === 'ios'
    ? { onAccessibilityTap: onPress }
    : { accessibilityActions: [{ name: 'activate' }], onAccessibilityAction: onPress }),
});

const styles = StyleSheet.create({
  button: {
    minWidth: 72,
    marginTop: 16,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 999,
    backgroundColor: color.background.fgBase,
  },
  pressed: { opacity: 0.8 },
  title: {
    fontFamily: font.family.bold,
    fontSize: 15,
    lineHeight: 20,
    textAlign: 'center',
    color: color.text.white,
  },
});
