import { type QVLocation, useT } from 'attendee-common';
import { KNOWN_SCREEN_PAUSE_MS, PressShield, type PressShieldHandle } from 'pellucine';
import { useRef } from 'react';
import { Text } from 'react-native';
import { useLocation } from '../LocationProvider';
import { PlaceNotFound } from '../PlaceNotFound';
import { AutocompleteLocationItem } from './AutocompleteLocationItem';
import { RecentLocationItem } from './RecentLocationItem';
import { rowStyles } from './rowStyles';
import type { LocationChoices } from './useLocationChoices';
import { usePlaceSuggestions } from './usePlaceSuggestions';

/** The recent places, then the predictions for the typed text. */
export function PlaceSuggestions({ choices }: { choices: LocationChoices }) {
  const t = useT();
  const { location, locationInput } = useLocation();
  const { hasStoredPlaces, recentPlaces, removeRecentPlace, predictions } =
    usePlaceSuggestions(locationInput);
  const shield = useRef<PressShieldHandle>(null);

  function remove(place: QVLocation) {
    removeRecentPlace(place);
    // Another row moves under the finger.
    shield.current?.raise(KNOWN_SCREEN_PAUSE_MS);
  }

  return (
    <PressShield ref={shield}>
      {hasStoredPlaces && (!locationInput || locationInput === location?.name) && (
        <Text accessibilityRole="header" style={rowStyles.header}>
          {t('Recent', { _context: 'Recent locations' })}
        </Text>
      )}
      {recentPlaces.map((place, index) => (
        <RecentLocationItem
          key={place.place_id ?? place.name}
          place={place}
          index={index}
          locationInput={locationInput}
          onPress={choices.handleRecentSelection}
          onRemove={remove}
        />
      ))}
      {choices.hasPredictionFailed && <PlaceNotFound />}
      {predictions.map((prediction, index) => (
        <AutocompleteLocationItem
          key={prediction.place_id}
          autocompleteLocation={prediction}
          index={index}
          locationInput={locationInput}
          onPress={choices.handleOnSelectAutocompleteLocation}
        />
      ))}
    </PressShield>
  );
}
