import { Logger, type Prediction, type QVLocation } from 'attendee-common';
import { useEffect, useState } from 'react';
import { googlePlaceAutocomplete } from '../../data/places/googlePlaceAutocomplete';
import {
  getLocationQueriesFromStorage,
  removeLocationQueryFromStorage,
} from '../../data/recents/recentLocations';

const MAX_ROWS = 5;
const MAX_RECENTS_ABOVE_PREDICTIONS = 2;

/** The recent places and the predictions that go with the typed text. */
export function usePlaceSuggestions(locationInput: string) {
  const [storedPlaces, setStoredPlaces] = useState<QVLocation[]>([]);
  const [predictions, setPredictions] = useState<Prediction[]>([]);
  if (!locationInput && predictions.length > 0) setPredictions([]);

  useEffect(() => {
    getLocationQueriesFromStorage().then(setStoredPlaces, logStorageFailure);
    if (!locationInput) return;
    let isCurrent = true;
    googlePlaceAutocomplete(locationInput).then(
      response => isCurrent && setPredictions(response.predictions.slice(0, MAX_ROWS)),
      error =>
        Logger.log('Logger', 'handleLocationSearchFieldUpdate googlePlaceAutocomplete exception:', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [locationInput]);

  return {
    predictions,
    hasStoredPlaces: storedPlaces.length > 0,
    recentPlaces: storedPlaces
      .filter(place => place.name.includes(locationInput))
      .slice(0, predictions.length > 0 ? MAX_RECENTS_ABOVE_PREDICTIONS : MAX_ROWS),
    removeRecentPlace: (place: QVLocation) =>
      removeLocationQueryFromStorage(place).then(setStoredPlaces, logStorageFailure),
  };
}

const logStorageFailure = (error: unknown) => Logger.log('Logger', 'Error reading recent locations:', error);
