/*
 * Shows one prediction as a PlaceRow, with the part of its name that fits the typed text
 * highlighted. A press hands the prediction's place id and shortened name to the list's handler,
 * which has yet to look the place up.
 */
import type { Prediction } from 'attendee-common';
import { icons } from 'pellucine';
import type { AutocompleteChoice } from '../../data/places/resolvedLocationFromAutocompleteGooglePlace';
import { removeAfterLastComma } from '../placeNames/removeAfterLastComma';
import { renderHighlightedText } from '../placeNames/renderHighlightedText';
import { PlaceRow } from './PlaceRow';

interface Props {
  autocompleteLocation: Prediction;
  index: number;
  locationInput: string;
  isPending: boolean;
  onPress: (choice: AutocompleteChoice) => void;
}

export function AutocompleteLocationItem({
  autocompleteLocation,
  index,
  locationInput,
  isPending,
  onPress,
}: Props) {
  // The row's text and the choice share this name, so the name reported after a press is the one
  // the user saw.
  const name = removeAfterLastComma(autocompleteLocation.description);
  return (
    <PlaceRow
      testID={`autocomplete-location-button-${index}`}
      icon={icons.custom.MapPinDot}
      isPending={isPending}
      onPress={() => onPress({ google_place_id: autocompleteLocation.place_id, name })}
    >
      {renderHighlightedText(name, locationInput)}
    </PlaceRow>
  );
}
