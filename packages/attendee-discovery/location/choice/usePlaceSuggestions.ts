import { Logger, type Prediction, type QVLocation, useRetryOnReturn } from 'attendee-common';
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
  // An earlier visit's text isn't in the field, so nothing says that it wasn't found.
  const [formerInput] = useState(locationInput);
  if (!locationInput && answer !== NO_ANSWER) setAnswer(NO_ANSWER);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt looks up the same text
  useEffect(() => {
    getLocationQueriesFromStorage().then(setStoredPlaces, logStorageFailure);
    if (!locationInput) return;
    let isCurrent = true;
    googlePlaceAutocomplete(locationInput).then(
      ({ predictions }) =>
        isCurrent &&
        setAnswer({ text: locationInput, hasFailed: false, predictions: predictions.slice(0, MAX_ROWS) }),
      error => {
        Logger.log('Logger', 'handleLocationSearchFieldUpdate googlePlaceAutocomplete exception:', error);
        if (isCurrent) setAnswer(last => ({ ...last, text: locationInput, hasFailed: true }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [locationInput, attempt]);

  const { text, hasFailed } = answer;
  // A failure leaves those of the last predictions that the typed text still fits.
  const predictions = hasFailed
    ? answer.predictions.filter(({ description }) => plain(description).includes(plain(locationInput)))
    : answer.predictions;
  const recentPlaces = storedPlaces
    .filter(place => place.name.includes(locationInput))
    .slice(0, predictions.length > 0 ? MAX_RECENTS_ABOVE_PREDICTIONS : MAX_ROWS);
  /** Whether the search for the typed text has ended without a prediction to show. */
  const hasNoPredictions =
    text.trim() !== '' && text === locationInput && text !== formerInput && predictions.length === 0;

  function tryAgain() {
    // Until the answer is there, nothing has failed.
    setAnswer(last => ({ ...last, text: '' }));
    setAttempt(attempt + 1);
  }
  useRetryOnReturn(hasFailed, tryAgain);

  return {
    predictions,
    hasStoredPlaces: storedPlaces.length > 0,
    recentPlaces,
    hasFoundNothing: hasNoPredictions && !hasFailed && recentPlaces.length === 0,
    hasFailed: hasNoPredictions && hasFailed,
    tryAgain,
    removeRecentPlace: (place: QVLocation) =>
      removeLocationQueryFromStorage(place).then(setStoredPlaces, logStorageFailure),
  };
}

/** The places service ignores case and accents, too. */
const plain = (text: string) =>
  text
    .trim()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase();

const logStorageFailure = (error: unknown) => Logger.log('Logger', 'Error reading recent locations:', error);
