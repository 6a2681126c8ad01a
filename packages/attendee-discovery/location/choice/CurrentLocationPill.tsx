/*
 * Draws the current-location control as a pill that is filled and checked while the phone's own
 * place is selected, and outlined with an invitation otherwise. It reads the shared location state
 * and changes nothing itself. The parent's onPress decides whether a press asks for permission or
 * starts a position lookup.
 */
import { color, font, useLineLimit, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text } from 'react-native';
import { useLocation } from '../LocationProvider';
import { isPhonesPlace } from '../model/searchCenter';
import { rowStyles } from './rowStyles';

export function CurrentLocationPill({ onPress }: { onPress: () => void }) {
  const t = useT();
  const lineLimit = useLineLimit(1);
  const { location, locationPermissionGranted } = useLocation();
  // A phone's place without a name leaves this empty, so the pill shows the invitation and looks
  // unselected instead of being filled without a label.
  const gpsPlaceName = isPhonesPlace(location) ? location?.name : undefined;
  const isSelected = Boolean(gpsPlaceName);
  // Shown only while there is no GPS place name. The wording follows what a press does next: use
  // the position, or ask for access first.
  const invitation = locationPermissionGranted ? t('Use current location') : t('Share location');
  // Icon, text and check mark share this color, which has to stand out against the filled pill as
  // well as the outlined one.
  const foreground = isSelected ? color.text.white : color.text.corefgBase;

  return (
    <Pressable
      testID="current-location-button-selected"
      accessibilityRole="button"
      aria-selected={isSelected}
      hitSlop={2}
      onPress={onPress}
      style={({ pressed }) => [styles.pill, isSelected && styles.filled, pressed && rowStyles.pressed]}
    >
      <PellucineIcon as={icons.custom.MapPinDot} size="sm" color={foreground} aria-hidden />
      <Text numberOfLines={lineLimit} style={[styles.text, { color: foreground }]}>
        {gpsPlaceName || invitation}
      </Text>
      {isSelected && (
        <PellucineIcon as={icons.custom.SymbolCheckmark} size="sm" color={foreground} aria-hidden />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: color.border.coreBorderStrong,
  },
  filled: { borderColor: color.background.fgBase, backgroundColor: color.background.fgBase },
  text: { flexShrink: 1, fontFamily: font.family.bold, fontSize: 15 },
});
