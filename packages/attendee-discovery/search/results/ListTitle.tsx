/*
 * Renders one string as a heading that assistive technology announces as a header, for titles
 * inside or above the results list.
 */
import { color, font } from 'attendee-common';
import { StyleSheet, Text } from 'react-native';

export function ListTitle({ children }: { children: string }) {
  return (
    <Text accessibilityRole="header" style={styles.title}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  // The bold family is the typeface's weight 500.
  title: { fontFamily: font.family.bold, fontSize: 18, lineHeight: 22.5, color: color.text.corefgBase },
});
