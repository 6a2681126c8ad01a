import { color, font, useT } from 'attendee-common';
import { StyleSheet, Text } from 'react-native';

/** Tells why the list is still open after a choice. */
export function PlaceNotFound() {
  const t = useT();
  return (
    <Text accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.text}>
      {t("We couldn't find that place. Try again or choose another.")}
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
