/*
 * Shows a search field above either the popular cities or the suggestions for the typed text, and
 * hands the chosen place to the caller. The typed text decides between the two lists and also
 * feeds the suggestion hook. A popular city is already a whole location and is chosen at once,
 * while a suggestion is known only by its id and has to be looked up first. One choice state
 * follows that lookup: it marks the pending row, and after a failure it brings up the message
 * instead.
 */
import { Heading, ScrollView, VStack } from 'pellucine';
import { useState } from 'react';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { useLatest } from '../../../interaction/useLatest';
import { Logger } from '../../../logger/Logger';
import { useT } from '../../../translations/useT';
import { LOCATION_PICK_METHOD_PARAMS, type LocationPickMethod } from '../locationAnalytics';
import { locationFromPrediction } from '../places/locationFromPrediction';
import { POPULAR_CITIES } from '../places/popularCities';
import type { QVLocation } from '../QVLocation';
import { AutocompletedLocationsList } from './AutocompletedLocationsList';
import { AutocompleteInput } from './AutocompleteInput';
import { LocationRow } from './LocationRow';
import { PlaceNotFound } from './PlaceNotFound';
import { SHORTEST_SEARCH, useAutocompletedLocations } from './useAutocompletedLocations';

interface PlaceSearchProps {
  placeholder: string;
  /** A row was pressed; its place may still have to be looked up. */
  onPick?: (method: LocationPickMethod) => void;
  /**
   * Gets the complete location, so it comes after any lookup, and not at all when the lookup fails
   * or is overtaken.
   */
  onChoose: (location: QVLocation, method: LocationPickMethod) => void;
}

/** Finds a place by its name, and offers popular cities until enough is typed. Fills the sheet around it. */
export function PlaceSearch({ placeholder, onPick, onChoose }: PlaceSearchProps) {
  const t = useT();
  const [text, setText] = useState('');
  const suggestions = useAutocompletedLocations(text);
  const lookups = useLatest();
  /** The suggestion that was pressed last, until its place is found. */
  const [choice, setChoice] = useState<{ placeId: string; hasFailed: boolean }>();

  /** Whoever types on has given up the choice. */
  function changeText(typed: string) {
    lookups.drop();
    setChoice(undefined);
    setText(typed);
  }

  async function choosePrediction(placeId: string) {
    // Another press on the row whose lookup is under way does nothing. After a failure the same
    // row may be pressed again, which starts a new lookup and takes the message away.
    if (choice?.placeId === placeId && !choice.hasFailed) return;
    onPick?.(LOCATION_PICK_METHOD_PARAMS.FOUND);
    setChoice({ placeId, hasFailed: false });
    const lookup = lookups.start();
    const location = await findLocation(placeId);
    // A later press or more typing during the wait makes this answer stale. Without the check it
    // would choose a place that the user has given up, or overwrite the state of the newer lookup.
    if (!lookup.isLatest()) return;
    setChoice(location ? undefined : { placeId, hasFailed: true });
    if (location) onChoose(location, LOCATION_PICK_METHOD_PARAMS.FOUND);
  }

  function choosePopularCity(city: QVLocation) {
    onPick?.(LOCATION_PICK_METHOD_PARAMS.POPULAR);
    onChoose(city, LOCATION_PICK_METHOD_PARAMS.POPULAR);
  }

  return (
    <ScrollView
      w="$full"
      bounces={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ padding: 16, gap: 16 }}
    >
      <SheetHeader title={t('Search for a location')} />
      <AutocompleteInput input={text} onInputChange={changeText} placeholder={placeholder} />
      {choice?.hasFailed && <PlaceNotFound />}
      {text.length >= SHORTEST_SEARCH ? (
        <AutocompletedLocationsList
          {...suggestions}
          searchText={text}
          pendingPlaceId={choice?.hasFailed ? undefined : choice?.placeId}
          onPress={choosePrediction}
        />
      ) : (
        <PopularLocations onPress={choosePopularCity} />
      )}
    </ScrollView>
  );
}

function PopularLocations({ onPress }: { onPress: (city: QVLocation) => void }) {
  const t = useT();
  return (
    <VStack>
      <Heading size="sm">{t('Popular locations')}</Heading>
      {POPULAR_CITIES.map(city => (
        <LocationRow key={city.place_id} label={city.name} onPress={() => onPress(city)} />
      ))}
    </VStack>
  );
}

/**
 * Turns a failure into undefined, from which choosePrediction sets hasFailed instead of leaving
 * the row pending.
 */
async function findLocation(googlePlaceId: string): Promise<QVLocation | undefined> {
  try {
    return await locationFromPrediction(googlePlaceId);
  } catch (error) {
    Logger.error('Failed to look up a place', error);
    return undefined;
  }
}
