/*
 * Draws a bar of fixed height with an optional title at the left and a close button at the right.
 * The empty view keeps that button at the right edge when there is no title, since space-between
 * puts a lone child at the start. A long title shrinks, while the button keeps its 44 points.
 */
import { color, font, TOP_BAR_HEIGHT, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';

interface Props {
  onClosePress: () => void;
  /**
   * An empty string counts as no title.
   */
  title?: string;
}

export function TopAppBar({ onClosePress, title }: Props) {
  const t = useT();
  return (
    <View style={styles.row}>
      {title ? <Text style={styles.title}>{title}</Text> : null}
      <View />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t('Close')}
        hitSlop={12}
        onPress={onClosePress}
        style={({ pressed }) => [styles.close, pressed && styles.pressed]}
      >
        <PellucineIcon as={icons.custom.ActionClose} size="lg" aria-hidden />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 4,
  },
  title: {
    flexShrink: 1,
    fontFamily: font.family.bold,
    fontSize: 21,
    lineHeight: 26.25,
    color: color.text.corefgBase,
  },
  close: { width: 44, height: 44, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
