/*
 * Draws the selected place's name as a button that opens the location selection. It holds no
 * state: the parent supplies the location and does the opening, and the chip only reports the
 * press beforehand.
 */
import { color, font, type QVLocation, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text } from 'react-native';
import { trackLocationClick } from '../locationAnalytics';

interface Props {
  location: QVLocation | null;
  onPress: () => void;
  isActiveSearch: boolean;
}

/** The chip above the search bar that names the selected place. */
export function LocationButton({ location, onPress, isActiveSearch }: Props) {
  const t = useT();
  // Without a location there is nothing to name, so the chip is left out altogether.
  if (!location) return null;
  // An empty name also falls back to the general word, so neither the visible text nor the screen
  // reader's label is ever blank.
  const name = location.name || 'Location';

  function handlePress() {
    trackLocationClick(isActiveSearch);
    onPress();
  }

  return (
    <Pressable
      testID="location-button"
      accessibilityRole="button"
      accessibilityLabel={name}
      accessibilityHint={t('Tap to open location selection screen')}
      hitSlop={2}
      onPress={handlePress}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <PellucineIcon as={icons.custom.MapPinDot} size="sm" aria-hidden />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <PellucineIcon as={icons.custom.ArrowChevronDown} size="sm" aria-hidden />
    </Pressable>
  );
}

/**
 * The chip is positioned absolutely and takes no space in the layout, so its parent has to keep
 * the top free: 12 above it plus its height of 44 makes 56. A long name shrinks and is cut to one
 * line instead of pushing the arrow out.
 */
const styles = StyleSheet.create({
  chip: {
    position: 'absolute',
    top: 12,
    left: 0,
    zIndex: 10,
    maxWidth: '100%',
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 16,
  },
  pressed: { opacity: 0.6 },
  name: { flexShrink: 1, fontFamily: font.family.bold, fontSize: 16, color: color.text.corefgBase },
});
