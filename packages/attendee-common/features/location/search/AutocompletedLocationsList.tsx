/*
 * Shows how the place search stands: the suggestions as rows and, above them, a failure, a spinner
 * or the sentence that nothing was found. The state comes from useAutocompletedLocations, and a
 * press hands the place's id back to the caller, whose pendingPlaceId then marks the row.
 */
import { VStack } from 'pellucine';
import { LoadFailure } from '../../../components/errorScreen/LoadFailure';
import { LoadingSpinner } from '../../../components/loading/LoadingSpinner';
import { NothingFound } from '../../../components/texts/NothingFound';
import { useT } from '../../../translations/useT';
import { AutocompletedLocationItem } from './AutocompletedLocationItem';
import type { useAutocompletedLocations } from './useAutocompletedLocations';

interface AutocompletedLocationsListProps extends ReturnType<typeof useAutocompletedLocations> {
  searchText: string;
  /** The place that was pressed and is being looked up. */
  pendingPlaceId?: string;
  /** Called with the search service's id of the place. */
  onPress: (placeId: string) => void;
}

/** Suggestions stay until there are newer ones. */
export function AutocompletedLocationsList({
  autocompletedLocations,
  isWaiting,
  hasFailed,
  tryAgain,
  searchText,
  pendingPlaceId,
  onPress,
}: AutocompletedLocationsListProps) {
  const t = useT();
  // The failure is shown with or without suggestions, so it can stand above older ones. The
  // spinner needs an empty list, and "nothing found" also needs a search that neither waits nor
  // has failed: only then is the empty list an answer.
  const isEmpty = autocompletedLocations.length === 0;
  return (
    <VStack>
      {hasFailed && <LoadFailure onRetry={tryAgain} />}
      {isEmpty && isWaiting && <LoadingSpinner />}
      {isEmpty && !isWaiting && !hasFailed && (
        <NothingFound text={t("We couldn't find that location. Try the next largest location near you.")} />
      )}
      {autocompletedLocations.map(prediction => (
        <AutocompletedLocationItem
          key={prediction.place_id}
          autocompletedLocation={prediction}
          searchText={searchText}
          isPending={prediction.place_id === pendingPlaceId}
          onPress={onPress}
        />
      ))}
    </VStack>
  );
}
