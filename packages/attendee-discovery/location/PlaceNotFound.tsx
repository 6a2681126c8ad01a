/*
 * Shows an error line in the danger colour and hands the same translated text to
 * `useAnnouncement`.
 */
import { color, font, useT } from 'attendee-common';
import { useAnnouncement } from 'pellucine';
import { StyleSheet, Text } from 'react-native';

/** Tells why the list is still open after a choice. */
export function PlaceNotFound() {
  const t = useT();
  const text = t("We couldn't find that place. Try again or choose another.");
  // The live region below takes effect on Android only.
  useAnnouncement(text);
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.text}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingVertical: 8,
    fontFamily: font.family.regular,
    fontSize: 14,
    color: color.background.dangerActionBase,
  },
});
