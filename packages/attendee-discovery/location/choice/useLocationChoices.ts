/*
 * Turns each kind of choice in a place list into the same few effects: begin a choice, write the
 * location, report it and close the list. Recent places and neighborhoods are written at once,
 * while GPS places and predictions need a lookup first. Those two hold the signal from
 * beginLocationChoice, and an aborted signal means that their result must no longer be written.
 * The only state kept here is the prediction pressed last, from which the list shows its spinner
 * or its failure message.
 */
import { Logger, type QVLocation, useOneAtATime, useStableCallback } from 'attendee-common';
import { useEffect, useRef, useState } from 'react';
import { getCoordsAndLocationName } from '../../data/places/getCoordsAndLocationName';
import { persistLocationIfUndefined } from '../../data/places/persistLocation';
import {
  type AutocompleteChoice,
  resolvedLocationFromAutocompleteGooglePlace,
} from '../../data/places/resolvedLocationFromAutocompleteGooglePlace';
import { useSearchContext } from '../../search/state/SearchProvider';
import { beginLocationChoice, giveUpChoiceInList } from '../beginLocationChoice';
import { type LocationState, useLocation } from '../LocationProvider';
import { isPhonesPlace } from '../model/searchCenter';
import { requestLocationPermission, showLocationPermissionAlert } from '../position/locationPermission';

interface Options {
  onSaveLocation: () => void;
  trackChoice: (label: string) => void;
  /** The two lists report these choices under different names. */
  labels: { currentLocation: string; recent: string };
}

export type LocationChoices = ReturnType<typeof useLocationChoices>;

/** What each kind of choice writes and reports, for both place lists. */
export function useLocationChoices({ onSaveLocation, trackChoice, labels }: Options) {
  const state = useLocation();
  const { setLocation, setLocationInput, setUserCurrentLocation, setPositionFresh } = state;
  const { eventSearchState: criteria, stopWaitingForPlace } = useSearchContext();
  // Online-only and place filters narrow the search to less than the whole location. Pressing the
  // current location then counts as a real choice, even if that location is already selected.
  const searchesWholePlace = !criteria.online_events_only && !criteria.places_or?.length;
  /** The prediction that was pressed last, until its place is found or the choice is given up. */
  const [pressed, setPressed] = useState<{ placeId: string; hasFailed: boolean }>();
  // The handlers below must close through this wrapper rather than call onSaveLocation directly,
  // since some of them get there after a wait.
  const closeList = useWhileMounted(onSaveLocation);

  async function selectGpsPlace(label: string) {
    const signal = beginLocationChoice();
    const place = await getCoordsAndLocationName(undefined, signal);
    // Has to follow the wait directly: the writes below would otherwise overwrite the location of
    // a choice made in the meantime.
    if (signal.aborted) return;
    if (!place) {
      // No place will come from this lookup, so a search that waits for one is released here.
      stopWaitingForPlace();
      return Logger.log('Logger', 'Unable to fetch coordinates');
    }
    // The selected location and the phone's own place are set together, and the position is marked
    // fresh. isAtCurrentLocation relies on this to recognize a second press as needless.
    setLocation(place);
    setUserCurrentLocation(place);
    setPositionFresh(true);
    persistLocationIfUndefined(place);
    trackChoice(`${label} - ${place.name}`);
  }

  // Android refuses a second request while its prompt is open, which would bring up the alert.
  const [askForAccess] = useOneAtATime(async () => {
    const isGranted = await requestLocationPermission();
    if (!isGranted) return showLocationPermissionAlert();
    // The lookup below isn't awaited, so the list closes at once and the location follows when the
    // device has found it.
    state.setLocationPermissionGranted(true);
    selectGpsPlace('sharelocationwithQV');
    closeList();
  });

  function handleCurrentLocationSelection() {
    // Nothing would change, so there is no new lookup and the list stays open.
    if (isAtCurrentLocation(state) && searchesWholePlace) {
      giveUpChoiceInList();
      Logger.log(
        'Logger',
        'handleCurrentLocationSelection: currentLocation already selected, ignoring button tap',
      );
    } else if (state.locationPermissionGranted) {
      // As after a granted request, the list closes while the lookup is still running.
      selectGpsPlace(labels.currentLocation);
      setLocationInput('');
      closeList();
    } else {
      askForAccess();
    }
  }

  function handleRecentSelection(place: QVLocation) {
    // Called for its effect on earlier choices. The place is already complete, so the returned
    // signal isn't needed.
    beginLocationChoice();
    trackChoice(`${labels.recent} - ${place.name}`);
    setLocation(place);
    closeList();
    setLocationInput('');
    persistLocationIfUndefined(place);
  }

  async function handleOnSelectAutocompleteLocation(choice: AutocompleteChoice) {
    const placeId = choice.google_place_id;
    // A second press on the same row is ignored while its lookup runs. After a failure the same
    // row can be pressed again to retry.
    if (pressed?.placeId === placeId && !pressed.hasFailed) return;
    const signal = beginLocationChoice({ keepsListOpen: true });
    // This order matters: if beginning a choice aborts an earlier one, that one's listener clears
    // its mark before the new mark is set.
    signal.addEventListener('abort', () => setPressed(undefined));
    setPressed({ placeId, hasFailed: false });
    // The lookup reports success by calling select, not through its result, so select leaves a
    // note here for the code after the wait.
    const outcome = { isResolved: false };

    // In one turn, so that the list's owner sees the choice together with the new location.
    function select(place: QVLocation) {
      // Noted before anything that can throw, so an error in reporting or closing doesn't show up
      // as a place that wasn't found.
      outcome.isResolved = true;
      setLocation(place);
      try {
        trackChoice(`manually entered - ${choice.name}`);
        setLocationInput('');
        closeList();
      } catch (error) {
        // The location is already set at this point, so the error is only logged and doesn't reach
        // the lookup that called select.
        Logger.log('Logger', 'Error in handleOnSelectAutocompleteLocation:', error);
      }
    }

    await resolvedLocationFromAutocompleteGooglePlace(choice, select, signal);
    // After an abort the mark may already belong to another prediction and must be left alone.
    // Otherwise success removes it, and a lookup that ended without calling select turns it into a
    // failure.
    if (!signal.aborted) setPressed(outcome.isResolved ? undefined : { placeId, hasFailed: true });
  }

  function handleNeighborhoodSelection(place: QVLocation) {
    beginLocationChoice();
    trackChoice(`neighborhood - ${place.name}`);
    setLocation(place);
    closeList();
  }

  // Writes no location itself; it only clears the typed text, closes the list and reports the
  // choice.
  function handleMapLocationChange() {
    setLocationInput('');
    closeList();
    trackChoice('customMapLocation');
  }

  return {
    hasPredictionFailed: pressed?.hasFailed === true,
    pendingPlaceId: pressed?.hasFailed ? undefined : pressed?.placeId,
    handleCurrentLocationSelection,
    handleRecentSelection,
    handleOnSelectAutocompleteLocation,
    handleNeighborhoodSelection,
    handleMapLocationChange,
  };
}

/** A lookup may end after the user has left the list; closing it then would close whatever came next. */
function useWhileMounted(callback: () => void) {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  // The flag is read when the call happens, not when the handler was created, so a lookup that
  // ends after unmounting closes nothing.
  return useStableCallback(() => {
    if (isMounted.current) callback();
  });
}

/**
 * The place id is required too: a fresh GPS position without one can be pressed again, which looks
 * it up once more.
 */
const isAtCurrentLocation = ({ location, isPositionFresh }: LocationState) =>
  isPositionFresh && isPhonesPlace(location) && Boolean(location?.place_id);
