/*
 * Takes the place of the cards once the user has dismissed all of them. The description above the
 * message keeps its default text, the one about followers. The `_context` strings are notes for
 * translators and don't appear on the screen.
 */
import { color, font, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { StyleSheet, Text, View } from 'react-native';
import { SectionDescription } from './SectionDescription';

export function AllDismissedView() {
  const t = useT();
  return (
    <>
      <SectionDescription />
      <View style={styles.message}>
        <PellucineIcon
          testID="all_dismissed_icon"
          as={icons.custom.PersonGroup}
          size={40}
          color="$lightActionBase"
        />
        <Text testID="all_dismissed_title" style={styles.title}>
          {t("You're all caught up", {
            _context: 'Title for people you may know carousel when empty after dismissing all cards',
          })}
        </Text>
        <Text testID="all_dismissed_description" style={styles.description}>
          {t('More suggestions coming soon.', {
            _context: 'Description for people you may know carousel when empty after dismissing all cards',
          })}
        </Text>
      </View>
    </>
  );
}

/**
 * `flexGrow` centres the message in the height that the section has left. This works because the
 * component returns a fragment: a wrapper around it would take the message out of the section's
 * own layout. The icon is 8 above the title, from a gap of 4 and a margin of 4.
 */
const styles = StyleSheet.create({
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 16 },
  title: {
    marginTop: 4,
    fontFamily: font.family.bold,
    fontSize: 18,
    lineHeight: 22.5,
    color: color.text.corefgBase,
  },
  description: {
    fontFamily: font.family.regular,
    fontSize: 15,
    lineHeight: 20,
    color: color.text.fgSecondary,
  },
});
