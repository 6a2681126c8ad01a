import { color, cutAround, font } from 'attendee-common';
import { StyleSheet, Text } from 'react-native';

/** A suggestion with everything but the typed text emphasised. Without a match, nothing is emphasised. */
export function renderHighlightedText(text: string, query: string) {
  const runs = cutAround(text, query);
  if (!runs) return <Text style={styles.text}>{text}</Text>;
  const [before, match, after] = runs;
  return (
    <Text style={styles.text}>
      <Text style={styles.emphasised}>{before}</Text>
      {match}
      <Text style={styles.emphasised}>{after}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: font.family.regular, fontSize: 15, color: color.text.corefgBase },
  // The medium face. With a weight beside the name of a face, iOS takes the family's heaviest one.
  emphasised: { fontFamily: font.family.bold },
});
