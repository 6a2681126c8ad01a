/*
 * Joins two sources into one list: usePlaceSuggestions supplies the rows and the state of the
 * search, and the choices object supplies what a press does. Between the two groups of rows stands
 * any message about a failed choice, a failed search or an empty result. The typed text comes from
 * the shared location state and drives both the filtering and the highlighting.
 */
import {
  ChangeShield,
  LoadFailure,
  NothingFound,
  PlaceNotFound,
  type QVLocation,
  useT,
} from 'attendee-common';
import { Text } from 'react-native';
import { useLocation } from '../LocationProvider';
import { AutocompleteLocationItem } from './AutocompleteLocationItem';
import { RecentLocationItem } from './RecentLocationItem';
import { rowStyles } from './rowStyles';
import type { LocationChoices } from './useLocationChoices';
import { usePlaceSuggestions } from './usePlaceSuggestions';

/** The recent places, then the predictions for the typed text. */
export function PlaceSuggestions({ choices }: { choices: LocationChoices }) {
  const t = useT();
  const { location, locationInput } = useLocation();
  const suggestions = usePlaceSuggestions(locationInput);
  // Recent places are already filtered and shortened here, while hasStoredPlaces tells whether
  // anything is stored at all, whatever the typed text.
  const { hasStoredPlaces, recentPlaces, removeRecentPlace, predictions } = suggestions;

  // The shield gets the keys of both groups in the order shown, so its items differ as soon as a
  // row is added, removed or moved. The header appears only while the field is empty or still
  // holds the selected place's name, not during a search for something else.
  return (
    <ChangeShield items={[...recentPlaces.map(placeKey), ...predictions.map(({ place_id }) => place_id)]}>
      {hasStoredPlaces && (!locationInput || locationInput === location?.name) && (
        <Text accessibilityRole="header" style={rowStyles.header}>
          {t('Recent', { _context: 'Recent locations' })}
        </Text>
      )}
      {recentPlaces.map((place, index) => (
        <RecentLocationItem
          key={placeKey(place)}
          place={place}
          index={index}
          locationInput={locationInput}
          onPress={choices.handleRecentSelection}
          onRemove={removeRecentPlace}
        />
      ))}
      {choices.hasPredictionFailed && <PlaceNotFound />}
      {suggestions.hasFailed && <LoadFailure onRetry={suggestions.tryAgain} />}
      {suggestions.hasFoundNothing && (
        <NothingFound text={t("We couldn't find that location. Try the next largest location near you.")} />
      )}
      {predictions.map((prediction, index) => (
        <AutocompleteLocationItem
          key={prediction.place_id}
          autocompleteLocation={prediction}
          index={index}
          locationInput={locationInput}
          isPending={prediction.place_id === choices.pendingPlaceId}
          onPress={choices.handleOnSelectAutocompleteLocation}
        />
      ))}
    </ChangeShield>
  );
}

/**
 * Stored places may lack an id, and their name then identifies them. React's keys and the shield's
 * items both use this function and so stay in step.
 */
const placeKey = ({ place_id, name }: QVLocation) => place_id ?? name;
