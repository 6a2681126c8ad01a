import { Logger, type Prediction, type QVLocation } from 'attendee-common';
import { useEffect, useState } from 'react';
import { googlePlaceAutocomplete } from '../../data/places/googlePlaceAutocomplete';
import {
  getLocationQueriesFromStorage,
  removeLocationQueryFromStorage,
} from '../../data/recents/recentLocations';

const MAX_ROWS = 5;
const MAX_RECENTS_ABOVE_PREDICTIONS = 2;

const NO_ANSWER = { text: '', predictions: [] as Prediction[] };

/** The recent places and the predictions that go with the typed text. */
export function usePlaceSuggestions(locationInput: string) {
  const [storedPlaces, setStoredPlaces] = useState<QVLocation[]>([]);
  const [answer, setAnswer] = useState(NO_ANSWER);
  // The field doesn't show what an earlier visit has left.
  const [formerInput] = useState(locationInput);
  if (!locationInput && answer !== NO_ANSWER) setAnswer(NO_ANSWER);

  useEffect(() => {
    getLocationQueriesFromStorage().then(setStoredPlaces, logStorageFailure);
    if (!locationInput) return;
    let isCurrent = true;
    googlePlaceAutocomplete(locationInput).then(
      ({ predictions }) =>
        isCurrent && setAnswer({ text: locationInput, predictions: predictions.slice(0, MAX_ROWS) }),
      error =>
        Logger.log('Logger', 'handleLocationSearchFieldUpdate googlePlaceAutocomplete exception:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [locationInput]);

  const { text, predictions } = answer;
  const recentPlaces = storedPlaces
    .filter(place => place.name.includes(locationInput))
    .slice(0, predictions.length > 0 ? MAX_RECENTS_ABOVE_PREDICTIONS : MAX_ROWS);
  return {
    predictions,
    hasStoredPlaces: storedPlaces.length > 0,
    recentPlaces,
    /** Whether the search for the typed text has ended without a place to show. */
    hasFoundNothing:
      text.trim() !== '' &&
      text === locationInput &&
      text !== formerInput &&
      predictions.length === 0 &&
      recentPlaces.length === 0,
    removeRecentPlace: (place: QVLocation) =>
      removeLocationQueryFromStorage(place).then(setStoredPlaces, logStorageFailure),
  };
}

const logStorageFailure = (error: unknown) => Logger.log('Logger', 'Error reading recent locations:', error);
