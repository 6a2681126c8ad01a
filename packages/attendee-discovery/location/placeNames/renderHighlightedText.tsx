import { color, cutAround, font } from 'attendee-common';
import { Platform, StyleSheet, Text } from 'react-native';

/** A suggestion with everything but the typed text emphasised. Without a match, nothing is emphasised. */
export function renderHighlightedText(text: string, query: string) {
  const runs = cutAround(text, query);
  if (!runs) return <Text style={[styles.text, styles.regular]}>{text}</Text>;
  const [before, match, after] = runs;
  const emphasised = Platform.OS === 'android' ? styles.boldFamily : styles.mediumWeight;
  return (
    <Text style={styles.text}>
      <Text style={emphasised}>{before}</Text>
      <Text style={styles.regular}>{match}</Text>
      <Text style={emphasised}>{after}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: font.family.regular, fontSize: 15, color: color.text.corefgBase },
  regular: { fontWeight: '400' },
  mediumWeight: { fontWeight: '500' },
  // Android doesn't pick a custom face by weight.
  boldFamily: { fontFamily: font.family.bold },
});
