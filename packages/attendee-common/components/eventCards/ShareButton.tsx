/*
 * Draws a share icon as a button and leaves the sharing itself to the caller's onPress. The icon
 * is marked as decorative, so a screen reader gets the translated label instead. With the hitSlop
 * of 10 on each side, a button of 44 by 44 takes touches over 64 by 64.
 */
import { decorative, icons } from 'pellucine';
import { Pressable, StyleSheet } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';

export function ShareButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('Share button', {
        _context: 'For accessibility purposes: label for the event share button',
      })}
      hitSlop={10}
      onPress={onPress}
      style={styles.button}
    >
      <icons.custom.ActionShare {...decorative} size={22} color={color.background.fgBase} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
