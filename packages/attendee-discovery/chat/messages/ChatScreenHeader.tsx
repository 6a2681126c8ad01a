/*
 * Greets the user at the top of the chat and fills the place into the sentence. The outer view is
 * a single accessible element whose label joins the title and the sentence, so a screen reader
 * reads the greeting in one go.
 */
import { color, font, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { StyleSheet, Text, View } from 'react-native';

export function ChatScreenHeader({ locationName }: { locationName?: string }) {
  const t = useT();
  // With `||`, an empty name falls back to the translated phrase just as a missing one does.
  const location = locationName || t('your area');
  return (
    <View
      accessible
      accessibilityLabel={t(
        'Hi there! Ready to find your next event? I’ll help you explore what’s happening in {location} and beyond.',
        { location },
      )}
      style={styles.header}
    >
      <icons.custom.SymbolAIIcon color={color.background.bgInverse} />
      <Text style={styles.title}>{t('Hi there!')}</Text>
      <Text style={styles.text}>
        {t(
          'Ready to find your next event? I’ll help you explore what’s happening in {location} and beyond.',
          { location },
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 8, paddingVertical: 16 },
  title: { fontFamily: font.family.bold, fontSize: 24, lineHeight: 30, color: color.text.corefgBase },
  text: { fontFamily: font.family.regular, fontSize: 15, lineHeight: 20, color: color.text.fgSecondary },
});
