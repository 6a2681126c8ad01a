/*
 * Draws the round filter button in one of two looks: outlined while no filter is applied, filled
 * with a count badge otherwise.
 */
import { color, font, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { StyleSheet, Text, View } from 'react-native';
import { RoundButton } from './RoundButton';

interface Props {
  /** The number of applied filters. */
  count: number;
  onPress: () => void;
}

export function FilterButton({ count, onPress }: Props) {
  const t = useT();
  // Zero gets its own branch, so the badge never shows 0 and the spoken label doesn't mention a
  // count.
  if (count === 0) {
    return (
      <RoundButton label={t('Filters')} onPress={onPress} style={styles.outlined}>
        <PellucineIcon as={icons.custom.ActionFilter} size="sm" aria-hidden />
      </RoundButton>
    );
  }
  // The label carries the count because `RoundButton` is announced by its label; with 3 filters it
  // is "Filters, 3 applied" in the user's language.
  return (
    <RoundButton
      label={t('Filters, {count} applied', { count })}
      onPress={onPress}
      style={styles.filled}
      pressedStyle={styles.dimmed}
    >
      <PellucineIcon as={icons.custom.ActionFilter} size="sm" color={color.text.fgInverse} aria-hidden />
      <View style={styles.badge}>
        <Text style={styles.count}>{count}</Text>
      </View>
    </RoundButton>
  );
}

/**
 * The badge is positioned absolutely, so it overhangs the button's top left without moving the
 * icon. Its width is a minimum: one digit fits the 25 points, and a longer count widens it. The
 * border in the surface colour sets it apart from the button, which has the same fill.
 */
const styles = StyleSheet.create({
  outlined: { borderWidth: 1, borderColor: color.border.coreBorderStrong },
  filled: { backgroundColor: color.background.fgBase },
  dimmed: { opacity: 0.8 },
  badge: {
    position: 'absolute',
    top: -9,
    left: -11,
    minWidth: 25,
    minHeight: 25,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 25,
    borderWidth: 2,
    borderColor: color.background.surface,
    backgroundColor: color.background.fgBase,
  },
  count: { fontFamily: font.family.semiBold, fontSize: 11, color: color.text.fgInverse },
});
