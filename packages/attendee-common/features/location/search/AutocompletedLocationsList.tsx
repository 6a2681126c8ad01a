import { Text, VStack } from 'pellucine';
import { useT } from '../../../translations/useT';
import type { Prediction } from '../places/getAutocompletedLocations';
import { AutocompletedLocationItem } from './AutocompletedLocationItem';

interface AutocompletedLocationsListProps {
  autocompletedLocations: Prediction[];
  /** Whether the lookup of `searchText` has ended, also by failing. */
  isAnswered: boolean;
  searchText: string;
  /** Called with the search service's id of the place. */
  onPress: (placeId: string) => void;
}

export function AutocompletedLocationsList({
  autocompletedLocations,
  isAnswered,
  searchText,
  onPress,
}: AutocompletedLocationsListProps) {
  const t = useT();
  if (autocompletedLocations.length === 0) {
    if (!isAnswered) return null;
    return <Text>{t("We couldn't find that location. Try the next largest location near you.")}</Text>;
  }
  return (
    <VStack>
      {autocompletedLocations.map(prediction => (
        <AutocompletedLocationItem
          key={prediction.place_id}
          autocompletedLocation={prediction}
          searchText={searchText}
          onPress={onPress}
        />
      ))}
    </VStack>
  );
}
