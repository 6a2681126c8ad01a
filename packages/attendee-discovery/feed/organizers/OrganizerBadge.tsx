/*
 * Labels a suggestion as an organizer, as a small outlined tag.
 */
import { color, font, useT } from 'attendee-common';
import { StyleSheet, Text, View } from 'react-native';

export function OrganizerBadge() {
  const t = useT();
  return (
    <View testID="organizer-badge" style={styles.badge}>
      <Text style={styles.text}>{t('Organizer')}</Text>
    </View>
  );
}

/**
 * At the default font scale the tag is 18 high: a line of 10, padding of 3 and a border of 1 on
 * both sides. The capitals come from the style, so the translation key stays "Organizer".
 */
const styles = StyleSheet.create({
  badge: {
    alignSelf: 'center',
    paddingHorizontal: 6,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: color.border.coreBase,
    backgroundColor: color.eventSignal.coreActionBgRaised,
    boxShadow: `0 1px 2px ${color.shadow.elevation7}`,
  },
  text: {
    fontFamily: font.family.black,
    fontSize: 9,
    lineHeight: 10,
    letterSpacing: 0.27,
    textTransform: 'uppercase',
    color: color.text.corefgBase,
  },
});
