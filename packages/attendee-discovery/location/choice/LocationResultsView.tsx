/*
 * Lays out the search overlay's place list: the selected place, the current-location row, the
 * suggestions and the map share one scroll view, with the apply button below it. The handlers from
 * useLocationChoices are passed down to the rows, and each of them ends by calling onSaveLocation
 * when the choice is made. MapPickerProvider has to enclose both the map and the button, because
 * they sit in different branches of the tree.
 */
import { icons } from 'pellucine';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useKeyboardHeight } from '../../sharedViews/useKeyboardHeight';
import { trackOverlayChoice } from '../locationAnalytics';
import { ApplyButton } from '../mapPicker/ApplyButton';
import { MapPickerProvider } from '../mapPicker/MapPickerProvider';
import { PickerMap } from '../mapPicker/PickerMap';
import { CurrentLocationRow } from './CurrentLocationRow';
import { PlaceSuggestions } from './PlaceSuggestions';
import { SelectedPlace } from './SelectedPlace';
import { useLocationChoices } from './useLocationChoices';

interface Props {
  /** Called after a choice. The current place may be set only later, when the device has found it. */
  onSaveLocation: () => void;
  /**
   * Runs at most about once per 16 ms while the list scrolls, as the throttle below sets.
   */
  handleScroll?: ScrollViewProps['onScroll'];
}

const LABELS = { currentLocation: 'currentlocation', recent: 'recent' };

/** The place list of the search overlay. */
export function LocationResultsView({ onSaveLocation, handleScroll }: Props) {
  // The keyboard's height is added to the bottom padding so that the last rows can be scrolled
  // clear of it: a height of 300 gives 480.
  const { keyboardHeight } = useKeyboardHeight();
  const choices = useLocationChoices({ onSaveLocation, trackChoice: trackOverlayChoice, labels: LABELS });

  return (
    <MapPickerProvider>
      <View style={styles.list}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          onScroll={handleScroll}
          scrollEventThrottle={16}
          style={styles.rows}
          contentContainerStyle={[styles.content, { paddingBottom: keyboardHeight + 180 }]}
        >
          <SelectedPlace icon={icons.custom.MapPinDotFilled} />
          <CurrentLocationRow onPress={choices.handleCurrentLocationSelection} />
          <PlaceSuggestions choices={choices} />
          <PickerMap />
        </ScrollView>
        <ApplyButton onChangeLocation={choices.handleMapLocationChange} />
      </View>
    </MapPickerProvider>
  );
}

/**
 * The rows start from a height of 240 and grow or shrink from there, which leaves the apply button
 * its own space under them.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  rows: { flexGrow: 1, flexShrink: 1, flexBasis: 240 },
  content: { paddingHorizontal: 16 },
});
