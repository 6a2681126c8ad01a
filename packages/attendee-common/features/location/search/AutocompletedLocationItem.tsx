/*
 * Draws one suggestion as a row, with the parts that match the typed text in bold. The row's label
 * is the whole description, so it is read out in one piece.
 */
import { Text } from 'pellucine';
import type { Prediction } from '../places/getAutocompletedLocations';
import { formatSearchText } from './formatSearchText';
import { LocationRow } from './LocationRow';

interface AutocompletedLocationItemProps {
  autocompletedLocation: Prediction;
  searchText: string;
  isPending: boolean;
  onPress: (placeId: string) => void;
}

export function AutocompletedLocationItem({
  autocompletedLocation: { description, place_id },
  searchText,
  isPending,
  onPress,
}: AutocompletedLocationItemProps) {
  // The pieces have start as their key because a text can occur twice in one description.
  return (
    <LocationRow label={description} isPending={isPending} onPress={() => onPress(place_id)}>
      {formatSearchText(description, searchText).map(({ text, isMatch, start }) => (
        <Text key={start} bold={isMatch}>
          {text}
        </Text>
      ))}
    </LocationRow>
  );
}
