/*
 * Draws the current-location control as a list row in one of two forms. Without permission it is
 * plain text with a small share button, and otherwise the whole row is one button that can show a
 * check mark and the place's name. Both forms call the same onPress, and the parent's handler
 * looks at the permission again to choose between asking and locating.
 */
import { color, font, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLocation } from '../LocationProvider';
import { isPhonesPlace } from '../model/searchCenter';
import { pressableRow, rowStyles } from './rowStyles';

export function CurrentLocationRow({ onPress }: { onPress: () => void }) {
  const t = useT();
  const { location, userCurrentLocation, locationPermissionGranted } = useLocation();
  // Unlike the pill, the row counts as selected even when the phone's place has no name, because
  // its title is fixed text.
  const isSelected = isPhonesPlace(location);

  // A phone's place can still be selected after the permission is gone. The row then keeps its
  // selected form, so that the check mark doesn't disappear from the list.
  if (!locationPermissionGranted && !isSelected) {
    return (
      <View style={[rowStyles.row, styles.invitation]}>
        <PellucineIcon as={icons.custom.MapLocationCurrentOff} size="md" aria-hidden />
        <Text style={[rowStyles.text, styles.invitationText]}>{t('Use current location')}</Text>
        <Pressable
          testID="current-location-button-without-permission"
          accessibilityRole="button"
          hitSlop={8}
          onPress={onPress}
          style={({ pressed }) => [styles.share, pressed && rowStyles.pressed]}
        >
          <Text style={styles.shareText}>{t('Share location')}</Text>
        </Pressable>
      </View>
    );
  }

  // The second line names the phone's last known place, not the selected one, so it stays visible
  // while another city is selected.
  return (
    <Pressable
      testID="current-location-button-with-permission"
      accessibilityRole="button"
      aria-selected={isSelected}
      onPress={onPress}
      style={pressableRow}
    >
      <PellucineIcon
        as={isSelected ? icons.custom.MapLocationCurrentOn : icons.custom.MapLocationCurrent}
        size="md"
        aria-hidden
      />
      <View style={styles.lines}>
        <Text style={[styles.title, isSelected && rowStyles.bold]}>{t('Current Location')}</Text>
        {userCurrentLocation?.name ? <Text style={styles.placeName}>{userCurrentLocation.name}</Text> : null}
      </View>
      {isSelected && <PellucineIcon as={icons.custom.SymbolCheckmark} size="md" aria-hidden />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The button moves below the text where they don't fit side by side.
  invitation: { flexWrap: 'wrap' },
  invitationText: { flexBasis: 'auto' },
  lines: { flex: 1 },
  title: { fontFamily: font.family.regular, fontSize: 15, color: color.text.corefgBase },
  placeName: { fontFamily: font.family.regular, fontSize: 12, color: color.text.corefgTertiary },
  share: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: color.border.coreBorderStrong,
  },
  shareText: { fontFamily: font.family.bold, fontSize: 13, color: color.text.corefgBase },
});
