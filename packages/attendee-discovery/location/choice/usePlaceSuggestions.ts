import { cutAround, Logger, type Prediction, type QVLocation, useRetryOnReturn } from 'attendee-common';
import { useEffect, useState } from 'react';
import { googlePlaceAutocomplete } from '../../data/places/googlePlaceAutocomplete';
import {
  getLocationQueriesFromStorage,
  removeLocationQueryFromStorage,
} from '../../data/recents/recentLocations';

const MAX_ROWS = 5;
const MAX_RECENTS_ABOVE_PREDICTIONS = 2;

const NO_ANSWER = { text: '', hasFailed: false, predictions: [] as Prediction[] };

/** The recent places and the predictions that go with the typed text. */
export function usePlaceSuggestions(locationInput: string) {
  const [storedPlaces, setStoredPlaces] = useState<QVLocation[]>([]);
  const [answer, setAnswer] = useState(NO_ANSWER);
  const [attempt, setAttempt] = useState(0);
  // The field doesn't show what an earlier visit has left.
  const [formerInput] = useState(locationInput);
  if (!locationInput && answer !== NO_ANSWER) setAnswer(NO_ANSWER);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt looks up the same text
  useEffect(() => {
    getLocationQueriesFromStorage().then(setStoredPlaces, logStorageFailure);
    if (!locationInput) return;
    let isCurrent = true;
    googlePlaceAutocomplete(locationInput).then(
      ({ predictions }) => {
        if (!isCurrent) return;
        setAnswer({ text: locationInput, hasFailed: false, predictions: predictions.slice(0, MAX_ROWS) });
      },
      error => {
        Logger.log('Logger', 'handleLocationSearchFieldUpdate googlePlaceAutocomplete exception:', error);
        if (!isCurrent) return;
        // Of the last predictions, those that the typed text still fits.
        const fits = ({ description }: Prediction) => cutAround(description, locationInput.trim());
        setAnswer(last => ({
          text: locationInput,
          hasFailed: true,
          predictions: last.predictions.filter(fits),
        }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [locationInput, attempt]);

  const { text, hasFailed, predictions } = answer;
  const recentPlaces = storedPlaces
    .filter(place => place.name.includes(locationInput))
    .slice(0, predictions.length > 0 ? MAX_RECENTS_ABOVE_PREDICTIONS : MAX_ROWS);
  /** Whether the search for the typed text has ended without a place to show. */
  const isEmpty =
    text.trim() !== '' &&
    text === locationInput &&
    text !== formerInput &&
    predictions.length === 0 &&
    recentPlaces.length === 0;
  const tryAgain = () => setAttempt(attempt + 1);
  useRetryOnReturn(hasFailed, tryAgain);

  return {
    predictions,
    hasStoredPlaces: storedPlaces.length > 0,
    recentPlaces,
    hasFoundNothing: isEmpty && !hasFailed,
    hasFailed: isEmpty && hasFailed,
    tryAgain,
    removeRecentPlace: (place: QVLocation) =>
      removeLocationQueryFromStorage(place).then(setStoredPlaces, logStorageFailure),
  };
}

const logStorageFailure = (error: unknown) => Logger.log('Logger', 'Error reading recent locations:', error);
