/*
 * Looks up suggestions while the user types. Each edit drops the response still under way and
 * schedules a new request, which starts once typing pauses. A response is shown and tracked; a
 * failure clears the list only if it belongs to a different text. Two refs connect the edits: one
 * holds the function that drops the running request, the other the text of the suggestions last
 * shown.
 */
import { ExperimentsClient, fireAndForget, USER_CURRENT_LOCALE, useExperimentEnabled } from 'attendee-common';
import { useEffect, useRef } from 'react';
import {
  CATEGORY_AUTOCOMPLETE_EXPERIMENT,
  IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT,
  ORGANIZER_AUTOCOMPLETE_EXPERIMENT,
} from '../../../config/experiments';
import { useLocation } from '../../../location/LocationProvider';
import { useAfterPause } from '../bars/useAfterPause';
import { requestSuggestions } from './requestSuggestions';
import { NO_SUGGESTIONS, type Suggestions } from './Suggestions';
import { trackSuggestionsView } from './suggestionAnalytics';

const TYPING_PAUSE = 250;
/**
 * Reading the flags doesn't count as exposure. That is reported by `exposeToExperiments` once the
 * user types.
 */
const WITHOUT_EXPOSURE = { withoutExposure: true };
const IS_US_ENGLISH = USER_CURRENT_LOCALE.startsWith('en-US');

/** Returns the function to call with each edit. Only the response to the latest text reaches `onSuggestions`. */
export function useSuggestionLookup(
  onSuggestions: (suggestions: Suggestions) => void,
  isAuthenticated: boolean,
) {
  const placeId = useLocation().location?.place_id ?? undefined;
  const wantsEvents = useExperimentEnabled(IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT, WITHOUT_EXPOSURE);
  const wantsCategories = useExperimentEnabled(CATEGORY_AUTOCOMPLETE_EXPERIMENT, {
    withoutExposure: true,
    isEligible: IS_US_ENGLISH,
  });
  const wantsOrganizers = useExperimentEnabled(ORGANIZER_AUTOCOMPLETE_EXPERIMENT, WITHOUT_EXPOSURE);
  // Stays empty until the first success. As any text starts with an empty string, a failure before
  // that changes nothing.
  const shownFor = useRef('');
  const dropResponse = useRef<() => void>(undefined);

  const request = useAfterPause(text => {
    dropResponse.current = requestSuggestions(
      { text, placeId, wantsEvents, wantsOrganizers, wantsCategories },
      suggestions => {
        // Set before the callbacks run. If tracking throws, the failure handler compares the text
        // with itself and keeps the list that has just been shown.
        shownFor.current = text;
        onSuggestions(suggestions);
        trackSuggestionsView(suggestions, { query: text, isAuthenticated });
      },
      () => {
        // With suggestions shown for "jaz", a failed request for "jazz" or "ja" keeps them, as
        // they still roughly fit. A failure for "rock" clears them.
        const isSameWord = text.startsWith(shownFor.current) || shownFor.current.startsWith(text);
        if (!isSameWord) onSuggestions(NO_SUGGESTIONS);
      },
    );
  }, TYPING_PAUSE);

  // The ref is read when the component unmounts, not when the effect runs, so the latest request
  // is the one dropped.
  useEffect(() => () => dropResponse.current?.(), []);

  return (text: string) => {
    // Comes first and doesn't wait for the pause, so an answer to the old text can't appear under
    // the new one. It also frees the trace labels for the next request.
    dropResponse.current?.();
    if (text === '') {
      // Without this, a request scheduled by the previous edit could still fill the list after the
      // input was cleared.
      request.cancel();
      onSuggestions(NO_SUGGESTIONS);
      return;
    }
    exposeToExperiments();
    request.schedule(text);
  };
}

/**
 * Runs with each non-empty edit. The locale condition has to match `isEligible` above, or users
 * who can't get category suggestions would be counted in that experiment.
 */
function exposeToExperiments() {
  const experiments = [
    IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT,
    ...(IS_US_ENGLISH ? [CATEGORY_AUTOCOMPLETE_EXPERIMENT] : []),
    ORGANIZER_AUTOCOMPLETE_EXPERIMENT,
  ];
  for (const experiment of experiments) {
    fireAndForget(experiment.key, () => ExperimentsClient.manuallyExposeToExperiment(experiment));
  }
}
