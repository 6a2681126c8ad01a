/*
 * Draws a raised card with an icon beside a title and a message. The icon and the title share one
 * accent colour.
 */
import { Icon, icons } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { StyleSheet, View } from 'react-native';
import { Text } from './texts';

/** A notice that there is nothing to choose from. */
export function InvalidView({ title, message }: { title: string; message: string }) {
  const { core, opportunity } = useSemanticColors();
  // The background comes from a hook, so it is added at render; the style sheet below is created
  // once, when the module loads.
  return (
    <View style={[styles.card, { backgroundColor: core.background.raised }]}>
      <Icon as={icons.custom.SignalCancel} size="xl" color={opportunity.base} />
      <View style={styles.texts}>
        <Text testID="invalid-title" bold color={opportunity.base}>
          {title}
        </Text>
        <Text testID="invalid-message">{message}</Text>
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the icon leaves, so a long message wraps inside the
 * card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.1)',
  },
  texts: { flex: 1, gap: 4 },
});
