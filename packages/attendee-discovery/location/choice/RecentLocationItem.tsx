/*
 * Shows one recent place as a PlaceRow with a remove button beside it. Both buttons hand the whole
 * place back to the list, which selects it or removes it from storage; the row keeps no state of
 * its own.
 */
import { color, type QVLocation, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet, View } from 'react-native';
import { renderHighlightedText } from '../placeNames/renderHighlightedText';
import { PlaceRow } from './PlaceRow';

interface Props {
  place: QVLocation;
  /**
   * The position in the list as shown, used only in the test ids. It shifts when a row above is
   * removed, so it can't identify the place.
   */
  index: number;
  locationInput: string;
  onPress: (place: QVLocation) => void;
  onRemove: (place: QVLocation) => void;
}

/** Two sibling buttons: a screen reader can't reach a button inside another. */
export function RecentLocationItem({ place, index, locationInput, onPress, onRemove }: Props) {
  const t = useT();
  return (
    <View style={styles.row}>
      <View style={styles.place}>
        <PlaceRow
          testID={`recent-location-button-${index}`}
          icon={icons.custom.SymbolClockHistory}
          onPress={() => onPress(place)}
        >
          {renderHighlightedText(place.name, locationInput)}
        </PlaceRow>
      </View>
      <Pressable
        testID={`x-circle-icon-button-${index}`}
        accessibilityRole="button"
        accessibilityLabel={t('Remove {name}', { name: place.name, _comment: 'Removes a recent location' })}
        onPress={() => onRemove(place)}
        style={styles.remove}
      >
        <PellucineIcon
          as={icons.custom.ActionClear}
          size="sm"
          color={color.text.corefgTertiary}
          aria-hidden
        />
      </Pressable>
    </View>
  );
}

/**
 * The place takes all the width that the remove button leaves. The small icon sits at the right
 * edge of a 48 by 48 press area, in line with the list's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  place: { flex: 1 },
  remove: { width: 48, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
});
