/*
 * Lays out the location screen's place list as a plain column, with the current-location pill and
 * suggested neighborhoods that the overlay's list doesn't have. Choices go through the same
 * useLocationChoices hook as in the overlay, but with this screen's labels and tracking. The map
 * and the apply button both stay inside MapPickerProvider.
 */
import { icons } from 'pellucine';
import { View } from 'react-native';
import { useKeyboardHeight } from '../../sharedViews/useKeyboardHeight';
import { trackScreenChoice } from '../locationAnalytics';
import { ApplyButton } from '../mapPicker/ApplyButton';
import { MapPickerProvider } from '../mapPicker/MapPickerProvider';
import { PickerMap } from '../mapPicker/PickerMap';
import { CurrentLocationPill } from './CurrentLocationPill';
import { PlaceSuggestions } from './PlaceSuggestions';
import { SelectedPlace } from './SelectedPlace';
import { SuggestedNeighborhoods } from './SuggestedNeighborhoods';
import { useLocationChoices } from './useLocationChoices';

interface Props {
  onSaveLocation: () => void;
  isActiveSearch: boolean;
}

/**
 * These start the reported text, as in "recentLocation - Boston". The overlay's labels are spelled
 * differently, so the two can't be merged without changing the reports.
 */
const LABELS = { currentLocation: 'currentLocation', recent: 'recentLocation' };

/** The place list of the location screen, which scrolls it. */
export function LocationScreenResultsView({ onSaveLocation, isActiveSearch }: Props) {
  const { keyboardHeight } = useKeyboardHeight();
  const choices = useLocationChoices({
    onSaveLocation,
    // Adds to each report whether a search was active when the choice was made.
    trackChoice: label => trackScreenChoice(label, isActiveSearch),
    labels: LABELS,
  });

  return (
    <MapPickerProvider>
      <View style={{ paddingBottom: keyboardHeight + 32 }}>
        <SelectedPlace icon={icons.custom.MapPinDot} />
        <CurrentLocationPill onPress={choices.handleCurrentLocationSelection} />
        <PlaceSuggestions choices={choices} />
        <SuggestedNeighborhoods onPress={choices.handleNeighborhoodSelection} />
        <PickerMap />
        <ApplyButton onChangeLocation={choices.handleMapLocationChange} />
      </View>
    </MapPickerProvider>
  );
}
