/*
 * Explains the section in one sentence: about organizers' events if they are part of the
 * suggestions, otherwise about what followers can see. The loading and the all-dismissed views
 * rely on the default.
 */
import { color, font, useT } from 'attendee-common';
import { StyleSheet, Text } from 'react-native';

export function SectionDescription({ hasOrganizers = false }: { hasOrganizers?: boolean }) {
  const t = useT();
  return (
    <Text style={styles.description}>
      {hasOrganizers
        ? t('Get updates when organizers announce new events or friends attend one.', {
            _context: 'Description for suggested for you section',
          })
        : t('Followers will see your upcoming events, including dates and venues.')}
    </Text>
  );
}

const styles = StyleSheet.create({
  description: {
    paddingHorizontal: 16,
    paddingBottom: 12,
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 20,
    color: color.text.fgSecondary,
  },
});
