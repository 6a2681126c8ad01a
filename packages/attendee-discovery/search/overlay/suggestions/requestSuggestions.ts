/*
 * Sends an autocomplete request and turns its response into the lists that the overlay shows,
 * timing the fetch and the rendering separately within one total trace. A request ends in one of
 * three ways: shown, failed or abandoned. The flag `isPending` is shared by all three paths and
 * decides which of them may still act. The response goes through `show`, which maps it and hands
 * it over, while an error in the request, the mapping or the callback ends in the `catch`.
 */
import { Logger } from 'attendee-common';
import { mapCategory, mapSubCategory } from '../../../data/categories/CategoryEntity';
import { mapOrganizer } from '../../../data/suggestions/mapOrganizer';
import type { AutocompleteResponse } from '../../../data/suggestions/readAutocompleteResponse';
import { searchAutocomplete } from '../../../data/suggestions/searchAutocomplete';
import {
  abandonTraceForNetwork,
  startTraceForNetwork,
  stopTraceForNetwork,
} from '../../../telemetry/diagnostics';
import { MetricTraceLabel } from '../../../telemetry/MetricTraceLabel';
import type { Suggestions } from './Suggestions';

interface SuggestionRequest {
  text: string;
  /** Without one, only online events are suggested. */
  placeId: string | undefined;
  wantsEvents: boolean;
  wantsOrganizers: boolean;
  wantsCategories: boolean;
}

const {
  REACT_SEARCH_AUTOCOMPLETE: TOTAL,
  REACT_SEARCH_AUTOCOMPLETE_NETWORK_FETCH: FETCH,
  REACT_SEARCH_AUTOCOMPLETE_RENDERING: RENDERING,
} = MetricTraceLabel;

/**
 * Sends one traced autocomplete request. Returns a function that drops its response and abandons its traces
 * right away, because the next request uses the same labels.
 */
export function requestSuggestions(
  { text, placeId, wantsEvents, wantsOrganizers, wantsCategories }: SuggestionRequest,
  onSuggestions: (suggestions: Suggestions) => void,
  onFailure: () => void,
) {
  // True until the response has been handed over, the request has failed or the caller has
  // abandoned it.
  let isPending = true;

  function show(response: AutocompleteResponse) {
    // A response that arrives after `abandon` must not touch the traces, which may already belong
    // to the next request.
    if (!isPending) return;
    stopTraceForNetwork(FETCH, 'Search');
    startTraceForNetwork(RENDERING, 'Search');
    onSuggestions(mapSuggestions(response));
    // Cleared only after the callback has returned, so that an error thrown by the mapping or by
    // `onSuggestions` still counts as a failure in the `catch`.
    isPending = false;
    stopTraceForNetwork(RENDERING, 'Search');
    stopTraceForNetwork(TOTAL, 'Search');
  }

  function abandon() {
    // Makes a late or repeated call harmless: once a request has finished, its caller can still
    // call this without ending the traces of a newer one.
    if (!isPending) return;
    isPending = false;
    for (const label of [RENDERING, TOTAL, FETCH]) abandonTraceForNetwork(label, 'Search');
  }

  startTraceForNetwork(TOTAL, 'Search');
  startTraceForNetwork(FETCH, 'Search');
  // The second argument asks for online events only, so it is true when there is no `placeId`.
  searchAutocomplete(text, !placeId, placeId, wantsEvents, wantsOrganizers, wantsCategories)
    .then(show)
    .catch(error => {
      // Asked before `abandon`, which clears the flag. An abandoned request that fails later is
      // only logged.
      if (isPending) onFailure();
      abandon();
      Logger.log('Logger', 'Error fetching autocomplete results:', error);
    });
  return abandon;
}

/**
 * An entity that is neither a category nor a subcategory becomes an empty array, which `flatMap`
 * drops: three entities with one unknown give two results.
 */
const mapSuggestions = ({ query, event, category, organizer }: AutocompleteResponse): Suggestions => ({
  querySearchAutocompleteResults: query,
  eventSearchAutocompleteResults: event,
  categorySearchAutocompleteResults: category.flatMap(
    entity => mapCategory(entity) ?? mapSubCategory(entity) ?? [],
  ),
  organizerSearchAutocompleteResults: organizer.map(mapOrganizer),
});
